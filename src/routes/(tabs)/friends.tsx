/*
 * Route whose default export is what `socialScreen` returns for 'FriendsScreen'.
 */
import { socialScreen } from '@/shell/features';

export default socialScreen('FriendsScreen');
