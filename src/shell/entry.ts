import 'expo-router/entry';
// Imported here because the system may start the process only for a notification, without loading the routes.
import '@/platform/wakeUps';
