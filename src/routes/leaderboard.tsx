export { LeaderboardRedirect as default } from '@/shell/redirects';
