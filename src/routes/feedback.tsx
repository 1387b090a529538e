/*
 * Route whose default export is what `feedbackScreen` returns for 'FeedbackScreen'.
 */
import { feedbackScreen } from '@/shell/features';

export default feedbackScreen('FeedbackScreen');
