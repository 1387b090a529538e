export { LogSessionScreen } from './LogSessionScreen';
export { SessionDetailScreen } from './SessionDetailScreen';
export { SessionsScreen } from './SessionsScreen';
