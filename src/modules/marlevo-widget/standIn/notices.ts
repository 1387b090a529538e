/*
 * Turns an ending into the title and body of its notification, and an alarm URI into the sound and
 * labels for a ringing one. The texts are translated on each call, so planning again after a
 * change of language yields new ones.
 */
import { t } from '@/core/i18n';
import { HOUR_MS } from '@/core/time';
import type { Ringing, WakeUp } from '@/platform/wakeUps';
import { formatDuration, roundTo } from '@/utils/format';
import { blockNumber } from '@/utils/pomodoro';
import { ALARM_IDS, alarmUri, DEFAULT_ALARM } from '../resources';
import type { Ending } from './endings';

/** Returns the built-in sound with this URI, or else the default. */
export const builtInAlarm = (uri: string) => ALARM_IDS.find((id) => alarmUri(id) === uri) ?? DEFAULT_ALARM;

/**
 * A file of the user's own isn't among the built-in sounds, so the system rings the default in its
 * place.
 */
export function ringingOf(uri: string): Ringing {
  const id = builtInAlarm(uri);
  return {
    sound: `alarm_${id}`,
    channelName: `${t('misc.screens.focusAlarm')} · ${t(`timer.alarmSounds.${id}`)}`,
    stopLabel: t('home.alarm.stop'),
  };
}

export function textsOf(ending: Ending): Pick<WakeUp, 'title' | 'body'> {
  const { subject } = ending;
  if (ending.what === 'phase') {
    const { next } = ending;
    // Describes the phase that begins, not the one that ends: after the first of four blocks, the
    // break's body already names focus 2 of 4.
    const block = { n: blockNumber(next), every: next.config.every };
    if (next.phase === 'focus') return { title: t('home.pomodoro.focusOf', block), body: subject };
    if (next.phase === 'ready') return { title: t('home.pomodoro.ready', block), body: subject };
    return { title: t(`home.pomodoro.${next.phase}Break`), body: t('home.pomodoro.nextFocus', block) };
  }
  if (ending.what === 'stopwatch') {
    const hours = roundTo(ending.lengthMs / HOUR_MS, 1);
    return { title: t('timer.autoStoppedTitle'), body: t('timer.autoStoppedBody', { hours }) };
  }
  const time = formatDuration(ending.lengthMs).display;
  return {
    title: t('notifications.sessionFinishedTitle'),
    body: t('notifications.sessionFinishedBody', { time, subject }),
  };
}
