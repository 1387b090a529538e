import { setBackgroundColorAsync } from 'expo-system-ui';

/**
 * Colours the window itself. It shows in landscape beside the page, under the system's three buttons.
 * In the background there may be none.
 */
export const colorWindow = (color: string) => void setBackgroundColorAsync(color).catch(() => {});
