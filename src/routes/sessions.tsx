/*
 * Route whose default export is what `sessionsScreen` returns for 'SessionsScreen'.
 */
import { sessionsScreen } from '@/shell/features';

export default sessionsScreen('SessionsScreen');
