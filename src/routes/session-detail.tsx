export { SessionDetailScreen as default } from '@/sessions/SessionDetailScreen';
