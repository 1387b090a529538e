export { ActivityCalendarScreen } from './ActivityCalendarScreen';
export { StatsScreen } from './StatsScreen';
