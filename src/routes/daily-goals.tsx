/*
 * Route whose default export is what `goalsScreen` returns for 'DailyGoalsScreen'.
 */
import { goalsScreen } from '@/shell/features';

export default goalsScreen('DailyGoalsScreen');
