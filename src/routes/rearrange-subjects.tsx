/*
 * Route whose default export is what `subjectsScreen` returns for 'RearrangeSubjectsScreen'.
 */
import { subjectsScreen } from '@/shell/features';

export default subjectsScreen('RearrangeSubjectsScreen');
