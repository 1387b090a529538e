/*
 * Sets the clock format, the first day of the week and the time at which a new day starts. The
 * first two are plain saves, reported to analytics once they succeed, and each section shows a
 * sample in the current format. The day start takes a longer path: the dialog passes a time to
 * `commitDayStart`, which runs `changeDayStart` with the current settings and two store functions.
 * While that runs, `applying` keeps the dialog from being opened again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { rebaselineCelebratedLevel } from '@/achievements/levelBaseline';
import { AnalyticsEvents, track } from '@/core/analytics';
import { useTranslation } from '@/core/i18n';
import type { WeekStartSetting } from '@/core/locale';
import { space } from '@/core/tokens';
import { useSave } from '@/timer/saving';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { clockFromMinutes, reported, SettingsSection, Text, useTimeFormat } from '@/ui';
import type { TimeFormatSetting } from '@/ui/timeFormat';
import { DAY_START_MAX_MINUTES, minutesFromHHMM } from '@/utils/dayKeys';
import { getWeekdayNames, hhmmToEpoch } from '@/utils/format';
import { type Option, OptionCards } from './page/OptionCards';
import { PickerRow, RowsHint } from './page/rows';
import { SettingsPage } from './page/SettingsPage';
import { TimeDialog } from './page/TimeDialog';
import { changeDayStart } from './regional/changeDayStart';

/**
 * Each entry holds the stored value, the key of its label and its icon.
 */
const TIME_FORMATS: readonly Option<TimeFormatSetting>[] = [
  ['system', 'common.system', 'cellphone-cog'],
  ['12h', 'regional.hour12', 'clock-outline'],
  ['24h', 'regional.hour24', 'clock-time-four-outline'],
];

/**
 * The screen cuts this list into two rows of two, at positions 0 and 2. A fifth entry would not
 * appear unless the cut is changed too.
 */
const WEEK_STARTS: readonly Option<WeekStartSetting>[] = [
  ['system', 'common.system', 'cellphone-cog'],
  ['sunday', 'regional.sunday', 'calendar-week-begin'],
  ['monday', 'regional.monday', 'calendar-week'],
  ['saturday', 'regional.saturday', 'calendar'],
];

/**
 * The presets are whole hours turned into minutes and then into clock texts: 4 becomes 240
 * minutes. The limits are in minutes too, counted from midnight.
 */
const DAY_START_STEPPER = {
  presets: [0, 4, 6, 12].map((hour) => clockFromMinutes(hour * 60)),
  minMinutes: 0,
  maxMinutes: DAY_START_MAX_MINUTES,
};

export function RegionalScreen() {
  const { t } = useTranslation();
  const { formatTime } = useTimeFormat();
  const save = useSave();
  const settings = useStudyTimer((state) => state.settings);
  const loadSettings = useStudyTimer((state) => state.loadSettings);
  const notifySessionsChanged = useStudyTimer((state) => state.notifySessionsChanged);
  const [picking, setPicking] = useState(false);
  // True while a new day start is being applied. A press on the row then sets `picking` to false,
  // so a second change can't start before the first has ended.
  const [applying, setApplying] = useState(false);
  const dayStart = formatTime(hhmmToEpoch(settings.day_start_time));

  async function handleTimeFormatChange(time_format: TimeFormatSetting) {
    // Tracked only after the save, so a refused change isn't counted.
    if (await save({ time_format })) track(AnalyticsEvents.timeFormatChanged, { time_format });
  }

  async function handleWeekStartChange(week_start: WeekStartSetting) {
    // A failed save ends here: the baseline must not be renewed for a week start that wasn't
    // stored.
    if (!(await save({ week_start }))) return;
    track(AnalyticsEvents.weekStartChanged, { week_start });
    // The goals come from the settings of this render, which is fine because the save above
    // changed only the week start.
    await rebaselineCelebratedLevel({ goalHours: settings.goal_hours, goalByDay: settings.goal_by_day });
  }

  async function commitDayStart(time: string) {
    // Confirming the dialog without a new time must not set off the whole change.
    if (time === settings.day_start_time) return;
    setApplying(true);
    // Awaited, so that `applying` covers the whole change and not just its start.
    await reported(changeDayStart(time, { settings, loadSettings, notifySessionsChanged }));
    setApplying(false);
  }

  return (
    <SettingsPage>
      <SettingsSection first title={t('regional.timeFormat')}>
        <View style={{ gap: space.md }}>
          <OptionCards
            options={TIME_FORMATS}
            chosen={settings.time_format}
            onChoose={handleTimeFormatChange}
          />
          <Text variant="meta" color="textSecondary">
            {t('regional.timeSample', { time: formatTime(hhmmToEpoch('18:30')) })}
          </Text>
        </View>
      </SettingsSection>

      <SettingsSection title={t('regional.weekStartsOn')}>
        <View style={{ gap: space.md }}>
          {[0, 2].map((first) => (
            <OptionCards
              key={first}
              options={WEEK_STARTS.slice(first, first + 2)}
              chosen={settings.week_start}
              onChoose={handleWeekStartChange}
            />
          ))}
          <Text variant="meta" color="textSecondary">
            {t('regional.weekSample', { days: getWeekdayNames('short').join(' ') })}
          </Text>
        </View>
      </SettingsSection>

      <SettingsSection title={t('regional.newDayStartsAtSection')} variant="rows">
        <PickerRow
          title={t('regional.newDayStartsAt')}
          subtitle={t('regional.newDayStartsAtSubtitle')}
          value={dayStart}
          // Not `disabled` while the change is applied: the closing dialog returns the focus to this row.
          onPress={() => setPicking(!applying)}
        />
        <RowsHint>
          {minutesFromHHMM(settings.day_start_time) === 0
            ? t('regional.dayMidnight')
            : t('regional.dayBefore', { time: dayStart })}
        </RowsHint>
      </SettingsSection>

      <TimeDialog
        visible={picking}
        title={t('regional.newDayStartsAt')}
        time={settings.day_start_time}
        stepper={DAY_START_STEPPER}
        note={t('regional.dayStartRefile')}
        onDone={commitDayStart}
        onClose={() => setPicking(false)}
      />
    </SettingsPage>
  );
}
