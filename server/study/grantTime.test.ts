/*
 * Tests `grantTime` on 300 seeded random timetables, whose true times are known because sessions
 * never run at once.
 */
import { expect, test } from 'vitest';
import { sum } from '@/core/numbers';
import { createChance } from '@/timer/testing/testChance';
import { type Claim, grantTime } from './grantTime';

test('all time that was really studied is granted, and larger claims get no more than there was time for', () => {
  for (let seed = 1; seed <= 300; seed++) {
    const { between } = createChance(seed);
    const whole = (from: number, to: number) => Math.floor(between(from, to + 1));
    const sessions = Array.from({ length: whole(1, 8) }, () => ({ seconds: 0, from: 100, until: 0 }));
    // In each second, at most one session is running, chosen at random.
    for (let second = 0; second < 100; second++) {
      // Indexes past the end pick no session, so some seconds stay idle: with 8 sessions, 9 of 17
      // picks.
      const session = sessions[whole(0, sessions.length * 2)];
      if (!session) continue;
      session.seconds += 1;
      session.from = Math.min(session.from, second - whole(0, 3));
      session.until = Math.max(session.until, second + 1 + whole(0, 3));
    }
    const real = sessions.filter(({ seconds }) => seconds > 0);
    expect(grantTime(real), `${seed}`).toEqual(real.map(({ seconds }) => seconds));

    // A range spans at most 106 seconds, so two claims of 100 ask for more than it holds.
    const greedy: Claim[] = [...real, ...real].map((claim) => ({ ...claim, seconds: 100 }));
    // Seconds from -10 to 109 include every range, since these reach at most from -3 to 103.
    const covered = Array.from({ length: 120 }, (_, index) => index - 10).filter((second) =>
      real.some(({ from, until }) => from <= second && second < until),
    );
    expect(sum(grantTime(greedy)), `${seed}`).toBe(covered.length);
  }
});
