/*
 * Shows a card with the alarm switch and, below it, a link to the alarm sound screen. The switch
 * is controlled: `on` comes from the parent, and a tap only reports the wanted value through
 * `onChange`. The link is there whether the alarm is on or off.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { row } from '@/core/tokens';
import { askForAlarm } from '@/focus/alarm/alarmPermission';
import { AppSwitch, Card, Icon, ListRow, RichText, selectionAsync, Touchable } from '@/ui';

interface AlarmChoiceProps {
  /**
   * The switch shows this value, so the parent has to store what `onChange` reports for a tap to
   * take effect.
   */
  on: boolean;
  onChange: (on: boolean) => void;
}

/** The switch for the alarm at a run's end, and a link to the choice of its sound. */
export function AlarmChoice({ on, onChange }: AlarmChoiceProps) {
  // `richText` returns the sentence in pieces, so that a translation decides which words are
  // marked as the link and where they stand.
  const { t, richText } = useTranslation();
  return (
    <Card padding="rows">
      <ListRow
        icon="bell-ring-outline"
        iconBare
        title={t('timer.alarmTitle')}
        subtitle={t('timer.alarmDesc')}
        divider
        dividerInset="row"
        trailing={
          <AppSwitch
            value={on}
            accessibilityLabel={t('timer.alarmTitle')}
            onValueChange={(value) => {
              selectionAsync();
              // The parent learns of the change before the permission is asked for, so the switch
              // doesn't wait for the answer.
              onChange(value);
              // Asked only when the alarm is turned on, as turning it off needs no permission. The
              // answer isn't used here.
              if (value) void askForAlarm();
            }}
          />
        }
      />
      <Touchable
        role="link"
        style={styles.link}
        haptic="selection"
        onPress={() => router.navigate('/focus-alarm')}
      >
        <Icon name="music-note-outline" size={22} color="accent" />
        <RichText
          variant="meta"
          color="textSecondary"
          pieces={richText('timer.changeAlarmSound')}
          marked={{ variant: 'metaStrong', color: 'accent' }}
          style={styles.text}
        />
        <Icon name={dirIcon('chevron-right')} size={22} color="textTertiary" />
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: row.gap,
    paddingVertical: row.paddingVertical,
    paddingHorizontal: row.paddingHorizontal,
  },
  text: { flex: 1 },
});
