/*
 * Lets the user pick the recap's period by tab, by arrow or from a dialog. The selection belongs
 * to the parent: each choice builds a complete new `Selection` and hands it to `onChange`, and the
 * new period appears once the parent passes it back. Only whether the dialog is open is kept here.
 * Arrows and dialog go through `moveTo`, while tabs call `onChange` directly.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { firstOfMonth, monthNumber } from '@/charts/pickers/pickerRules';
import { WeekPickerList } from '@/charts/pickers/WeekPickerList';
import { YearMonthPicker } from '@/charts/pickers/YearMonthPicker';
import { AnalyticsEvents, track } from '@/core/analytics';
import { dirIcon } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space } from '@/core/tokens';
import { AppPickerDialog, Icon, Text, Touchable } from '@/ui';
import { parseYmd, todayDate } from '@/utils/dayKeys';
import type { DayKey } from '@/utils/rows';
import { neighbours, PERIODS, type RecapPeriod, type Selection, stepped } from '../selection';
import { SHARE_CARD_WIDTH } from './ShareCard';

interface PeriodChooserProps {
  selection: Selection;
  /** The chosen period's name. */
  label: string;
  /** The day of the first session. */
  firstDay: DayKey | null;
  /**
   * Receives the whole selection, including the values of the periods not shown, so that returning
   * to a tab finds its earlier choice.
   */
  onChange: (selection: Selection) => void;
}

/** Lets the user select a week, month or year. */
export function PeriodChooser({ selection, label, firstDay, onChange }: PeriodChooserProps) {
  const { t } = useTranslation();
  const [isPicking, setPicking] = useState(false);
  const { period } = selection;
  // Decides which arrows are enabled. `stepped` itself checks no limits, so these flags are what
  // keeps the arrows between the first session and today.
  const { hasPrevious, hasNext } = neighbours(selection, firstDay);

  // `period` is the one shown now, and `next` has the same one, as tabs do not come through here.
  // The event's offset is the number of weeks back, with 0 for the current week. Closing the
  // dialog changes nothing after an arrow press.
  function moveTo(next: Selection) {
    if (period === 'week') track(AnalyticsEvents.recapWeekChanged, { offset: next.week });
    setPicking(false);
    onChange(next);
  }

  // A year has no list to pick from, so its title is disabled and has no chevron. This matters for
  // the dialog too: its second branch would otherwise offer months for a year. The month picker
  // works with dates, while the selection holds a month number, hence the conversions both ways.
  // Without sessions, its earliest date is today.
  return (
    <View style={styles.chooser}>
      <PeriodTabs shown={period} onChange={(next) => onChange({ ...selection, period: next })} />
      <View style={styles.steps}>
        <Arrow step={-1} disabled={!hasPrevious} onPress={() => moveTo(stepped(selection, -1))} />
        <Touchable
          aria-label={label}
          disabled={period === 'year'}
          onPress={() => setPicking(true)}
          style={styles.title}
        >
          <Text variant="cardTitle" numberOfLines={1} style={styles.shrink}>
            {label}
          </Text>
          {period !== 'year' && <Icon name="chevron-down" size={18} color="textSecondary" />}
        </Touchable>
        <Arrow step={1} disabled={!hasNext} onPress={() => moveTo(stepped(selection, 1))} />
      </View>
      <AppPickerDialog
        visible={isPicking}
        title={t(period === 'week' ? 'stats.picker.selectWeek' : 'stats.picker.selectMonth')}
        onClose={() => setPicking(false)}
      >
        {period === 'week' ? (
          <WeekPickerList
            selected={selection.week}
            earliestDate={firstDay}
            onSelect={(week) => moveTo({ ...selection, week })}
          />
        ) : (
          <YearMonthPicker
            selected={firstOfMonth(selection.month)}
            minDate={firstDay ? parseYmd(firstDay) : todayDate()}
            onSelect={(month) => moveTo({ ...selection, month: monthNumber(month) })}
          />
        )}
      </AppPickerDialog>
    </View>
  );
}

/**
 * Pressing the tab already shown also calls `onChange`, with an unchanged period. The touch area
 * is 36 high plus 4 above and below, so 44.
 */
function PeriodTabs({ shown, onChange }: { shown: RecapPeriod; onChange: (period: RecapPeriod) => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <View role="tablist" style={[styles.tabs, { backgroundColor: colors.surfaceAlt }]}>
      {PERIODS.map((period) => (
        <Touchable
          key={period}
          role="tab"
          aria-selected={period === shown}
          hitSlop={{ top: 4, bottom: 4 }}
          onPress={() => onChange(period)}
          style={[styles.tab, { backgroundColor: period === shown ? colors.accent : 'transparent' }]}
        >
          <Text variant="buttonSm" color={period === shown ? 'onAccent' : 'textSecondary'} numberOfLines={1}>
            {t(`wrapped.share.${period}`)}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * `step` sets only the label and the icon; the move itself is in `onPress`. From week 0, the
 * previous arrow leads to week 1, since weeks count backwards, while months and years go down by
 * one.
 */
function Arrow({ step, disabled, onPress }: { step: 1 | -1; disabled: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Touchable
      aria-label={t(step < 0 ? 'wrapped.story.previousPeriod' : 'wrapped.story.nextPeriod')}
      disabled={disabled}
      hitSlop={4}
      haptic="selection"
      onPress={onPress}
      style={[styles.arrow, { backgroundColor: colors.surfaceAlt }, disabled && styles.disabled]}
    >
      <Icon name={dirIcon(step < 0 ? 'chevron-left' : 'chevron-right')} size={22} />
    </Touchable>
  );
}

/**
 * `as const` keeps the literal types. As plain strings, the values would not fit the style types
 * once spread below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The chooser is as wide as the share card, so their edges line up when they are stacked. The
 * title may shrink, so a long name is cut off before it pushes out the chevron.
 */
const styles = StyleSheet.create({
  chooser: { width: SHARE_CARD_WIDTH },
  tabs: { flexDirection: 'row', padding: space.xs, borderRadius: radius.lg },
  tab: { ...centred, flex: 1, minHeight: 36, borderRadius: radius.md },
  steps: { flexDirection: 'row', alignItems: 'center', gap: space.sm, marginVertical: space.md },
  arrow: { ...centred, width: 40, height: 40, borderRadius: radius.pill },
  disabled: { opacity: 0.35 },
  title: { ...centred, flex: 1, flexDirection: 'row', gap: space.xs, minHeight: 40 },
  shrink: { flexShrink: 1 },
});
