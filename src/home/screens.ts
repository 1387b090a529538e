export { SetFocusTimerScreen } from './SetFocusTimerScreen';
