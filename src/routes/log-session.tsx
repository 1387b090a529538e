export { LogSessionScreen as default } from '@/sessions/LogSessionScreen';
