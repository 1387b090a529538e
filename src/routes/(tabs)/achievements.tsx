/*
 * Route whose default export is what `achievementsScreen` returns for 'AchievementScreen'.
 */
import { achievementsScreen } from '@/shell/features';

export default achievementsScreen('AchievementScreen');
