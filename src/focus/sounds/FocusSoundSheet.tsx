import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { AppBottomSheet, Divider, Icon, ListRow, SectionHeader } from '@/ui';
import { formatFixed } from '@/utils/format';
import { FOCUS_SOUND_GROUPS, FOCUS_SOUNDS, type FocusSound, focusSoundGroupLabel } from './catalogue';
import { useFocusSound } from './useFocusSound';

const MEGABYTE = 1_048_576;

/** Lists all sounds by group. A tap plays a sound, after downloading it if necessary. */
export function FocusSoundSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  const { sound: chosen, downloadingId, select, clear, isOnDevice } = useFocusSound();
  const [missing, setMissing] = useState<readonly FocusSound[]>([]);
  useEffect(() => {
    if (!visible) return;
    let isLatest = true;
    void Promise.all(FOCUS_SOUNDS.map(isOnDevice)).then((answers) => {
      // Leave out the sound that is being downloaded, or it would still look missing after the download,
      // until the next check returns.
      if (isLatest)
        setMissing(FOCUS_SOUNDS.filter(({ id }, index) => !answers[index] && id !== downloadingId));
    });
    return () => {
      isLatest = false;
    };
  }, [visible, downloadingId, isOnDevice]);

  // Changes whenever the sheet opens or closes, so that a finished download closes it only if it stayed open.
  const showings = useRef(0);
  useEffect(() => {
    showings.current += 1;
  }, [visible]);

  async function pick(sound: FocusSound) {
    if (sound.id === downloadingId) return;
    const showing = showings.current;
    if ((await select(sound)) && showing === showings.current) onClose();
  }

  return (
    <AppBottomSheet
      visible={visible}
      onClose={onClose}
      title={t('focus.sheet.title')}
      subtitle={t('focus.sheet.subtitle')}
    >
      {FOCUS_SOUND_GROUPS.map((group, index) => (
        <View key={group} style={index > 0 && styles.group}>
          <SectionHeader title={focusSoundGroupLabel(group)} />
          {FOCUS_SOUNDS.filter((sound) => sound.group === group).map((sound) => (
            <SoundRow key={sound.id} sound={sound} isMissing={missing.includes(sound)} onPick={pick} />
          ))}
        </View>
      ))}
      {chosen && (
        <>
          <Divider inset="full" spacing={space.sm} />
          <ListRow
            icon="stop-circle-outline"
            iconColor="textSecondary"
            title={t('focus.sheet.stop')}
            subtitle={t('focus.sheet.stopSubtitle')}
            trailing={null}
            haptic="selection"
            onPress={() => {
              clear();
              onClose();
            }}
            style={styles.row}
          />
        </>
      )}
    </AppBottomSheet>
  );
}

interface SoundRowProps {
  sound: FocusSound;
  /** Whether the sound is known not to be on the device. */
  isMissing: boolean;
  onPick: (sound: FocusSound) => void;
}

function SoundRow({ sound, isMissing, onPick }: SoundRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { id, description, download } = sound;
  const isChosen = useFocusSound((state) => state.sound === sound);
  const playing = useFocusSound((state) => state.playing);
  const hasFailed = useFocusSound((state) => state.failedId === id);
  const percent = useFocusSound((state) =>
    state.downloadingId === id ? Math.round(state.downloadProgress * 100) : undefined,
  );

  function subtitle() {
    if (percent !== undefined) return t('focus.sheet.downloading', { percent });
    if (hasFailed) return t('focus.sheet.downloadFailed');
    if (!isMissing || !download) return description;
    const size = t('focus.sheet.megabytes', { value: formatFixed(download.bytes / MEGABYTE, 1) });
    return t('focus.sheet.withSize', { description, size: size.replaceAll(' ', '\u00a0') });
  }

  function mark() {
    if (percent !== undefined) return <ActivityIndicator size="small" color={colors.primary} />;
    if (hasFailed) return <Icon name="refresh" size={22} color="danger" />;
    if (isChosen) return <Icon name={playing ? 'equalizer' : 'check-circle'} size={22} color="primary" />;
    return isMissing ? <Icon name="cloud-download-outline" size={22} color="textSecondary" /> : null;
  }

  return (
    <ListRow
      icon={sound.icon}
      iconColor={isChosen ? 'primary' : 'textSecondary'}
      title={sound.name}
      titleStrong={isChosen}
      subtitle={subtitle()}
      trailing={mark()}
      haptic="selection"
      onPress={() => onPick(sound)}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  group: { marginTop: space.md },
  row: { paddingHorizontal: 0, paddingVertical: space.sm },
});
