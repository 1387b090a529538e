export { DailyGoalsScreen } from './DailyGoalsScreen';
