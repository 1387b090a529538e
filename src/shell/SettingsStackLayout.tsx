import { Stack } from 'expo-router';

export const SettingsStackLayout = () => <Stack />;
