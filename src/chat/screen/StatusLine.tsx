/*
 * Draws at most one line of text, fed from two sources: the note in the visit's screen state, and
 * the pending messages and error in the room's view.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { Live, Text } from '@/ui';
import { chatErrorText } from './sending';
import { useScreenState, useView, type Visit } from './visit';

/** Shows the screen's current note. Without one, says why a message failed, or that the chat is offline. */
export function StatusLine({ visit }: { visit: Visit }) {
  const { t } = useTranslation();
  const note = useScreenState(visit, (state) => state.note);
  const failed = useView(visit, (view) => view.pending.find(({ status }) => status === 'failed'));
  const isOffline = useView(visit, (view) => view.error !== null && view.status === 'ready');
  // The priority is note, then failure, then offline. `failed` is undefined when nothing failed,
  // so `urgent` stays undefined too and the offline text can take its place.
  const urgent = note ?? (failed && `${chatErrorText(failed.error)} ${t('chat.tapToRetry')}`);
  return (
    <Live>
      {urgent || isOffline ? (
        <Text variant="caption" color={urgent ? 'danger' : 'textSecondary'} style={styles.line}>
          {urgent ?? t('chat.offline')}
        </Text>
      ) : null}
    </Live>
  );
}

const styles = StyleSheet.create({
  line: { textAlign: 'center', paddingHorizontal: space.lg, paddingVertical: space.xs + 2 },
});
