import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { stroke } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { Icon, Touchable } from '@/ui';
import { HeaderPill, type PillLook, pillIconSize } from '../HeaderPill';
import { useFocusSound } from './useFocusSound';

interface FocusSoundButtonProps extends PillLook {
  top: number;
  end: number;
  maxWidth?: number;
  onOpenPicker: () => void;
}

/** Shows the chosen sound, and plays or pauses it with one tap. */
export function FocusSoundButton({ top, end, maxWidth, onOpenPicker, ...look }: FocusSoundButtonProps) {
  const { t } = useTranslation();
  const { width } = useWindowSize();
  const { sound, playing, downloadingId, toggle } = useFocusSound();
  const { size, color, borderColor } = look;
  const pill = { ...look, place: { top, end }, maxWidth: maxWidth ?? Math.round(width * 0.6) };

  if (downloadingId) {
    return (
      <HeaderPill
        {...pill}
        icon={<ActivityIndicator size="small" color={color} />}
        label={t('focus.soundButton.downloading')}
        accessibilityLabel={t('focus.soundButton.downloadingA11y')}
        onPress={onOpenPicker}
      />
    );
  }
  if (!sound) {
    return (
      <HeaderPill
        {...pill}
        icon={<Icon name="music-note-plus" size={pillIconSize(size)} color={color} />}
        label={t('focus.soundButton.focusSound')}
        accessibilityLabel={t('focus.soundButton.chooseA11y')}
        onPress={onOpenPicker}
      />
    );
  }
  const action = playing ? 'pause' : 'play';
  return (
    <HeaderPill
      {...pill}
      icon={<Icon name={action} size={pillIconSize(size)} color={color} />}
      label={sound.name}
      accessibilityLabel={t(`focus.soundButton.${action}A11y`, { sound: sound.name })}
      onPress={toggle}
    >
      <View
        style={{ width: stroke.thin, marginVertical: Math.round(size * 0.26), backgroundColor: borderColor }}
      />
      <Touchable
        aria-label={t('focus.soundButton.changeA11y')}
        haptic="selection"
        hitSlop={6}
        onPress={onOpenPicker}
        style={[styles.change, { borderRadius: size / 2 }]}
      >
        <Icon name="pencil-outline" size={Math.round(size * 0.44)} color={color} />
      </Touchable>
    </HeaderPill>
  );
}

const styles = StyleSheet.create({ change: { justifyContent: 'center', paddingStart: 10, paddingEnd: 12 } });
