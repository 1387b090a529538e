import type { WakeUp } from '@/platform/wakeUps';
import type { Outlets } from '../standIn/herald';

/** Fake notifications and a fake speaker, which only record calls. By default they act like a browser's. */
export function testOutlets({ staysAwake = true, canRing = false, inView = true } = {}) {
  const plans: (readonly WakeUp[])[] = [];
  const shown: WakeUp[] = [];
  const playing = new Set<{ uri: string }>();
  const outlets: Outlets = {
    staysAwake,
    appState: { current: () => (inView ? 'active' : 'background'), subscribe: () => () => {} },
    wakeUps: {
      canRing: async () => canRing,
      plan: async (wakeUps) => void plans.push(wakeUps),
      show: async (wakeUp) => void shown.push(wakeUp),
      async dismiss() {},
      listen() {},
    },
    openSound(uri, { onEnd }) {
      const sound = { uri };
      const pause = () => void playing.delete(sound);
      if (uri.endsWith('/missing')) void Promise.resolve().then(() => onEnd?.(true));
      return { play: () => void playing.add(sound), pause, close: pause };
    },
  };
  /** The file names of the sounds that are playing. */
  const heard = () => [...playing].map(({ uri }) => uri.split('/').at(-1));
  return { outlets, plans, shown, heard };
}
