/*
 * Plays a student's days on several devices, with lost signal, closed apps and widget taps, and
 * checks how much study time remains once the devices' accounts of it are merged. The hand-written
 * stories are text, one deed per line with day, time and device, which `play` carries out and
 * `finish` sums up for comparison with the total in the table. A second table splits its stories
 * between two time zones. The last test draws its deeds by chance from what a device shows, and
 * lets `judge` compare the resulting sessions with the deeds. The tests share the variable
 * `student`, whose server is closed after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '@/core/time';
import { createChance } from '@/timer/testing/testChance';
import { inZone } from '@/utils/testing/fixtures';
import { judge } from '../../testing/testJudge';
import { type Choose, createStudent, type Screen } from '../../testing/testStudent';

/**
 * Lives outside the tests because `afterEach` needs it to close the server. A test has to assign a
 * new student before it plays anything, or it would go on with one whose server is already closed.
 * The type is taken from `createStudent`, so it follows changes to that helper.
 */
let student: Awaited<ReturnType<typeof createStudent>>;

// Nothing in these tests stubs a global or fakes a timer directly, so a story gives no hint that
// there is something to undo. The clean-up stands here once, and it also runs after a failed
// expectation, which would skip any lines at the end of a test.
afterEach(async () => {
  // Closing is awaited, and comes while the stubs and timers of the story are still in place. The
  // next test therefore starts only when the old server is done.
  await student.server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
  // The stories with a journey end in Sydney, and neither the first table nor the random test sets
  // a zone itself. Without this line the random tests, which run after the journeys, would count
  // their days by Sydney's midnight.
  inZone('UTC');
});

