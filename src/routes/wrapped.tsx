/*
 * Route whose default export is what `recapScreen` returns for 'WrappedStory'.
 */
import { recapScreen } from '@/shell/features';

export default recapScreen('WrappedStory');
