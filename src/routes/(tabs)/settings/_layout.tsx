export { SettingsStackLayout as default, unstable_settings } from '@/shell/SettingsStackLayout';
