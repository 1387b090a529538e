import { setBackgroundColorAsync } from 'expo-system-ui';

/**
 * Colours the window itself, which shows in landscape next to the page, under the system's three buttons. In
 * the background there may be no window, so errors are ignored.
 */
export const colorWindow = (color: string) => void setBackgroundColorAsync(color).catch(() => {});