// Each story has what was studied on each day, as in `ordinaryDays.test.ts`.
test.each<[story: string, studied: string, deeds: string]>([
  [
    'a pause without signal, and the app next opened 30 hours later',
    'All 1:00',
    `Wed 09:00 phone start
     Wed 09:30 phone offline
     Wed 10:00 phone pause
     Thu 16:00 phone online
     Thu 16:01 phone stop`,
  ],
  [
    'a pomodoro ended without signal in its first break',
    'All 0:25',
    `Wed 09:00 phone pomodoro
     Wed 09:10 phone offline
     Wed 09:27 phone stop
     Thu 16:00 phone online`,
  ],
  [
    'a pause without signal, and half an hour on the laptop next morning',
    'All 1:00, Thu All 0:30',
    `Wed 16:00 phone start
     Wed 16:30 phone offline
     Wed 17:00 phone pause
     Thu 09:00 laptop start
     Thu 09:30 laptop stop
     Thu 10:00 phone online`,
  ],
  [
    'a stop without signal, and one on the laptop that still ticks',
    'All 1:00',
    `Wed 09:00 phone start
     Wed 09:30 phone offline
     Wed 10:00 phone stop
     Wed 14:00 laptop stop
     Wed 15:00 phone online`,
  ],
  [
    'a pomodoro stopped without signal in its second block, and a run on the laptop that evening',
    'All 1:05',
    `Wed 09:00 phone pomodoro
     Wed 09:10 phone offline
     Wed 09:40 phone stop
     Wed 19:00 laptop start
     Wed 19:30 laptop stop
     Wed 20:00 phone online`,
  ],
  [
    'a stop on a phone that still shows the pause, after two more hours on the laptop',
    'All 2:30',
    `Wed 09:00 phone start
     Wed 09:30 phone pause
     Wed 09:31 phone offline
     Wed 10:00 laptop resume
     Wed 12:00 phone stop
     Wed 12:10 phone online`,
  ],
  [
    'half an hour in the evening and two in the morning, with a pause between',
    'All 0:30, Thu All 2:00',
    `Wed 20:00 phone start
     Wed 20:30 phone pause
     Thu 08:00 phone resume
     Thu 10:00 phone stop`,
  ],
  [
    'a break paused without signal, while the laptop has a run of its own',
    'All 1:25',
    `Wed 09:00 phone pomodoro
     Wed 09:25:30 phone offline
     Wed 09:26 laptop stop
     Wed 09:27 laptop start
     Wed 09:28 phone pause
     Wed 09:40 phone online
     Wed 09:41 phone look
     Wed 10:27 laptop stop`,
  ],
  [
    'two devices without signal that start within 20 seconds and both stop',
    'All 1:00',
    `Wed 08:00 phone offline
     Wed 08:00 laptop offline
     Wed 09:00 phone start
     Wed 09:00:20 laptop start
     Wed 10:00 phone stop
     Wed 10:00:20 laptop stop`,
  ],
  [
    'a run stopped after the sign-out, on a device that never comes back',
    'All 0:30',
    `Wed 09:00 phone start
     Wed 09:30 phone leave
     Wed 10:00 phone stop
     Wed 10:01 phone lost
     Fri 09:00 laptop look`,
  ],
  [
    'the auto-stop raised from 4 to 8 hours during a run of 6',
    'All 6:00',
    `Wed 07:00 phone limit 4
     Wed 08:00 phone start
     Wed 11:00 phone limit 8
     Wed 14:00 phone stop`,
  ],
  [
    'a block resumed on a phone that shows it paused, while the cycle is in the break after it',
    'All 0:35',
    `Wed 09:00 phone pomodoro
     Wed 09:10 phone pause
     Wed 09:11 phone offline
     Wed 09:20 laptop resume
     Wed 09:36 phone resume
     Wed 09:46 phone stop
     Wed 09:50 phone online`,
  ],
  [
    'a sign-out on a phone that only shows the laptop’s run',
    'All 2:00',
    `Wed 09:00 laptop start
     Wed 09:00:10 phone look
     Wed 09:00:20 phone leave
     Wed 09:00:25 phone lost
     Wed 11:00 laptop stop`,
  ],
  [
    'a sign-in in mid-run, where a run of the account that began as early is over',
    'All 0:55:30',
    `Wed 08:00 phone leave
     Wed 09:00 tablet start
     Wed 09:00:30 phone start
     Wed 09:05 tablet stop
     Wed 09:50 phone return
     Wed 09:55:30 phone stop`,
  ],
  [
    'a run resumed after a stop that came late',
    'All 2:00',
    `Wed 09:00 phone start
     Wed 09:01 phone offline
     Wed 10:00 phone stop
     Wed 11:00 laptop pause
     Wed 11:30 laptop resume
     Wed 11:30:05 phone online
     Wed 11:30:10 phone look
     Wed 12:30 laptop stop`,
  ],
  [
    'a paused block resumed without signal, after the cycle was ended elsewhere in a break',
    'All 0:50, Thu All 0:10',
    `Wed 09:00 laptop pomodoro
     Wed 09:10 laptop pause
     Wed 09:11 laptop offline
     Wed 10:00 phone resume
     Wed 10:15:30 phone look
     Wed 10:16 phone start
     Wed 10:41:30 phone stop
     Thu 09:00 laptop resume
     Thu 09:10 laptop stop
     Thu 09:20 laptop online`,
  ],
  [
    'the next block begun while the phone had paused the last one',
    'All 0:40',
    `Wed 09:00 phone pomodoro
     Wed 09:10 phone offline
     Wed 09:20 phone pause
     Wed 09:26 tablet start
     Wed 09:46 tablet stop
     Wed 10:30 phone online`,
  ],
  [
    'a block paused last night, and the phone next opened in the one after it',
    'All 0:10, Thu All 0:35',
    `Wed 20:00 phone pomodoro
     Wed 20:10 phone pause
     Thu 09:00 laptop resume
     Thu 09:30 phone look
     Thu 09:40 phone stop`,
  ],
  [
    'a cycle begun on two devices without signal, which meet in its break',
    'All 0:45',
    `Wed 08:00 phone offline
     Wed 08:00 tablet offline
     Wed 09:00 phone pomodoro
     Wed 09:00:20 tablet pomodoro
     Wed 09:26 phone online
     Wed 09:26:10 phone look
     Wed 09:27 tablet online
     Wed 09:27:10 tablet look
     Wed 09:50 phone stop`,
  ],
  [
    'a countdown that ran out elsewhere, resumed where it was shown as paused',
    'All 0:35',
    `Wed 09:00 phone start 25
     Wed 09:05 phone pause
     Wed 09:05:10 laptop look
     Wed 09:06 laptop offline
     Wed 09:10 phone resume
     Wed 10:00 laptop resume
     Wed 10:10 laptop stop
     Wed 10:20 laptop online`,
  ],
  [
    'a countdown resumed where it was shown with less, after more of it elsewhere',
    'All 0:40',
    `Wed 09:00 phone start 30
     Wed 09:10 phone pause
     Wed 09:10:20 laptop look
     Wed 09:11 laptop offline
     Wed 09:20 phone resume
     Wed 09:30 phone pause
     Wed 09:40 laptop resume
     Wed 10:05 laptop look
     Wed 10:10 laptop online`,
  ],
  [
    'a countdown paused without signal, which the laptop still showed until its end',
    'All 0:50:05',
    `Wed 09:00 phone start 60
     Wed 09:05 phone offline
     Wed 09:30 phone pause
     Wed 09:40 laptop look
     Wed 10:05 laptop look
     Wed 11:00 phone online`,
  ],
  [
    'a phone opened for the first time since the auto-stop was raised',
    'Thu All 7:30',
    `Wed 10:00 phone limit 4
     Thu 05:00 tablet limit 16
     Thu 06:00 tablet start
     Thu 13:00 phone look
     Thu 13:30 tablet stop`,
  ],
  [
    'a stop without signal, and an hour on the laptop, which still showed the run',
    'All 1:30',
    `Wed 08:00 phone start
     Wed 08:01 phone offline
     Wed 08:30 phone stop
     Wed 08:45:05 laptop look
     Wed 09:45 laptop stop
     Wed 12:00 phone online`,
  ],
  [
    'a pause without signal, and an hour on the laptop, which still showed the run',
    'All 1:30',
    `Wed 08:00 phone start
     Wed 08:01 phone offline
     Wed 08:30 phone pause
     Wed 08:45:05 laptop look
     Wed 09:45 laptop stop
     Wed 12:00 phone online`,
  ],
  [
    'a run forgotten until the night after another one, and taken up in the morning',
    'All 13:00, Thu All 3:00',
    `Wed 10:59 phone offline
     Wed 11:00 laptop start
     Wed 12:00 phone start
     Wed 13:00 phone stop
     Thu 02:30 laptop pause
     Thu 02:35 phone online
     Thu 02:40 phone look
     Thu 08:00 laptop resume
     Thu 10:00 laptop shows nothing`,
  ],
  [
    'a cycle stopped without signal, whose break the laptop still showed',
    'All 0:35',
    `Wed 09:00 phone pomodoro
     Wed 09:01 phone offline
     Wed 09:15 phone stop
     Wed 09:27 laptop look
     Wed 09:50 laptop stop
     Wed 12:00 phone online`,
  ],
  [
    'a run without signal, and another on the laptop, which showed none',
    'All 1:40',
    `Wed 17:00 phone offline
     Wed 17:10 phone start
     Wed 17:45 laptop start
     Wed 18:45 laptop stop
     Wed 18:50 phone stop
     Wed 19:00 phone online`,
  ],
  [
    'a run without signal, and another on the laptop, both forgotten until the next day',
    'All 6:50, Thu All 9:45',
    `Wed 17:00 phone offline
     Wed 17:10 phone start
     Wed 17:45 laptop start
     Thu 10:00 laptop look
     Thu 10:01 phone shows nothing
     Thu 10:05 phone online`,
  ],
  [
    'the next block begun on a laptop that is shut at once, and the cycle ended on the phone',
    'All 0:45',
    `Wed 09:00 phone pomodoro
     Wed 09:26 laptop start
     Wed 09:26 laptop shut
     Wed 09:46 phone stop
     Wed 11:46 laptop look`,
  ],
  [
    'a run of ten minutes on a phone that didn’t know of the laptop’s, which is paused later',
    'All 1:30',
    `Wed 08:00 phone offline
     Wed 09:00 laptop start
     Wed 10:00 phone start
     Wed 10:10 phone stop
     Wed 10:10:04 phone online
     Wed 10:30 laptop pause
     Wed 10:31 laptop look`,
  ],
  [
    'a cycle stopped on the laptop, and a student who studies on before a phone without signal',
    'All 1:59',
    `Wed 09:00 phone pomodoro
     Wed 09:15 phone offline
     Wed 09:20 laptop stop
     Wed 09:31 phone open
     Wed 10:59 phone shut
     Wed 19:00 phone online`,
  ],
  [
    'a cycle stopped without signal, and a glance at the tablet half an hour later, where it goes on for hours',
    'All 0:20',
    `Wed 15:00 phone pomodoro
     Wed 15:05 phone offline
     Wed 15:20 phone stop
     Wed 15:50 tablet look
     Wed 21:00 tablet look
     Wed 22:00 phone online`,
  ],
  [
    'a sign-in while studying, where the account has a paused run',
    'All 2:30',
    `Wed 08:00 tablet leave
     Wed 17:00 phone start
     Wed 18:00 phone pause
     Wed 20:00 tablet start
     Wed 20:30 tablet return
     Wed 21:30 tablet stop`,
  ],
  [
    'a cycle on the laptop, followed by a phone whose own run was paused on its widget',
    'All 2:40',
    `Wed 09:00 phone start
     Wed 09:00 phone close
     Wed 10:00 phone taps pause
     Wed 11:00 laptop pomodoro
     Wed 11:00:20 phone look
     Thu 09:00 phone look`,
  ],
  [
    'an hour begun on the closed app’s widget without signal, beside the laptop’s run',
    'All 3:00',
    `Wed 09:00 laptop start
     Wed 09:30 phone offline
     Wed 09:31 phone close
     Wed 10:00 phone taps start
     Wed 11:00 phone stop
     Wed 11:10 phone online
     Wed 12:00 laptop stop`,
  ],
  [
    'an evening’s hour on the closed app’s widget, which the app hears of in the morning',
    'All 1:30',
    `Wed 20:00 phone start
     Wed 20:30 phone pause
     Wed 20:31 phone close
     Wed 21:00 phone taps resume
     Wed 22:00 phone taps pause
     Thu 08:00 phone look
     Thu 08:00:10 phone today 0:00`,
  ],
  [
    'a countdown paused over midnight on the closed app’s widget, which ran out there',
    'All 0:10, Thu All 0:15',
    `Wed 23:20 phone close
     Wed 23:30 phone taps start 25
     Wed 23:40 phone taps pause
     Thu 00:10 phone taps resume
     Thu 00:45 phone look`,
  ],
  [
    'a run paused over midnight on the closed app’s widget, which was stopped there without signal',
    'All 0:10, Thu All 0:20',
    `Wed 23:20 phone close
     Wed 23:30 phone taps start
     Wed 23:40 phone taps pause
     Thu 00:10 phone taps resume
     Thu 00:15 phone offline
     Thu 00:30 phone taps stop
     Thu 01:00 phone online
     Thu 08:00 phone look`,
  ],
  [
    'paused and resumed on the widget, then paused in the app, and resumed on the widget without signal',
    'All 0:50',
    `Wed 09:00 phone start
     Wed 09:20 phone taps pause
     Wed 09:30 phone taps resume
     Wed 09:39 phone offline
     Wed 09:40 phone pause
     Wed 09:41 phone close
     Wed 10:00 phone taps resume
     Wed 10:20 phone stop`,
  ],
  [
    'paused twice on the closed app’s widget, and taken up on the laptop between',
    'All 1:10',
    `Wed 09:00 phone start
     Wed 09:01 phone close
     Wed 09:20 phone taps pause
     Wed 09:40 laptop resume
     Wed 10:00 laptop pause
     Wed 10:10 phone taps resume
     Wed 10:40 phone taps pause
     Wed 11:00 phone look`,
  ],
  [
    'a break paused on the closed app’s widget',
    'All 0:50',
    `Wed 09:00 phone pomodoro
     Wed 09:10 phone close
     Wed 09:26 phone taps pause
     Wed 09:46 phone taps resume
     Wed 10:18 phone look
     Wed 10:19 phone stop`,
  ],
  [
    'a paused break that went on for two minutes on the closed app’s widget',
    'All 0:32',
    `Wed 09:00 phone pomodoro
     Wed 09:26 phone pause
     Wed 09:27 phone close
     Wed 09:30 phone taps resume
     Wed 09:32 phone taps pause
     Wed 09:41 phone resume
     Wed 09:50 phone stop`,
  ],
  [
    'a break skipped on the closed app’s widget',
    'All 0:50',
    `Wed 09:00 phone pomodoro
     Wed 09:10 phone close
     Wed 09:26 phone taps start
     Wed 09:52 phone look
     Wed 09:53 phone stop`,
  ],
  [
    'a break skipped on the closed app’s widget, half a minute before two hours by the laptop’s stopwatch',
    'All 2:25',
    `Wed 08:59 phone close
     Wed 09:00 phone taps pomodoro
     Wed 09:26 phone taps start
     Wed 09:26:30 laptop start
     Wed 11:26 laptop stop
     Wed 12:00 phone look`,
  ],
  [
    'a break skipped on the closed app’s widget, and paused there, after a start on the laptop',
    'All 0:35',
    `Wed 08:59 phone close
     Wed 09:00 phone taps pomodoro
     Wed 09:26 phone taps start
     Wed 09:26:30 laptop start
     Wed 09:36 phone taps pause
     Wed 12:00 phone look`,
  ],
  [
    'the next block on the laptop, and for another subject on the phone, which hadn’t heard of that',
    'All 0:27, Maths 0:21',
    `Wed 09:00 phone pomodoro
     Wed 09:26 phone offline
     Wed 09:27 laptop start
     Wed 09:29 phone start Maths
     Wed 09:50 phone stop
     Wed 10:00 phone online`,
  ],
  [
    'a block stopped on the widget in its last two seconds',
    'All 0:24:58',
    `Wed 09:00 phone pomodoro
     Wed 09:24:58 phone taps stop
     Wed 12:00 phone look`,
  ],
  [
    'a block stopped on the widget in its last second, which passes for whole',
    'All 0:25',
    `Wed 09:00 phone pomodoro
     Wed 09:24:59 phone taps stop
     Wed 12:00 phone look`,
  ],
  [
    'a finished cycle ended on the phone’s widget, while the others are in its third block',
    'All 1:02',
    `Wed 09:00 phone pomodoro
     Wed 09:35 tablet pause
     Wed 10:35 tablet resume
     Wed 11:12 phone taps stop
     Wed 12:00 phone look`,
  ],
  [
    'the next cycle on the laptop, while the last one is cleared away on the widget of a phone that still shows it',
    'All 2:04',
    `Wed 09:00 phone pomodoro
     Wed 10:56 laptop start
     Wed 11:15 phone taps stop
     Wed 11:20 laptop stop`,
  ],
  [
    'a cycle begun on the closed app’s widget, beside the laptop’s run',
    'All 0:55',
    `Wed 09:00 laptop start
     Wed 09:01 phone close
     Wed 09:30 phone taps pomodoro
     Wed 09:56 phone look
     Wed 09:57 phone stop
     Wed 10:00 laptop shows nothing`,
  ],
  [
    'a complete cycle ended on the closed app’s widget, and a run without breaks after it',
    'All 2:19',
    `Wed 09:00 phone pomodoro
     Wed 09:01 phone close
     Wed 10:57 phone taps stop
     Wed 10:58 phone shows nothing
     Wed 11:01 phone start
     Wed 11:40 phone stop`,
  ],
  [
    'a second cycle on the closed app’s widget hours after the first, begun on the tablet, too',
    'All 1:50',
    `Wed 08:59 phone close
     Wed 09:00 phone taps pomodoro
     Wed 10:57 phone taps stop
     Wed 15:00 phone taps pomodoro
     Wed 15:00:40 tablet pomodoro
     Wed 15:10 phone taps pause
     Wed 18:00 phone taps stop
     Wed 18:10 phone look`,
  ],
  [
    'a cycle ended in its break on the closed app’s widget, and another one there hours later',
    'All 0:35',
    `Wed 08:59 phone close
     Wed 09:00 phone taps pomodoro
     Wed 09:27 phone taps stop
     Wed 15:00 phone taps pomodoro
     Wed 15:10 phone taps stop
     Wed 18:10 phone look`,
  ],
  [
    'a cycle ended in its break on the closed app’s widget, another one begun there at once, and stopped on the laptop',
    'All 0:55',
    `Wed 09:00 phone taps pomodoro
     Wed 09:27 phone close
     Wed 09:28 phone taps stop
     Wed 09:29 phone taps pomodoro
     Wed 09:55 phone look
     Wed 10:04 laptop stop
     Wed 10:20 phone shows nothing`,
  ],
  [
    'a cycle ended in its break on the closed app’s widget, and taken up on the laptop',
    'All 0:45',
    `Wed 09:00 phone pomodoro
     Wed 09:01 phone close
     Wed 09:26 phone taps stop
     Wed 09:27 laptop start
     Wed 09:40 phone look
     Wed 09:47 laptop stop`,
  ],
  [
    'a cycle whose break was paused on the closed app’s widget for hours, and another one begun there',
    'All 0:50',
    `Wed 09:00 phone close
     Wed 09:01 phone taps pomodoro
     Wed 09:27 phone taps pause
     Wed 12:00 phone taps pomodoro
     Wed 12:10 phone look
     Wed 12:26 phone stop`,
  ],
  [
    'a run begun on the widget, and so many more that the phone has forgotten it',
    'All 1:11',
    `Wed 08:00 phone taps start
     Wed 08:30 phone stop
     ${Array.from({ length: 16 }, (_, run) => `Wed 09:${10 + 2 * run} phone start\nWed 09:${11 + 2 * run} phone stop`).join('\n')}
     Wed 10:00 phone pomodoro
     Wed 10:25:30 phone stop`,
  ],
  [
    'a countdown that ran out on the closed app’s widget, where it had gone on while the laptop had paused it',
    'All 0:40',
    `Wed 09:00 phone start 60
     Wed 09:01 phone close
     Wed 09:20 laptop pause
     Wed 09:40 phone taps pause
     Wed 09:50 phone taps resume
     Wed 10:15 phone look
     Wed 10:20 laptop shows nothing`,
  ],
  [
    'a countdown resumed on the closed app’s widget, where more of it was left than on the laptop',
    'All 1:20',
    `Wed 09:00 phone start 60
     Wed 09:01 phone close
     Wed 09:10 phone taps pause
     Wed 09:11 laptop resume
     Wed 09:51 laptop pause
     Wed 10:00 phone taps resume
     Wed 10:30 phone taps stop
     Wed 10:40 phone look`,
  ],
  [
    'a paused block resumed on the closed app’s widget, after the tablet had gone on to the end of the cycle',
    'All 1:50',
    `Wed 09:00 phone pomodoro
     Wed 09:01 phone close
     Wed 09:10 phone taps pause
     Wed 09:20 tablet resume
     Wed 11:30 phone taps resume
     Wed 11:40 phone taps pause
     Wed 12:00 phone look
     Wed 12:10 phone shows All 0:05 left paused`,
  ],
  [
    'an evening’s pause on the closed app’s widget, and an hour in the morning there without signal',
    'All 1:40, Thu All 1:00',
    `Wed 22:00 phone start
     Wed 22:01 phone close
     Wed 23:40 phone taps pause
     Thu 07:50 phone offline
     Thu 08:00 phone taps resume
     Thu 09:00 phone taps stop
     Thu 10:00 phone online
     Thu 10:00 phone look`,
  ],
  [
    'a pause on the laptop and on the closed app’s widget, and an hour there without signal',
    'All 2:00',
    `Wed 09:00 phone start
     Wed 09:01 phone close
     Wed 10:00 laptop pause
     Wed 10:10 phone taps pause
     Wed 11:00 phone offline
     Wed 11:10 phone taps resume
     Wed 12:10 phone taps stop
     Wed 16:00 laptop stop
     Wed 18:00 phone online
     Wed 18:00 phone look`,
  ],
  [
    'a pause over midnight on a widget without signal, which tells only how long was studied',
    'All 0:40',
    `Wed 22:59 phone close
     Wed 22:59 phone offline
     Wed 23:00 phone taps start
     Wed 23:30 phone taps pause
     Thu 00:10 phone taps resume
     Thu 00:20 phone taps stop
     Thu 08:00 phone online
     Thu 08:00 phone look`,
  ],
  [
    'half an hour on the closed app’s widget without signal, between two pauses there with signal',
    'All 0:45',
    `Wed 09:00 phone start
     Wed 09:01 phone close
     Wed 09:10 phone taps pause
     Wed 09:15 phone offline
     Wed 09:20 phone taps resume
     Wed 09:50 phone taps pause
     Wed 09:52 phone online
     Wed 09:55 phone taps resume
     Wed 10:00 phone taps pause
     Wed 10:05 phone taps stop
     Wed 10:30 phone look`,
  ],
  [
    'a block that was paused on the widget without signal, and went on there an hour later',
    'All 0:37',
    `Wed 09:00 phone pomodoro
     Wed 09:01 phone offline
     Wed 09:02 phone taps pause
     Wed 09:10 phone online
     Wed 10:20 phone taps resume
     Wed 10:50 phone look
     Wed 11:00 phone stop`,
  ],
  [
    'two hours on the widget, whose resume was told late, and a resume in the app at night',
    'All 4:00, Thu All 0:20',
    `Wed 08:00 phone start
     Wed 10:00 phone taps pause
     Wed 11:00 phone offline
     Wed 11:01 phone taps resume
     Wed 13:00 phone online
     Wed 13:01 phone taps pause
     Thu 00:49 phone offline
     Thu 00:50 phone resume
     Thu 01:10 phone stop`,
  ],
  [
    'a run begun on two devices, on one of them without choosing its subject',
    'Maths 1:00',
    `Wed 08:59 phone offline
     Wed 09:00 phone start Maths
     Wed 09:00:30 laptop start
     Wed 10:00 phone stop
     Wed 10:10 phone online
     Wed 14:00 laptop look`,
  ],
  [
    'a cycle resumed on a phone without signal, after the next one for another subject on the laptop',
    'Maths 1:40, Physics 0:04',
    `Wed 09:00 phone pomodoro Maths
     Wed 10:15 phone offline
     Wed 10:20 phone pause
     Wed 11:20 laptop start Physics
     Wed 11:24 laptop stop
     Wed 11:25 phone resume
     Wed 12:01 phone stop
     Wed 12:10 phone online`,
  ],
  [
    'a glance at the laptop, minutes after the next subject was begun on a phone without signal',
    'Maths 1:00, Physics 0:29',
    `Wed 09:00 phone start Maths
     Wed 09:59 phone offline
     Wed 10:00 phone stop
     Wed 10:01 phone start Physics
     Wed 10:05 laptop look
     Wed 10:30 phone stop
     Wed 18:00 phone online`,
  ],
  [
    'an hour on the laptop, after a subject that was begun by mistake there',
    'Maths 1:55:05, Physics 0:02',
    `Wed 09:00 phone start Maths
     Wed 09:59 phone offline
     Wed 10:00 phone stop
     Wed 10:01 phone start Physics
     Wed 10:03 phone stop
     Wed 10:05 laptop look
     Wed 11:00 laptop stop
     Wed 18:00 phone online`,
  ],
  [
    'a break skipped on the widget of a phone that doesn’t know that the cycle was stopped a block before',
    'All 1:22',
    `Wed 17:00 phone pomodoro
     Wed 17:37 laptop stop
     Wed 17:56 phone taps start
     Wed 22:00 phone look`,
  ],
  [
    'a new cycle begun there after the last one, which was stopped on the laptop before its end',
    'All 2:00',
    `Wed 09:00 phone pomodoro
     Wed 10:38 phone close
     Wed 10:39 laptop stop
     Wed 11:13 phone taps start
     Wed 11:54 phone taps pause
     Wed 11:55 phone look`,
  ],
  [
    'a break skipped half a minute before three hours on the laptop without signal',
    'All 3:25:30',
    `Wed 08:59 laptop offline
     Wed 09:00 phone pomodoro
     Wed 09:26 phone start
     Wed 09:26:30 laptop start
     Wed 12:26:30 laptop stop
     Wed 14:00 laptop online`,
  ],
  [
    'a countdown without signal, half a minute before three hours on the laptop',
    'All 3:00:30',
    `Wed 08:59 phone offline
     Wed 09:00 phone start 25
     Wed 09:00:30 laptop start
     Wed 12:00:30 laptop stop
     Wed 14:00 phone online`,
  ],
  [
    'an hour for another subject on a phone without signal, begun half a minute after the laptop’s run',
    'Maths 0:30, Physics 1:00',
    `Wed 08:59 phone offline
     Wed 09:00 laptop start Maths
     Wed 09:00:30 phone start Physics
     Wed 10:00:30 phone stop
     Wed 10:10 phone online
     Wed 10:30 laptop stop`,
  ],
  [
    'a pause in the app, and half an hour on its widget after that',
    'All 0:50',
    `Wed 09:00 phone start
     Wed 09:20 phone pause
     Wed 09:21 phone close
     Wed 09:30 phone taps resume
     Wed 10:00 phone taps stop
     Wed 10:30 phone look`,
  ],
  [
    'a pause in the app, another one on its widget, and a stop in the app',
    'All 0:50',
    `Wed 09:00 phone start
     Wed 09:20 phone pause
     Wed 09:21 phone close
     Wed 09:30 phone taps resume
     Wed 09:40 phone taps pause
     Wed 09:50 phone taps resume
     Wed 10:00 phone look
     Wed 10:10 phone stop`,
  ],
  [
    'a block resumed on the widget of a phone that shows it paused, after the tablet had gone on to the end of the cycle',
    'All 2:25',
    `Wed 09:00 phone pomodoro
     Wed 09:01 phone close
     Wed 09:10 phone taps pause
     Wed 09:20 tablet resume
     Wed 11:30 phone taps resume
     Wed 12:25 phone taps stop
     Wed 12:40 phone look`,
  ],
  [
    'a run over midnight on the widget of a phone that is signed out, with a pause before and after the app was opened',
    'All 1:00, Thu All 0:30',
    `Wed 22:00 phone leave
     Wed 22:29 phone close
     Wed 22:30 phone taps start
     Wed 22:50 phone taps pause
     Wed 23:15 phone look
     Wed 23:16 phone close
     Wed 23:20 phone taps resume
     Thu 00:30 phone taps stop
     Thu 08:00 phone look`,
  ],
  [
    'a run taken up on the widget without signal, after the laptop had begun another one, and forgotten there',
    'Maths 15:30, History 0:30',
    `Wed 08:00 phone start Maths
     Wed 08:01 phone close
     Wed 14:00 laptop start History at once
     Wed 14:30 laptop stop
     Wed 17:00 phone offline
     Wed 17:20 phone taps pause
     Wed 17:25 phone taps resume
     Fri 08:00 phone online
     Fri 08:00 phone look`,
  ],
  [
    'a false start that is deleted, and the run after it',
    'All 1:00',
    `Wed 09:00 phone start
     Wed 09:00:20 phone stop
     Wed 09:00:25 phone delete
     Wed 09:00:40 phone start
     Wed 10:00:40 phone stop`,
  ],
  [
    'a forgotten night deleted before the days begin later',
    'All 1:00',
    `Wed 23:00 phone start
     Thu 08:00 phone stop
     Thu 08:01 phone delete
     Thu 08:05 phone dayStart 04:00
     Thu 08:10 laptop look`,
  ],
  [
    'a deletion without signal, before the phone wakes and thinks that its countdown ran out',
    'nothing',
    `Wed 09:00 phone start 30
     Wed 09:10 tablet pause
     Wed 09:11 tablet offline
     Wed 09:20 tablet stop
     Wed 09:21 tablet delete
     Wed 10:00 phone look
     Wed 10:10 tablet online`,
  ],
  [
    'a run deleted on a laptop without signal, and a glance at the phone, which still showed it',
    'nothing',
    `Wed 09:00 phone start
     Wed 09:10 laptop look
     Wed 09:11 laptop offline
     Wed 10:00 laptop stop
     Wed 10:01 laptop delete
     Wed 10:10 phone look
     Wed 10:40 laptop online
     Wed 18:00 phone look`,
  ],
  [
    'a correction of a countdown, whose pause comes later',
    'All 0:50',
    `Wed 09:00 phone start 60
     Wed 09:05 phone offline
     Wed 09:30 phone pause
     Wed 09:40 laptop look
     Wed 10:05 laptop look
     Wed 10:06 laptop correct 50
     Wed 11:00 phone online`,
  ],
  [
    'a run that was stopped and corrected on the laptop, and resumed on the widget of a phone that counts on',
    'All 0:35',
    `Wed 09:00 phone start
     Wed 09:20 phone pause
     Wed 09:30 laptop stop
     Wed 09:31 laptop correct 5
     Wed 10:00 phone taps resume
     Wed 10:10 laptop pause
     Wed 10:20 phone resume
     Wed 10:40 laptop pause
     Thu 09:00 phone look`,
  ],
  [
    'a correction without signal, while the laptop had counted on in its bag',
    'All 0:20',
    `Wed 18:00 laptop start
     Wed 19:00 phone pause
     Wed 19:20 phone offline
     Thu 12:30 laptop look
     Thu 14:00 phone stop
     Thu 14:01 phone correct 20
     Thu 15:00 phone online`,
  ],
])('%s', async (_, expected, deeds) => {
  // A new student for each row, so no run, pause or deletion of one story can reach the next. The
  // rows rely on this: most begin on the same Wednesday morning, and a leftover session at 09:00
  // would overlap theirs.
  student = await createStudent();
  // To work out a total for a new row, count a cycle as four blocks of 25 minutes with breaks of 5
  // between them, and leave out the breaks. A cycle from 09:00 that is stopped at 09:40 gives 25 +
  // 10 minutes, since the second block begins at 09:30; with half an hour on the laptop that
  // evening this is `All 1:05`. A cycle left alone is complete at 10:55 with 1:40, and 39 minutes
  // from 11:01 on make it 2:19.
  await student.play(deeds);
  // Time that two devices ran side by side counts once. With runs from 17:10 on the phone and
  // 17:45 on the laptop, both forgotten, the first day gets 17:10 to midnight, 6:50, and the next
  // one 9:45, because the laptop's run ends by itself 16 hours after 17:45. Several stories stop
  // with a device still offline, such as the two that start within 20 seconds, and their time is
  // expected all the same. So read the sessions from `finish`, not straight after `play`.
  const { studied } = await student.finish();
  // Surprises are put into the same list as the total, so a single one fails the story even if the
  // total is right, and the diff shows both. The total is compared as text: the first day has no
  // name before it, later ones do, seconds appear only where there are some, and no study at all
  // is `nothing`. A block stopped at 09:24:58 must give `0:24:58`, but one stopped at 09:24:59
  // passes for whole and gives `0:25`.
  expect([studied, ...student.surprises]).toEqual([expected]);
});

