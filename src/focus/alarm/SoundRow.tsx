import { StyleSheet, View } from 'react-native';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { radius, row, space } from '@/core/tokens';
import { type GlyphName, Icon, SettingsRow, Touchable } from '@/ui';

const BUTTON_SIZE = 30;

interface SoundRowProps {
  icon: GlyphName;
  label: string;
  sublabel?: string;
  selected: boolean;
  /** Whether a preview is playing. It is always that of the selected sound. */
  playing: boolean;
  onPress: () => void;
  /** Plays the sound. Without it, the row has an arrow in place of a play button, as it opens a picker. */
  onPlay?: () => void;
  onStop: () => void;
}

/** A row to choose an alarm sound. The play button lies over it, because a button can't contain another. */
export function SoundRow({ playing, onPlay, onStop, ...sound }: SoundRowProps) {
  const { t } = useTranslation();
  const { selected, label } = sound;
  const stops = selected && playing;
  return (
    <View>
      <SettingsRow
        {...sound}
        right={
          <View style={styles.marks}>
            {selected && <Icon name="check-circle" size={22} color="accent" />}
            <View style={styles.room}>
              {!onPlay && <Icon name={dirIcon('chevron-right')} size={22} color="textTertiary" />}
            </View>
          </View>
        }
      />
      {onPlay && (
        <View style={styles.over}>
          <Touchable
            aria-label={stops ? t('focus.sheet.stop') : t('focus.soundButton.playA11y', { sound: label })}
            hitSlop={8}
            onPress={stops ? onStop : onPlay}
            style={styles.button}
          >
            <Icon
              name={stops ? 'stop-circle' : 'play-circle'}
              size={BUTTON_SIZE}
              color={selected ? 'accent' : 'textSecondary'}
            />
          </Touchable>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  room: { width: BUTTON_SIZE, alignItems: 'center' },
  over: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    paddingHorizontal: row.paddingHorizontal,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  button: { borderRadius: radius.pill },
});
