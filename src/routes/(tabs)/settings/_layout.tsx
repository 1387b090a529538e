export { SettingsStackLayout as default } from '@/shell/SettingsStackLayout';