// The times in these rows are UTC, not the clock on the student's wall; only the days in the
// expected text follow the zone. In the first story the run goes from 14:00 to 15:40, which is
// 23:00 to 00:40 in Tokyo, so an hour falls on Wednesday and 40 minutes on Thursday. In the last
// one 23:30 to 00:30 looks like a run over midnight, but is 08:30 to 09:30 on Thursday morning
// there.
test.each<[story: string, studied: string, home: string, abroad: string]>([
  [
    'a run begun signed out, and signed in after a journey',
    'All 1:00, Thu All 0:40',
    `Wed 12:00 phone leave
     Wed 14:00 phone start
     Wed 15:40 phone pause`,
    `Thu 08:00 phone return
     Thu 08:10 phone stop`,
  ],
  [
    'the second block of a cycle on the next day, which begins earlier there',
    'All 0:25, Thu All 0:25',
    `Wed 12:20 phone pomodoro
     Wed 12:46 phone pause`,
    `Wed 14:10 phone start
     Wed 14:36 phone stop`,
  ],
  [
    'an hour in the morning on the closed app’s widget',
    'Thu All 1:00',
    `Wed 23:20 phone close
     Wed 23:30 phone taps start
     Thu 00:30 phone taps stop`,
    'Thu 00:40 phone look',
  ],
])('%s', async (_, expected, home, abroad) => {
  student = await createStudent();
  // Has to come before the first deed at home. In UTC the run from 14:00 to 15:40 would lie wholly
  // on Wednesday, and the first story would no longer have a midnight in it.
  inZone('Asia/Tokyo');
  await student.play(home);
  // Sydney is ahead of Tokyo, so its next day begins earlier. The second block starts at 14:10
  // UTC, which is still 23:10 on Wednesday in Tokyo but already past midnight in Sydney, and this
  // is why its 25 minutes are expected under Thursday. The same student plays on, so the run or
  // cycle paused at home is the one that goes on abroad.
  inZone('Australia/Sydney');
  await student.play(abroad);
  // The sum is taken while the zone is still Sydney, although part of the study happened in Tokyo.
  // The first story thereby checks that a session keeps the day it had where it was studied: split
  // at Sydney's midnight, its hour before 15:00 UTC would not stay on Wednesday.
  const { studied } = await student.finish();
  expect([studied, ...student.surprises]).toEqual([expected]);
});

