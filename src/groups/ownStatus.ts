import { timerLink } from '@/timer/device';

/** Calls the listener whenever the status or subject of the user's own timer has changed on the server. */
export const subscribeTimerStatus = (listener: () => void) => timerLink.subscribeTimerStatus(listener);
