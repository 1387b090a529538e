/*
 * Route with an `id` segment, exporting what `chatScreen` returns for 'ChatScreen'.
 */
import { chatScreen } from '@/shell/features';

export default chatScreen('ChatScreen');
