import 'expo-router/entry';
// For a process that the system wakes because of a notification: it never loads the routes.
import '@/platform/wakeUps';
