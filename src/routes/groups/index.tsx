export { GroupsRedirect as default } from '@/shell/redirects';
