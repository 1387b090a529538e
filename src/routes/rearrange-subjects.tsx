export { RearrangeSubjectsScreen as default } from '@/sessions/RearrangeSubjectsScreen';
