import '@expo/metro-runtime';
import { databaseUnderWay } from '@/platform/database.web';
import { getDatabase } from '@/store/database';

// SQLite's worker takes about as long to start as the app's modules take to run, so it goes first and the two
// work side by side. A failure is met again, and shown, when the settings are read.
getDatabase().catch(() => {});
void databaseUnderWay().then(() => require('expo-router/entry'));
