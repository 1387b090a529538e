import { appState } from './appState';
import { notificationDevice } from './notifications';
import type { WakeUp, WakeUps } from './wakeUps';

// Nothing can wake a closed page, and a page's notifications can't ring. A hidden page still shows them.
export const reachesClosedApp: boolean = false;

const ID = 'wake-up';

let timers: { at: number; timer: ReturnType<typeof setTimeout> }[] = [];

async function show({ title, body }: WakeUp): Promise<void> {
  if (appState.current() === 'active') return;
  await notificationDevice.schedule({
    id: ID,
    channel: 'study-breaks',
    title,
    body,
    priority: 'high',
    sound: true,
  });
}

export const wakeUps: WakeUps = {
  canRing: async () => false,
  async plan(planned) {
    const now = Date.now();
    for (const { at, timer } of timers) if (at > now) clearTimeout(timer);
    timers = planned
      .filter(({ at }) => at > now)
      .map((wakeUp) => ({
        at: wakeUp.at,
        timer: setTimeout(() => show(wakeUp).catch(() => {}), wakeUp.at - now),
      }));
  },
  show,
  dismiss: () => notificationDevice.dismiss(ID),
  listen() {},
};
