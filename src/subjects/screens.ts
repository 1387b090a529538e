export { RearrangeSubjectsScreen } from './RearrangeSubjectsScreen';
