import { Tabs } from 'expo-router';

export const TabLayout = () => <Tabs />;
