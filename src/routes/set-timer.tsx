/*
 * Route whose default export is what `homeScreen` returns for 'SetFocusTimerScreen'.
 */
import { homeScreen } from '@/shell/features';

export default homeScreen('SetFocusTimerScreen');
