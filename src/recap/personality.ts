import { t } from '@/core/i18n';
import type { GlyphName } from '@/ui';
import { clockIn } from '@/utils/dayKeys';
import type { SessionRow } from '@/utils/rows';

/** The time of day at which someone studies most. */
export interface StudyPersonality {
  emoji: string;
  icon: GlyphName;
  label: string;
  blurb: string;
  /** The hours of that time of day in words; empty without any study. */
  window: string;
}

/** Each type lasts until the next one's `fromHour`, and the last one until the first one's. */
const TYPES = [
  { id: 'earlyBird', fromHour: 4, emoji: '🌅', icon: 'weather-sunset-up' },
  { id: 'morningPerson', fromHour: 8, emoji: '☀️', icon: 'weather-sunny' },
  { id: 'afternoonAchiever', fromHour: 12, emoji: '🌤️', icon: 'weather-partly-cloudy' },
  { id: 'eveningGrinder', fromHour: 17, emoji: '🌆', icon: 'weather-sunset-down' },
  { id: 'nightOwl', fromHour: 21, emoji: '🦉', icon: 'weather-night' },
] as const;

const GETTING_STARTED = { id: 'gettingStarted', emoji: '🌱', icon: 'sprout' } as const;

/** A session counts fully for the hour in which it began. In a tie, the earlier type of `TYPES` wins. */
export function personalityOf(sessions: readonly SessionRow[]): StudyPersonality {
  const seconds = TYPES.map(() => 0);
  for (const session of sessions) {
    const hour = clockIn(session).getUTCHours();
    const index = TYPES.findLastIndex(({ fromHour }) => hour >= fromHour);
    seconds[index < 0 ? TYPES.length - 1 : index]! += session.duration;
  }
  const most = Math.max(...seconds);
  const { id, emoji, icon } = most > 0 ? TYPES[seconds.indexOf(most)]! : GETTING_STARTED;
  return {
    emoji,
    icon,
    label: t(`wrapped.personality.${id}.label`),
    blurb: t(`wrapped.personality.${id}.blurb`),
    window: t(`wrapped.personality.${id}.window`),
  };
}