/**
 * The weight counts only in relation to the others in the same list, so a list needn't add up to
 * anything. With 4 for `resume` and 2 for `stop`, a paused run is resumed two times out of three.
 */
type Choice = readonly [weight: number, deed: string];

/**
 * What a student might do, given what the device shows. Because the type is a `Record` over
 * `Screen`, a new kind of screen doesn't compile until it has its deeds here. `NEW` marks where a
 * subject goes in, and stands only where a new run begins; a plain `start` in a break or before
 * the next block goes on with the cycle. The countdowns of 10 and 80 minutes are short enough to
 * run out during many of the gaps between deeds.
 */
const TAPS: Record<Screen, readonly Choice[]> = {
  over: [
    [3, 'start NEW'],
    [1, 'start NEW 10'],
    [1, 'start NEW 80'],
    [3, 'pomodoro NEW'],
    [1, 'look'],
  ],
  running: [
    [3, 'pause'],
    [3, 'stop'],
    [3, 'look'],
  ],
  paused: [
    [4, 'resume'],
    [2, 'stop'],
  ],
  break: [
    [1, 'start'],
    [1, 'stop'],
    [2, 'pause'],
    [2, 'look'],
  ],
  'break paused': [
    [3, 'resume'],
    [1, 'stop'],
    [1, 'start'],
  ],
  ready: [
    [2, 'start'],
    [1, 'stop'],
  ],
};

