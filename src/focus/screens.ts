export { FocusAlarmScreen } from './alarm/FocusAlarmScreen';
export { AppBlockerScreen } from './blocker/AppBlockerScreen';
export { FullScreenTimerScreen } from './FullScreenTimerScreen';
export { WidgetsScreen } from './widgets/WidgetsScreen';
