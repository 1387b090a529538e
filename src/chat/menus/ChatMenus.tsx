/*
 * Lets the viewer mute a chat for a while and read or accept its rules. A single value in the
 * visit's screen state, `open`, decides what is visible, so picking a menu item replaces the menu
 * with a dialog instead of stacking the two. Whether the chat is muted and the rules are accepted
 * comes from the room's view, and changes go out through `visit`. The component keeps no state of
 * its own.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { DAY_MS, HOUR_MS } from '@/core/time';
import { space } from '@/core/tokens';
import { AppPickerDialog, Button, HeaderMenu, type HeaderMenuItem, ListRow, Text } from '@/ui';
import { useScreenState, useView, type Visit } from '../screen/visit';

/**
 * A finite span, so that a permanent mute goes through the same comparison with the current time
 * as the others.
 */
const MUTE_ALWAYS_MS = 100 * 365 * DAY_MS;
/**
 * Each `ms` is a duration, whereas `mutedUntil` is a point in time. The label doubles as the row's
 * key, so it must be unique.
 */
const MUTE_CHOICES = [
  { label: 'chat.mute8h', ms: 8 * HOUR_MS },
  { label: 'chat.mute1w', ms: 7 * DAY_MS },
  { label: 'chat.muteAlways', ms: MUTE_ALWAYS_MS },
] as const;
const RULES = ['chat.rule1', 'chat.rule2', 'chat.rule3', 'chat.rule4', 'chat.rule5'] as const;

/** The chat's menu, and the two dialogs that it opens: for muting and for the rules. */
export function ChatMenus({ visit }: { visit: Visit }) {
  const { t } = useTranslation();
  const open = useScreenState(visit, (state) => state.open);
  const isBusy = useScreenState(visit, (state) => state.isBusy);
  // Without a mute, or before `me` is loaded, the value falls back to 0 and counts as not muted.
  // So does a mute that has run out: 1000 against a clock of 1001 gives false.
  const isMuted = useView(visit, (view) => (view.me?.mutedUntil ?? 0) > Date.now());
  // Compares with false on purpose: before `me` is loaded the value is undefined, and a plain
  // negation would already ask for acceptance.
  const mustAccept = useView(visit, (view) => view.me?.rulesAccepted === false);

  const mute: HeaderMenuItem = isMuted
    ? {
        icon: 'bell-outline',
        label: t('chat.unmute'),
        subtitle: t('chat.mutedHint'),
        // Unmuting needs no choice of time, so it skips the dialog and passes null instead of a
        // duration.
        onPress: () => visit.mute(null),
      }
    : { icon: 'bell-off-outline', label: t('chat.mute'), onPress: () => visit.set({ open: 'muteFor' }) };
  const rules: HeaderMenuItem = {
    icon: 'shield-check-outline',
    label: t('chat.rulesTitle'),
    onPress: () => visit.set({ open: 'rules' }),
  };

  // Dismissing the rules and pressing the done button both go through `closeRules`, not `close`,
  // so the two ways out stay alike.
  return (
    <>
      <HeaderMenu visible={open === 'chatMenu'} items={[mute, rules]} onClose={visit.close} />
      <AppPickerDialog visible={open === 'muteFor'} title={t('chat.muteFor')} onClose={visit.close}>
        {MUTE_CHOICES.map(({ label, ms }) => (
          <ListRow
            key={label}
            title={t(label)}
            trailing={null}
            onPress={() => visit.mute(ms)}
            style={styles.choice}
          />
        ))}
        <Text variant="meta" color="textSecondary" style={styles.note}>
          {t('chat.muteNote')}
        </Text>
      </AppPickerDialog>
      <AppPickerDialog visible={open === 'rules'} title={t('chat.rulesTitle')} onClose={visit.closeRules}>
        <View style={styles.rules}>
          {RULES.map((rule) => (
            <View key={rule} style={styles.rule}>
              <Text aria-hidden variant="bodySm" color="accent">
                •
              </Text>
              <Text variant="bodySm" style={styles.ruleText}>
                {t(rule)}
              </Text>
            </View>
          ))}
        </View>
        {mustAccept ? (
          <Button full label={t('chat.rulesAccept')} loading={isBusy} onPress={visit.acceptRules} />
        ) : (
          <Button full variant="secondary" label={t('common.done')} onPress={visit.closeRules} />
        )}
      </AppPickerDialog>
    </>
  );
}

const styles = StyleSheet.create({
  choice: { paddingHorizontal: 0 },
  note: { marginTop: space.sm },
  rules: { gap: space.md, marginBottom: space.xl },
  rule: { flexDirection: 'row', gap: space.sm },
  ruleText: { flex: 1 },
});