/**
 * These are drawn without regard to the screen, so they can come at any moment: a sign-out in
 * mid-run, or a correction when nothing was stopped just before. The weights add up to 24. Losing
 * the signal has 6 of them and getting it back 4, so that devices often act for a while without
 * knowing of each other.
 */
const OTHER_DEEDS: readonly Choice[] = [
  [6, 'offline'],
  [4, 'online'],
  [2, 'close'],
  [2, 'leave'],
  [2, 'return'],
  [2, 'unlucky'],
  [1, 'limit 4'],
  [1, 'limit 16'],
  [1, 'clock 10'],
  [1, 'clock -10'],
  [1, 'delete'],
  [1, 'correct 5'],
];

/**
 * Seeds 1 to 30 by default. The test's title names its seed, and the two variables bring back a
 * single one: `FROM=41 SEEDS=1` gives just seed 42. More seeds search further, and a higher `FROM`
 * leads to stories that weren't played before.
 */
const seeds = Array.from(
  { length: Number(process.env.SEEDS ?? 30) },
  (_, index) => index + 1 + Number(process.env.FROM ?? 0),
);

/** Each new run gets its own subject, so that `judge` can tell the runs apart. */
const SUBJECTS = [...'ABCDEFGHIJKLMNOP'];

test.each(seeds)('random use of three devices leads to plausible sessions (seed %i)', async (seed) => {
  // Chance in this test comes from this one source, never from `Math.random`, so that a seed can
  // be played again. Adding, removing or reordering a draw changes what follows it, and a seed
  // noted for an earlier failure then tells another story.
  const { between, happens, pick } = createChance(seed);
  // Under `04:00` an hour studied at 02:00 still belongs to the evening before. The same value
  // goes to the student here and to `judge` at the end; if the two differed, sessions in the small
  // hours would be judged by the wrong day.
  const dayStart = happens(0.3) ? '04:00' : '00:00';
  student = await createStudent({ dayStart, subjects: SUBJECTS });
  const { devices, log, deeds, live, tapWidget, finish, firstDay } = student;
  // Gives the name of a device, each with the same weight of 1, which is there only because `pick`
  // wants weighted choices. It is a function since a new device is drawn for each deed, and two
  // calls in a row may well give the same one.
  const someDevice = () => pick([...devices.keys()].map((name) => [1, name] as const))[1];
  // This is a probability, drawn once per seed, not a yes or no. About half of the seeds lean on
  // the widget with 0.6, the others rarely touch it with 0.1. A fixed value between them would
  // seldom give long chains of taps in which the app hears of nothing, nor long stretches without
  // any tap.
  const isWidgetUsed = happens(0.5) ? 0.6 : 0.1;
  let at = firstDay + 8 * HOUR_MS;
  for (const subject of SUBJECTS) {
    // The check comes before the next gap is added, so the last deed can still fall up to 36 hours
    // after the sixth day. The story also ends when the 16 subjects are used up, since each round
    // takes one, even if it begins no run.
    if (at > firstDay + 6 * DAY_MS) break;
    // Takes the deed from the last line of the log if it began a run with a subject. The capital
    // letter is what tells `start C` from the plain `start` that goes on with a cycle. A closing `
    // at once` is cut off, so a line that ends in `start C 10 at once` gives `start C 10`. If the
    // log is empty or its last line is something else, `start` is undefined and the round goes on
    // as usual.
    const start = log.at(-1)?.match(/((start|pomodoro) [A-Z].*?)( at once)?$/)?.[1];
    // Only a run begun just now is worth starting a second time elsewhere. Before the first deed
    // the 0 leaves the whole timestamp as the difference, so the first round is never fresh.
    const isFresh = at - (deeds.at(-1)?.at ?? 0) < MINUTE_MS;
    const isAllSignedIn = [...devices.values()].every(({ isSignedIn }) => isSignedIn);
    // The draw stands last, so it is made only when the other three conditions hold. Once inside,
    // half of the cases repeat the deed as it was, and the others swap just the subject: in the
    // round of `D`, `start C 10` becomes `start D 10`, with the countdown left alone.
    if (start && isFresh && isAllSignedIn && happens(0.3)) {
      // If another device doesn't show the run yet, the student starts the timer there too, with the same
      // subject or a new one.
      const again = happens(0.5) ? start : start.replace(/ [A-Z]/, ` ${subject}`);
      // The range covers both sides of a close call. In the stories above, two runs begun 20
      // seconds apart count as one, whose hour remains 1:00 and not 1:00:20, while a run for
      // another subject half a minute after the first stays a run of its own, so that 90 minutes
      // are split into 0:30 and 1:00.
      at += between(10, 40) * SECOND_MS;
      // The deed is settled only when the device's screen is known. If the run has already arrived
      // there, or the draw gave the very device that began it, the student just looks, because a
      // start would not be a second start of the same run.
      await live(at, someDevice(), ({ phase }) => (phase === 'over' ? again : 'look'));
      continue;
    }
    // Hours until the next deed, with the weight in front. Eight times out of eleven it is between
    // about 2 and 90 minutes, the scale of blocks, breaks and countdowns. The gaps of 2 to 10
    // hours can outlast the auto-stop when it is set to 4, and those of 12 to 36 hours even one of
    // 16, which gives forgotten runs and nights in between. None is zero, so time moves on in each
    // round.
    const [, least, most] = pick([
      [4, 0.03, 0.2],
      [4, 0.2, 1.5],
      [2, 2, 10],
      [1, 12, 36],
    ]);
    at += between(least * HOUR_MS, most * HOUR_MS);
    const device = someDevice();
    // Passed on as a function, not as a finished deed, because devices without signal show
    // different things at the same moment. The choice has to fit the screen of the one that is
    // used, which the loop doesn't know here.
    const choose: Choose = ({ phase, isComplete }) => {
      const deed = pick(TAPS[phase])[1];
      // A `start` after a complete cycle begins a new one, so it gets a subject like any other new
      // run; otherwise `judge` couldn't tell the two cycles apart. In the round of `D`, `start NEW
      // 80` becomes `start D 80`, and deeds without `NEW` stay as they are.
      return (deed === 'start' && isComplete ? 'start NEW' : deed).replace('NEW', subject);
    };
    // With 0.6 for the widget, 60 % of the deeds are taps there, 16 % come from `OTHER_DEEDS` and
    // 24 % are done in the app. With 0.1 it is 10, 36 and 54 %. `tapWidget` takes no device, so
    // the one drawn above plays no part in a tap.
    if (happens(isWidgetUsed)) await tapWidget(at, choose);
    else if (happens(0.4)) await live(at, device, pick(OTHER_DEEDS)[1]);
    else {
      await live(at, device, choose, happens(0.2));
      // Kills the app before slower work is finished.
      if (happens(0.1)) {
        // `at` itself is moved, not a copy, so the next round counts its gap from the moment of
        // the close and no later deed can come before it.
        at += between(0, 1) * SECOND_MS;
        await live(at, device, 'close');
      }
    }
  }
  const { rows } = await finish();
  // A random story has no total worked out beforehand, so `judge` measures the sessions against
  // the deeds that were recorded, and an empty list means that it has no objection. The tale is
  // the message that Vitest shows with a failure; without it there would be only a seed and the
  // objections, and no way to see what the student did.
  expect(judge(deeds, rows, dayStart), student.tale()).toEqual([]);
});
