/*
 * Filters and sorts the scored achievements through `xpHistory` and hands the result to
 * `AchievementRows`.
 */
import { useTranslation } from '@/core/i18n';
import { AppBottomSheet } from '@/ui';
import { groupDigits } from '@/utils/format';
import { type ScoredAchievement, xpHistory } from '../rules/scoring';
import { AchievementRows } from './AchievementRows';

interface HistorySheetProps {
  scored: readonly ScoredAchievement[];
  /**
   * Shown as given, not summed from the listed rows.
   */
  totalXp: number;
  onClose: () => void;
}

/** Lists the earned achievements with their XP. */
export function HistorySheet({ scored, totalXp, onClose }: HistorySheetProps) {
  const { t } = useTranslation();
  // `xpHistory` filters before it sorts, so the caller's array keeps its order. The length of the
  // result is the count in the subtitle.
  const earned = xpHistory(scored);
  const xp = groupDigits(totalXp);
  return (
    <AppBottomSheet
      visible
      title={t('achievements.screen.xpHistory')}
      subtitle={t('achievements.screen.historySubtitle', { xp, count: earned.length })}
      onClose={onClose}
    >
      <AchievementRows items={earned} />
    </AppBottomSheet>
  );
}
