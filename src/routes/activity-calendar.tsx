/*
 * Route whose default export is what `statsScreen` returns for 'ActivityCalendarScreen'.
 */
import { statsScreen } from '@/shell/features';

export default statsScreen('ActivityCalendarScreen');
