import { timerLink } from '@/timer/device';

/** Calls the listener whenever the server has learnt of a new status or subject of the user's own timer. */
export const subscribeTimerStatus = (listener: () => void) => timerLink.subscribeTimerStatus(listener);
