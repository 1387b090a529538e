/*
 * Route whose default export is what `settingsScreen` returns for 'NotificationsScreen'.
 */
import { settingsScreen } from '@/shell/features';

export default settingsScreen('NotificationsScreen');
