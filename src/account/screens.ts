export { AccountBridge } from './AccountBridge';
export { AccountScreen } from './AccountScreen';
export { BackupScreen } from './BackupScreen';
export { SignInScreen } from './SignInScreen';
