export { AboutScreen } from './AboutScreen';
export { AppearanceScreen } from './AppearanceScreen';
export { LanguageScreen } from './LanguageScreen';
export { NotificationsScreen } from './NotificationsScreen';
export { RegionalScreen } from './RegionalScreen';
export { SettingsHubScreen } from './SettingsHubScreen';
export { StudyScreen } from './StudyScreen';
