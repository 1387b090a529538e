/*
 * Route whose default export is what `accountScreen` returns for 'BackupScreen'.
 */
import { accountScreen } from '@/shell/features';

export default accountScreen('BackupScreen');
