/*
 * Stacks the four study sections on one page and reads the shown goal once, so that the today and
 * goal sections work from the same value.
 */
import { SettingsPage } from './page/SettingsPage';
import { AutoStopSection } from './study/AutoStopSection';
import { GoalSection } from './study/GoalSection';
import { SubjectsSection } from './study/SubjectsSection';
import { TodaySection } from './study/TodaySection';
import { useShownGoal } from './study/useShownGoal';

export function StudyScreen() {
  const goal = useShownGoal();
  return (
    <SettingsPage>
      <TodaySection shownGoal={goal.hours} />
      <GoalSection goal={goal} />
      <SubjectsSection />
      <AutoStopSection />
    </SettingsPage>
  );
}
