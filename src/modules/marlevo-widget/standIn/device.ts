import { appState } from '@/platform/appState';
import { openSound } from '@/platform/audio';
import { wakeUps } from '@/platform/wakeUps';
import type { Clock } from './alarm';
import { createStandIn, type StandInParts } from './module';

const clock: Clock = {
  now: () => Date.now(),
  after(ms, task) {
    const timer = setTimeout(task, ms);
    return () => clearTimeout(timer);
  },
};

type Differences = Pick<StandInParts, 'storage' | 'reload'> & { readonly staysAwake: boolean };

/** The stand-in with this device's clock, notifications and speaker. */
export const createDeviceStandIn = ({ staysAwake, ...parts }: Differences) =>
  createStandIn({ ...parts, clock, outlets: { wakeUps, openSound, appState, staysAwake } });
