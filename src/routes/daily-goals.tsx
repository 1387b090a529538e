export { DailyGoalsScreen as default } from '@/home/DailyGoalsScreen';
