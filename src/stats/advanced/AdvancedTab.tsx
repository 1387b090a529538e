import { startTransition, useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PeriodPickerButton } from '@/charts/pickers/PeriodPickerButton';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { idle } from '@/platform/idle';
import { Pressable, Text } from '@/ui';
import type { PeriodChoices, PeriodKind } from '@/utils/periods';
import { ActivityBlock } from '../activity/ActivityBlock';
import { Caption } from '../frame/StatsCard';
import { CardColumn, Gutters, StatsPage } from '../frame/StatsPage';
import type { Rows } from '../sums';
import type { Stats } from '../useStats';
import { type Comparison, comparePeriods } from './comparison';
import { DepthCard } from './DepthCard';
import { FocusHoursCard } from './FocusHoursCard';
import { MomentumCard } from './MomentumCard';
import { firstChoices, hasPicker, PeriodDialog } from './PeriodDialog';
import { PeriodPills } from './PeriodPills';
import { SubjectsCard } from './SubjectsCard';
import { SummaryCard } from './SummaryCard';

const LAST_STAGE = 2;
const STAGE_WAIT_MS = 500;

/** Compares a period of any kind with the equally long one before it. */
export function AdvancedTab({ stats: { rows, overview, today } }: { stats: Stats }) {
  const { t } = useTranslation();
  const [kind, setKind] = useState<PeriodKind>('last30');
  const [chosen, setChosen] = useState<PeriodChoices>(() => firstChoices(today));
  const [isPicking, setPicking] = useState(false);
  /**
   * The selected place in the momentum chart, as a fraction of its width. It is reset when a period is chosen,
   * not when the new chart appears a little later, because the student may tap the chart in between.
   */
  const [place, setPlace] = useState<number | null>(null);
  const choices = { ...chosen, today, firstKey: overview.firstKey };
  const comparison = comparePeriods(rows, kind, choices);

  return (
    <>
      <StatsPage stickyHeaderIndices={[1]}>
        <ActivityBlock rows={rows} today={today} />
        <View>
          <PeriodPills
            selected={kind}
            onSelect={(next) => {
              setKind(next);
              setPlace(null);
              setPicking(hasPicker(next));
            }}
          />
        </View>
        <Gutters style={styles.header}>
          <View style={styles.titles}>
            <Text variant="sectionTitle" role="heading" numberOfLines={1}>
              {comparison.period.label}
            </Text>
            <Caption>{t('stats.advanced.periodCaption', { count: comparison.period.days })}</Caption>
          </View>
          {hasPicker(kind) && (
            <PeriodPickerButton
              icon="calendar-month-outline"
              accessibilityLabel={t('stats.advanced.changePeriod')}
              onPress={() => setPicking(true)}
            />
          )}
        </Gutters>
        <Cards comparison={comparison} all={rows} place={place} onRead={setPlace} />
      </StatsPage>
      {isPicking && (
        <PeriodDialog
          kind={kind}
          choices={choices}
          onClose={() => setPicking(false)}
          onChoose={(change) => {
            setChosen({ ...chosen, ...change });
            setPlace(null);
            setPicking(false);
          }}
        />
      )}
    </>
  );
}

/**
 * Returns a stage from 0 to `LAST_STAGE`. It rises when the app is idle, or after `STAGE_WAIT_MS` at the
 * latest, so that the heavy cards mount after the first frame.
 */
function useStage(): number {
  const [stage, setStage] = useState(0);
  useEffect(() => {
    if (stage === LAST_STAGE) return;
    let isDue = true;
    const advance = () => isDue && startTransition(() => setStage(stage + 1));
    const timer = setTimeout(advance, STAGE_WAIT_MS);
    void idle().then(advance);
    return () => {
      isDue = false;
      clearTimeout(timer);
    };
  }, [stage]);
  return stage;
}

interface CardsProps {
  comparison: Comparison;
  all: Rows;
  place: number | null;
  onRead: (place: number | null) => void;
}

function Cards({ comparison, all, place, onRead }: CardsProps) {
  const stage = useStage();
  // The summary shows first; the other cards follow in a render that can be interrupted.
  const analysed = useDeferredValue(comparison);
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => onRead(null)} style={styles.cards}>
      <CardColumn>
        <SummaryCard comparison={comparison} />
        {stage >= 1 && <FocusHoursCard rows={analysed.rows} />}
        {stage >= 1 && <MomentumCard comparison={analysed} place={place} onRead={onRead} />}
        {stage >= 2 && <DepthCard rows={analysed.rows} />}
        {stage >= 2 && <SubjectsCard comparison={analysed} all={all} />}
      </CardColumn>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: space.md, paddingTop: space.lg },
  titles: { flex: 1, gap: 2 },
  cards: { cursor: 'auto' },
});
