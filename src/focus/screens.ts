export { FullScreenTimerScreen } from './FullScreenTimerScreen';
