export { SetFocusTimerScreen as default } from '@/home/SetFocusTimerScreen';
