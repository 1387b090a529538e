/*
 * Route whose default export is what `focusScreen` returns for 'WidgetsScreen'.
 */
import { focusScreen } from '@/shell/features';

export default focusScreen('WidgetsScreen');
