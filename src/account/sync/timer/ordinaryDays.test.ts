/*
 * Plays out whole days of a student who studies with several devices, some of them offline, closed
 * or signed out, and checks how much time is counted for which subject. A story is a script of
 * timed deeds and the totals it should lead to. The student is created with a server of its own,
 * plays the script on the test clock and then finishes, which yields the totals as text and the
 * session rows. Whatever a screen showed against the script is collected on the way as a surprise,
 * so a wrong display fails a story as well as a wrong total. The last test leaves the table and
 * checks one duration to the second over a slow connection.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createStudent } from '../../testing/testStudent';

/**
 * Shared so that the teardown can reach the server of the story just played. When adding a story,
 * count each instant once, for the run begun last. With Maths 09:00 to 12:00, History 10:00 to
 * 11:00 and Art 10:30 to 10:45, Art has 0:15, History 1:00 - 0:15 = 0:45 and Maths 3:00 - 1:00 =
 * 2:00. A run that is over when its device comes online only takes such a slice. One that still
 * goes takes the place of the earlier run, which then ends where the later one began.
 */
let student: Awaited<ReturnType<typeof createStudent>>;

// Every story starts from an empty account, so nothing of the server, the replaced globals or the
// clock may last into the next one.
afterEach(async () => {
  // Closed first and awaited, so that the server still shuts down under the clock and the globals
  // with which the story ran.
  await student.server.close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/**
 * Each story has what was studied, and what the student does on which device. The first day is a Wednesday.
 * Before tapping a button or reading the screen, the student has held the device for five seconds, unless the
 * line ends with "at once". "open" leaves the device open on the desk until "shut". "unlucky" loses the
 * response to the next command, "close" kills the app, "correct 20" shortens the latest session to 20
 * minutes, "call" renames a subject, "today" checks the day's total, and "taps" uses a widget or
 * notification.
 */
test.each<[story: string, studied: string, deeds: string]>([
  [
    'a glance at a phone without net, three hours after the laptop’s stop',
    'Maths 1:00',
    `09:00 phone start Maths
     09:01 phone offline
     10:00 laptop stop
     13:00 phone shows Maths 4:00
     13:10 phone online
     13:15 phone shows nothing`,
  ],
  [
    'twenty minutes of History in flight mode, beside the laptop’s Maths',
    'Maths 3:40, History 0:20',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     14:20 phone stop
     16:30 phone online
     16:31 phone shows Maths 3:11
     17:00 laptop shows Maths 3:40
     17:00 laptop stop`,
  ],
  [
    'a phone in flight mode times the whole day, and the laptop an hour at noon',
    'Maths 7:00, History 1:00',
    `08:00 phone offline
     09:00 phone start Maths
     12:00 laptop start History
     13:00 laptop stop
     17:00 phone stop
     17:10 phone online`,
  ],
  [
    'a run begun by mistake beside another one, and deleted',
    'Maths 4:00',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     17:00 laptop stop
     17:01 phone stop
     17:02 phone delete
     17:10 phone online`,
  ],
  [
    'a deleted session, whose stop arrives hours later',
    'nothing',
    `09:00 phone start Maths
     09:01 phone offline
     10:00 phone stop
     12:00 laptop stop
     12:01 laptop delete
     15:00 phone online`,
  ],
  [
    'a session deleted on the laptop, while the phone without signal still times it',
    'nothing',
    `09:00 phone start Maths
     09:01 phone offline
     10:00 laptop stop
     10:01 laptop delete
     10:30 phone stop
     15:00 phone online`,
  ],
  [
    'the phone in flight mode is back only after the laptop’s stop',
    'Maths 3:40, History 0:20',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     14:20 phone stop
     17:00 laptop shows Maths 4:00
     17:00 laptop stop
     18:00 phone online`,
  ],
  [
    'three devices at once, and each instant goes to the run begun last',
    'Maths 2:00, History 0:45, Art 0:15',
    `08:00 phone offline
     08:00 tablet offline
     09:00 laptop start Maths
     10:00 phone start History
     10:30 tablet start Art
     10:45 tablet stop
     11:00 phone stop
     12:00 laptop stop`,
  ],
  [
    'a run that goes on for an hour after the one beside it',
    'Maths 1:00, History 2:00',
    `08:00 phone offline
     09:00 laptop start Maths
     10:00 phone start History
     11:00 laptop stop
     12:00 phone stop`,
  ],
  [
    'a pause of the later run, in which the earlier one goes on',
    'Maths 2:30, History 0:30',
    `08:00 phone offline
     09:00 laptop start Maths
     10:00 phone start History
     10:20 phone pause
     10:50 phone resume
     11:00 phone stop
     12:00 laptop stop`,
  ],
  [
    'a countdown that runs out in the bag, beside the laptop’s stopwatch',
    'Maths 1:35, History 0:25',
    `08:00 phone offline
     09:00 laptop start Maths
     10:00 phone start History 25
     11:00 laptop stop
     11:30 phone shows nothing`,
  ],
  [
    'a countdown keeps its end, whatever it lost',
    'Maths 0:50, History 0:10',
    `08:00 phone offline
     09:00 laptop start Maths 60
     09:20 phone start History
     09:30 phone stop
     09:35 phone online
     09:36 phone look
     09:40 laptop shows Maths 0:20 left
     10:01 laptop shows nothing`,
  ],
  [
    'a stopwatch forgotten in flight mode, and an hour on the laptop',
    'Maths 2:00, History 1:00',
    `08:00 phone offline
     09:00 phone start Maths
     11:00 laptop start History
     12:00 laptop stop
     Thu 08:00 phone shows nothing`,
  ],
  [
    'a stopwatch reaches its limit after the student looked at it, and not at an hour in flight mode',
    'Maths 3:00, History 1:00',
    `08:00 phone limit 4
     08:01 phone offline
     09:00 laptop start Maths
     10:00 phone start History
     11:00 phone stop
     12:59 laptop shows Maths 3:59
     13:01 laptop shows nothing
     14:00 phone online
     14:01 phone look`,
  ],
  [
    'a stopwatch that is forgotten for good ends at its limit',
    'Maths 4:00',
    `08:00 phone limit 4
     09:00 phone start Maths
     Thu 08:00 phone shows nothing`,
  ],
  [
    'a stopwatch reaches its limit before the next run begins',
    'Maths 4:00, History 1:00',
    `08:00 phone limit 4
     08:01 phone offline
     08:10 phone start Maths
     13:00 laptop start History
     14:00 laptop stop
     15:00 phone shows nothing`,
  ],
  [
    'a run begun in flight mode takes the place of the laptop’s',
    'Maths 1:00, History 0:40',
    `08:00 phone offline
     09:00 laptop start Maths
     10:00 phone start History
     10:20 phone online
     10:21 phone look
     10:30 laptop shows History 0:30
     10:40 phone stop
     10:45 laptop shows nothing`,
  ],
  [
    'a run begun in flight mode, while the laptop’s goes on without net until its stop',
    'Maths 2:00, History 0:30',
    `08:00 phone offline
     09:00 laptop start Maths
     09:30 laptop offline
     10:00 phone start History
     10:20 phone online
     10:21 phone look
     10:30 phone stop
     11:30 laptop stop
     12:00 laptop online`,
  ],
  [
    'a run begun in flight mode takes the place of a pomodoro cycle',
    'Maths 0:10, History 0:50',
    `08:00 phone offline
     09:00 laptop pomodoro Maths
     09:10 phone start History
     09:20 phone online
     09:21 phone look
     09:50 laptop shows History 0:40
     10:00 laptop stop`,
  ],
  [
    'ten minutes in flight mode beside a pomodoro cycle',
    'Maths 0:40, History 0:10',
    `08:00 phone offline
     09:00 laptop pomodoro Maths
     09:10 phone start History
     09:20 phone stop
     09:57 laptop shows break
     09:58 laptop stop`,
  ],
  [
    'History in the break of a cycle on another device',
    'Maths 0:50, History 0:04',
    `08:00 phone offline
     09:00 laptop pomodoro Maths
     09:25 phone start History
     09:29 phone stop
     09:57 laptop stop`,
  ],
  [
    'a stop in flight mode, and an hour beside the laptop, which still showed the run',
    'Maths 1:30',
    `08:00 phone start Maths
     08:01 phone offline
     08:30 phone stop
     08:45 laptop open
     09:45 laptop stop
     12:00 phone online`,
  ],
  [
    'a pause in flight mode, and an hour beside the laptop, which still showed the run',
    'Maths 1:30',
    `08:00 phone start Maths
     08:01 phone offline
     08:30 phone pause
     08:45 laptop open
     09:45 laptop stop
     12:00 phone online
     12:05 phone shows nothing`,
  ],
  [
    'a stop in flight mode, an hour beside the laptop, and a mistaken run deleted on the tablet',
    'Maths 1:30',
    `08:00 phone start Maths
     08:01 phone offline
     08:01 tablet offline
     08:10 tablet start History
     08:15 tablet stop
     08:16 tablet delete
     08:30 phone stop
     08:45 laptop open
     09:45 laptop stop
     12:00 phone online`,
  ],
  [
    'a stop in flight mode, and a glance at the laptop, by which the student goes on',
    'Maths 1:45',
    `08:00 phone start Maths
     08:01 phone offline
     08:30 phone stop
     08:45 laptop open
     08:46 laptop shut
     09:45 phone online
     09:46 phone look
     10:00 phone shows Maths 1:45
     10:00 phone stop`,
  ],
  [
    'a stop without signal, a glance at the laptop three hours later, and one at the tablet',
    'Maths 1:00',
    `08:00 phone start Maths
     08:59 phone offline
     09:00 phone stop
     12:00 laptop shows Maths 4:00
     13:00 tablet shows Maths 5:00
     18:00 phone online
     18:01 phone shows nothing
     18:05 laptop shows nothing`,
  ],
  [
    'a stop without signal, and one in the evening on the laptop, which still ticks',
    'Maths 1:00',
    `08:00 phone start Maths
     08:59 phone offline
     09:00 phone stop
     12:00 laptop look
     18:00 laptop stop
     18:10 phone online`,
  ],
  [
    'a stop in flight mode before the night, and one in the morning on the laptop, since it still ticks',
    'Maths 1:00',
    `22:30 phone start Maths
     22:40 phone offline
     23:30 phone stop
     Thu 07:30 laptop stop
     08:00 phone online
     08:01 phone look`,
  ],
  [
    'a pause without signal, a glance at the laptop, and half an hour more once it has heard of the pause',
    'Maths 1:30',
    `08:00 phone start Maths
     08:59 phone offline
     09:00 phone pause
     12:00 laptop look
     13:00 phone online
     13:01 phone resume
     13:31 laptop shows Maths 1:30
     13:31 laptop pause
     18:00 laptop stop`,
  ],
  [
    'a pause without signal, and a stop in the evening on the laptop, which had shown the run at noon',
    'Maths 1:00',
    `08:00 phone start Maths
     08:59 phone offline
     09:00 phone pause
     12:00 laptop look
     13:00 phone online
     13:01 phone look
     18:00 laptop shows Maths 1:00 paused
     18:00 laptop stop`,
  ],
  [
    'a stop on the notification without signal, and a glance at the laptop, where the countdown runs out',
    'Maths 1:00',
    `08:00 phone start Maths 300
     08:59 phone offline
     09:00 phone taps stop
     12:00 laptop shows Maths 1:00 left
     14:00 laptop shows nothing
     18:00 phone online`,
  ],
  [
    'a break paused without signal, and a glance at the laptop in the next one',
    'Maths 0:25',
    `08:00 phone pomodoro Maths
     08:05 phone offline
     08:26 phone pause
     08:57 laptop shows break
     09:00 phone online
     09:01 phone look
     09:05 laptop shows break paused
     09:06 laptop stop`,
  ],
  [
    'a stop without signal, and an hour beside the laptop that afternoon',
    'Maths 2:00',
    `08:00 phone start Maths
     08:59 phone offline
     09:00 phone stop
     14:00 laptop open
     14:30 tablet look
     15:00 laptop stop
     18:00 phone online`,
  ],
  [
    'a block paused for five minutes without signal, and two glances at the laptop meanwhile',
    'Maths 0:25',
    `09:00 phone pomodoro Maths
     09:05 phone offline
     09:10 phone pause
     09:12 laptop shows Maths 0:13 left
     09:13 laptop shows Maths 0:12 left
     09:15 phone resume
     09:16 phone online
     09:17 phone look
     09:28 laptop shows Maths 0:02 left
     09:31 laptop shows break
     09:32 laptop stop`,
  ],
  [
    'a break paused without signal, a glance at the laptop’s next block, and that block begun on the phone',
    'Maths 0:35',
    `09:00 phone pomodoro Maths
     09:05 phone offline
     09:26 phone pause
     09:32 laptop shows Maths 0:23 left
     09:35 phone start
     09:37 phone online
     09:38 phone look
     09:40 laptop shows Maths 0:20 left
     09:45 phone stop`,
  ],
  [
    'a pause and then a stop without signal, and a glance at the laptop in between',
    'Maths 0:10',
    `09:00 phone start Maths
     09:05 phone offline
     09:10 phone pause
     09:12 laptop look
     09:15 phone stop
     10:00 phone online`,
  ],
  [
    'half an hour beside a phone without net, whose run is over, and its stop',
    'Maths 1:30',
    `09:00 phone start Maths
     09:01 phone offline
     10:00 laptop stop
     13:00 phone open
     13:30 phone stop
     14:00 phone online`,
  ],
  [
    'half an hour beside a phone without net, whose run is over, and no tap',
    'Maths 1:00',
    `09:00 phone start Maths
     09:01 phone offline
     10:00 laptop stop
     13:00 phone open
     13:30 phone online
     13:31 phone shows nothing`,
  ],
  [
    'a laptop left open without net, and stopped two hours after the phone',
    'Maths 1:00',
    `09:00 laptop start Maths
     09:01 laptop open
     09:30 laptop offline
     10:00 phone stop
     12:00 laptop stop
     12:10 laptop online`,
  ],
  [
    'a pause on the phone, a resume on the laptop and a stop on the tablet',
    'Maths 1:30',
    `09:00 phone start Maths
     09:30 phone pause
     09:45 laptop shows Maths 0:30 paused
     10:00 laptop resume
     11:00 tablet shows Maths 1:30
     11:00 tablet stop
     11:05 phone shows nothing`,
  ],
  [
    'a run resumed in flight mode, which had been resumed and stopped on the laptop',
    'Maths 2:00',
    `09:00 phone start Maths
     09:30 phone pause
     09:31 phone offline
     10:00 laptop resume
     11:00 laptop stop
     12:00 phone resume
     12:30 phone shows Maths 1:00
     12:30 phone stop
     13:00 phone online`,
  ],
  [
    'a pause that the laptop never heard of until all was over',
    'Maths 1:00',
    `09:00 phone start Maths
     09:01 phone offline
     09:30 phone pause
     10:00 phone resume
     10:30 phone stop
     11:00 phone online
     11:01 phone shows nothing
     11:05 laptop shows nothing`,
  ],
  [
    'the laptop’s run is stopped on a phone in flight mode',
    'Maths 1:00',
    `09:00 laptop start Maths
     09:10 phone shows Maths 0:10
     09:11 phone offline
     10:00 phone stop
     10:30 phone online
     10:31 phone look
     10:35 laptop shows nothing`,
  ],
  [
    'a deletion gives the run that still goes its time back',
    'Maths 4:00',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     14:20 phone stop
     15:00 phone online
     15:01 phone look
     15:30 laptop shows Maths 2:10
     15:40 phone delete History
     16:00 laptop shows Maths 3:00
     17:00 laptop stop`,
  ],
  [
    'a run forgotten for two hours beside another one, and shortened before the phone has net',
    'Maths 3:40, History 0:20',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     16:00 phone stop
     16:01 phone correct History 20
     16:10 phone online
     17:00 laptop stop`,
  ],
  [
    'a run forgotten for two hours beside another one, and shortened on the laptop afterwards',
    'Maths 3:40, History 0:20',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     16:00 phone stop
     17:00 laptop stop
     17:10 phone online
     17:11 phone look
     17:20 laptop correct History 20`,
  ],
  [
    'the earlier of two runs is deleted',
    'History 0:20',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     14:20 phone stop
     17:00 laptop stop
     17:10 phone online
     17:11 phone look
     17:20 laptop delete Maths`,
  ],
  [
    'the second of three runs is deleted',
    'Maths 2:45, Art 0:15',
    `08:00 phone offline
     08:00 tablet offline
     09:00 laptop start Maths
     10:00 phone start History
     10:30 tablet start Art
     10:45 tablet stop
     11:00 phone stop
     12:00 laptop stop
     12:10 phone online
     12:11 phone look
     12:20 tablet online
     12:21 tablet look
     12:30 tablet delete History`,
  ],
  [
    'the second of three runs is shortened',
    'Maths 2:25, History 0:20, Art 0:15',
    `08:00 phone offline
     08:00 tablet offline
     09:00 laptop start Maths
     10:00 phone start History
     10:30 tablet start Art
     10:45 tablet stop
     11:00 phone stop
     12:00 laptop stop
     12:10 phone online
     12:11 phone look
     12:20 tablet online
     12:21 tablet look
     12:30 tablet correct History 20`,
  ],
  [
    'a deletion in flight mode',
    'nothing',
    `09:00 laptop start Maths
     10:00 laptop stop
     10:05 phone look
     10:10 phone offline
     10:20 phone delete
     12:00 phone online`,
  ],
  [
    'a run that was paused and resumed is deleted whole',
    'nothing',
    `09:00 phone start Maths
     09:30 phone pause
     09:40 phone resume
     10:00 phone stop
     10:01 phone delete`,
  ],
  [
    'a deleted session, whose pause arrives hours later',
    'nothing',
    `09:00 phone start Maths
     09:01 phone offline
     09:30 phone pause
     10:00 laptop stop
     10:01 laptop delete
     12:00 phone online
     12:05 phone shows nothing`,
  ],
  [
    'a paused run gives way to one begun in flight mode',
    'Maths 0:30, History 0:40',
    `08:00 phone offline
     09:00 laptop start Maths
     09:30 laptop pause
     10:00 phone start History
     10:20 phone online
     10:21 phone look
     10:30 laptop shows History 0:30
     10:40 laptop stop
     10:45 phone shows nothing`,
  ],
  [
    'a run begun and paused in flight mode gives way to the one that goes',
    'Maths 1:40, History 0:20',
    `08:00 phone offline
     09:00 laptop start Maths
     10:00 phone start History
     10:20 phone pause
     10:30 phone online
     10:35 phone shows Maths 1:15
     11:00 phone stop
     11:05 laptop shows nothing`,
  ],
  [
    'a countdown whose place is taken ends there',
    'Maths 0:20, History 0:20',
    `08:00 phone offline
     09:00 laptop start Maths 60
     09:20 phone start History
     09:30 phone online
     09:31 phone look
     09:40 phone stop
     09:45 laptop shows nothing`,
  ],
  [
    'a countdown whose place is taken, on a laptop that sleeps past its end',
    'Maths 0:20, History 0:30',
    `13:00 laptop start Maths 120
     13:19 phone offline
     13:20 phone start History
     13:21 phone online
     13:22 phone look
     13:50 phone stop
     16:00 laptop shows nothing`,
  ],
  [
    'a run begun by mistake takes the laptop’s place, and is deleted',
    'Maths 1:30',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     14:29 phone open
     14:30 phone online
     14:35 phone stop
     14:36 phone delete History
     14:40 laptop shows nothing`,
  ],
  [
    'the phone’s app is killed in mid-run',
    'Maths 1:00',
    `09:00 phone start Maths
     09:01 phone close
     09:30 laptop shows Maths 0:30
     10:00 phone shows Maths 1:00
     10:00 phone stop`,
  ],
  [
    'the phone’s app is killed and has no net, when the laptop stops its run',
    'Maths 1:00',
    `09:00 phone start Maths
     09:01 phone offline
     09:02 phone close
     10:00 laptop stop
     13:00 phone shows Maths 4:00
     13:10 phone close
     Thu 08:00 phone online
     Thu 08:01 phone shows nothing`,
  ],
  [
    'a countdown runs out while its app is killed, beside a run on the laptop',
    'Maths 0:45, History 0:15',
    `08:00 phone offline
     09:00 phone start Maths 60
     09:01 phone close
     09:30 laptop start History
     09:45 laptop stop
     11:00 phone shows nothing`,
  ],
  [
    'the app is killed in mid-run, and opened in flight mode for a pause and the stop',
    'Maths 0:55',
    `09:00 phone start Maths
     09:01 phone offline
     09:02 phone close
     09:30 phone pause
     09:35 phone resume
     10:00 phone stop
     10:10 phone online
     10:20 phone today 0:55`,
  ],
  [
    'a stop in flight mode, and the app killed until the next day',
    'Maths 1:00',
    `09:00 phone start Maths
     09:01 phone offline
     10:00 phone stop
     10:01 phone close
     Thu 08:00 phone online
     Thu 08:01 phone shows nothing`,
  ],
  [
    'the app is killed in mid-cycle, which goes on for the laptop',
    'Maths 0:45',
    `09:00 phone pomodoro Maths
     09:01 phone close
     09:27 laptop shows break
     09:40 laptop shows Maths 0:15 left
     09:50 laptop stop
     09:55 phone shows nothing`,
  ],
  [
    'a stopwatch forgotten in flight mode, whose hour beside another run is deleted',
    'Maths 4:00',
    `08:00 phone limit 4
     08:01 phone offline
     09:00 phone start Maths
     11:00 laptop start History
     12:00 laptop stop
     14:00 phone online
     14:01 phone look
     14:10 laptop delete History`,
  ],
  [
    'a stopwatch forgotten on the laptop after an hour on the phone',
    'Maths 1:00, History 1:00',
    `08:00 laptop limit 4
     08:01 phone offline
     09:00 laptop start Maths
     10:00 phone start History
     11:00 phone stop
     11:05 phone online
     14:00 laptop shows nothing`,
  ],
  [
    'signed out in mid-run, and back an hour after the stop',
    'Maths 1:00',
    `09:00 phone start Maths
     09:30 phone leave
     09:40 laptop shows nothing
     10:00 phone stop
     11:00 phone return`,
  ],
  [
    'signed out on a phone that only shows the laptop’s run',
    'Maths 2:00',
    `09:00 laptop start Maths
     09:10 phone shows Maths 0:10
     09:20 phone leave
     10:00 laptop shows Maths 1:00
     11:00 laptop stop
     12:00 phone return`,
  ],
  [
    'signed out on a laptop that only shows the phone’s run, which was last resumed on the notification',
    'Maths 0:55',
    `09:00 phone start Maths
     09:10 phone taps pause
     09:15 phone taps resume
     09:20 laptop leave
     09:25 laptop shows nothing
     10:00 phone stop`,
  ],
  [
    'a run while signed out',
    'Maths 1:00, History 0:30',
    `08:00 phone leave
     09:00 phone start Maths
     10:00 phone stop
     10:30 laptop start History
     11:00 laptop stop
     12:00 phone return`,
  ],
  [
    'signed out in flight mode',
    'Maths 1:00',
    `09:00 phone start Maths
     09:01 phone offline
     09:30 phone leave
     10:00 phone stop
     10:30 phone online
     11:00 phone return`,
  ],
  [
    'signed out in flight mode, beside the laptop’s Maths',
    'Maths 3:40, History 0:20',
    `12:00 phone offline
     13:00 laptop start Maths
     14:00 phone start History
     14:20 phone pause
     14:30 phone leave
     15:30 phone open
     15:31 phone online
     17:00 laptop shows Maths 3:40
     17:00 laptop stop`,
  ],
  [
    'the answer to a start is lost',
    'Maths 1:00',
    `08:59 phone unlucky
     09:00 phone start Maths
     09:30 laptop shows Maths 0:30
     10:00 phone stop`,
  ],
  [
    'the answer to a stop is lost',
    'Maths 1:00, History 0:30',
    `09:00 phone start Maths
     09:59 phone unlucky
     10:00 phone stop
     10:05 laptop start History
     10:35 phone stop`,
  ],
  [
    'the answer to a pause is lost, and the phone has no net until the laptop’s stop',
    'Maths 1:00',
    `09:00 phone start Maths
     09:29 phone unlucky
     09:30 phone pause
     09:31 phone offline
     10:00 laptop resume
     10:30 laptop stop
     11:00 phone online
     11:05 phone shows nothing`,
  ],
  [
    'a subject renamed on the laptop while the phone times it',
    'Algebra 1:00',
    `09:00 phone start Maths
     09:30 laptop call Maths Algebra
     10:00 phone shows Algebra 1:00
     10:00 phone stop`,
  ],
  [
    'a subject renamed while the phone times it in flight mode',
    'Algebra 3:40, History 0:20',
    `08:00 phone offline
     09:00 phone start Maths
     10:00 laptop start History
     10:20 laptop stop
     10:30 laptop call Maths Algebra
     13:00 phone stop
     13:10 phone online`,
  ],
  [
    'a run over midnight, and an hour in flight mode beside it',
    'Maths 1:30, History 0:30, Thu History 0:30, Thu Maths 1:30',
    `12:00 phone offline
     22:00 laptop start Maths
     23:30 phone start History
     Thu 00:30 phone stop
     Thu 02:00 laptop stop
     Thu 08:00 phone online`,
  ],
  [
    'a run over midnight, and an hour in flight mode beside it, whose second day is deleted',
    'Maths 1:30, History 0:30, Thu Maths 2:00',
    `12:00 phone offline
     22:00 laptop start Maths
     23:30 phone start History
     Thu 00:30 phone stop
     Thu 02:00 laptop stop
     Thu 08:00 phone online
     Thu 08:01 phone look
     Thu 08:10 phone delete History`,
  ],
  [
    'a night whose day begins at four',
    'Maths 2:00, Thu Maths 1:00',
    `09:00 phone dayStart 04:00
     Thu 02:00 phone start Maths
     Thu 05:00 laptop stop`,
  ],
  [
    'a run paused over night',
    'Maths 0:30, Thu Maths 2:00',
    `20:00 phone start Maths
     20:30 phone pause
     Thu 08:00 laptop resume
     Thu 10:00 phone stop`,
  ],
  [
    'the laptop ends the break early',
    'Maths 0:45',
    `09:00 phone pomodoro Maths
     09:26 laptop start
     09:46 phone stop`,
  ],
  [
    'a cycle stopped in flight mode, whose break the laptop still showed',
    'Maths 0:35',
    `09:00 phone pomodoro Maths
     09:01 phone offline
     09:15 phone stop
     09:27 laptop open
     09:50 laptop stop
     12:00 phone online`,
  ],
  [
    'a stopwatch on the laptop beside the blocks of a cycle in flight mode',
    'Maths 0:30, History 0:40',
    `08:00 phone offline
     09:00 phone pomodoro Maths
     09:10 laptop start History
     09:50 laptop stop
     10:15 phone stop`,
  ],
  [
    'a block begun by hand beside the laptop’s stopwatch',
    'Maths 0:30, History 0:40',
    `08:00 phone offline
     09:00 phone pomodoro Maths
     09:10 laptop start History
     09:27 phone start
     09:47 phone stop
     10:10 laptop stop`,
  ],
  [
    'a run begun signed out goes on after the sign-in, whatever was begun beside it before',
    'Maths 3:00, History 0:30, Art 0:30',
    `08:00 phone leave
     08:00 tablet offline
     08:00 laptop offline
     09:00 phone start Maths
     10:00 tablet start History
     10:30 tablet stop
     12:00 phone return
     12:30 laptop start Art
     12:40 laptop online
     12:41 laptop look
     13:00 laptop stop
     14:00 tablet online`,
  ],
  [
    'a paused stopwatch is over once the limit is lower than what was studied',
    'Maths 5:00',
    `09:00 phone start Maths
     14:00 phone pause
     15:00 laptop limit 4
     15:10 phone shows nothing`,
  ],
  [
    'a stopwatch forgotten in flight mode is ended by a lower limit from another device',
    'Maths 1:00, History 0:30',
    `08:00 laptop offline
     09:00 laptop start Maths
     10:00 phone start History
     10:30 phone stop
     14:00 phone limit 4
     15:00 laptop online
     15:01 laptop shows nothing`,
  ],
  [
    'the second block of a cycle is deleted, which two devices in flight mode began 20 seconds apart',
    'Maths 0:25',
    `08:00 phone offline
     08:00 tablet offline
     09:00 phone pomodoro Maths
     09:00:20 tablet pomodoro Maths
     09:57 tablet stop
     09:58 tablet delete
     12:00 phone online
     12:01 tablet online`,
  ],
  [
    'the second day of a run is deleted, before another device tells that it began 20 seconds earlier',
    'Maths 1:00',
    `22:00 phone offline
     23:00 phone start Maths
     23:00:20 laptop start Maths
     Thu 01:00 laptop stop
     Thu 01:01 laptop delete
     Thu 02:00 phone online`,
  ],
  [
    'a run that two devices in flight mode began 20 seconds apart gives back what it took, once it is deleted',
    'Maths 2:00',
    `08:00 phone offline
     08:00 tablet offline
     09:00 laptop start Maths
     09:30 phone start History
     09:30:20 tablet start History
     10:00 tablet stop
     10:01 tablet delete
     11:00 laptop stop
     11:10 phone online
     11:20 tablet online`,
  ],
  [
    'a run that two devices began in flight mode is deleted on one, whose app is closed before it is online',
    'Maths 2:00',
    `08:00 phone offline
     08:00 tablet offline
     09:00 laptop start Maths
     09:30 phone start History
     09:30:20 tablet start History
     10:00 tablet stop
     10:01 tablet delete
     10:02 tablet close
     11:00 laptop stop
     11:10 phone online
     11:11 phone look
     11:20 tablet online`,
  ],
  [
    'begun once more after a mistaken tap, and deleted',
    'Maths 0:00:10',
    `09:00 phone start Maths
     09:00:10 phone stop
     09:00:20 phone start Maths
     10:00 phone stop
     10:01 phone delete`,
  ],
  [
    'begun once more after a mistaken tap, on two devices in flight mode, and deleted on one',
    'nothing',
    `08:50 phone offline
     08:50 laptop offline
     09:00 phone start Maths
     09:00:10 phone stop
     09:00:20 phone start Maths
     09:00:35 laptop start Maths
     10:00 laptop stop
     10:01 laptop delete
     10:10 phone online
     10:11 phone look
     10:20 laptop online`,
  ],
  [
    'paused, resumed and stopped on the notification in flight mode',
    'Maths 0:40',
    `09:00 phone start Maths
     09:10 phone offline
     09:20 phone taps pause
     09:40 phone taps resume
     10:00 phone taps stop
     10:10 phone online
     10:11 phone look`,
  ],
  [
    'paused on the notification in flight mode, and opened hours later',
    'Maths 0:20',
    `09:00 phone start Maths
     09:10 phone offline
     09:20 phone taps pause
     12:00 phone online
     12:10 phone shows Maths 0:20 paused`,
  ],
  [
    'paused twice on the notification of the closed app',
    'Maths 0:40',
    `09:00 phone start Maths
     09:10 phone close
     09:20 phone taps pause
     09:40 phone taps resume
     10:00 phone taps pause
     10:30 phone shows Maths 0:40 paused`,
  ],
  [
    'paused on the notification, after ten minutes beside the laptop, and replaced by the tablet’s run',
    'Maths 0:50, History 0:10, Art 1:00',
    `08:00 laptop offline
     08:00 tablet offline
     09:00 phone start Maths
     09:20 laptop start History
     09:30 laptop stop
     10:00 phone taps pause
     11:00 tablet start Art
     11:30 tablet online
     12:00 tablet stop
     12:10 laptop online`,
  ],
  [
    'a pause on the notification of a run that the laptop’s has replaced meanwhile',
    'All 0:41, History 1:00',
    `08:30 phone taps start
     09:00 laptop offline
     09:11 laptop start History
     09:12 laptop online
     09:13 laptop look
     09:30 phone taps pause
     09:40 phone look
     10:11 laptop stop`,
  ],
  [
    'a run of the closed app’s widget, beside the laptop’s Maths',
    'Maths 3:30, All 0:30',
    `08:00 phone offline
     08:01 phone close
     09:00 laptop start Maths
     10:00 phone taps start
     10:30 phone taps stop
     11:00 phone online
     11:30 phone look
     13:00 laptop stop`,
  ],
  [
    'a run of the closed app’s widget that is forgotten ends at the student’s limit',
    'All 4:00',
    `08:00 phone limit 4
     08:10 phone close
     09:00 phone taps start
     14:00 laptop shows nothing`,
  ],
  [
    'a cycle ended in its break on the notification of the closed app',
    'Maths 0:25',
    `09:00 phone pomodoro Maths
     09:10 phone close
     09:26 phone taps stop
     12:10 phone shows nothing
     12:11 laptop shows nothing`,
  ],
  [
    'a block paused on the phone, and the laptop opened when the cycle would long be over',
    'Maths 0:05',
    `09:00 laptop pomodoro Maths
     09:05 phone pause
     14:00 laptop shows Maths 0:20 left paused`,
  ],
  [
    'a later block paused and resumed on the notification of the closed app, and opened in the next break',
    'Maths 0:50',
    `09:00 phone pomodoro Maths
     09:01 phone close
     09:40 phone taps pause
     09:50 phone taps resume
     10:06 phone shows break
     10:07 phone stop`,
  ],
  [
    'resumed and stopped on the notification, and a glance at the laptop while the phone has yet to tell the rest',
    'Maths 2:00',
    `09:00 phone start Maths
     10:00 laptop pause
     10:01 phone look
     11:00 phone taps resume
     12:00 phone taps stop
     12:01 laptop shows nothing`,
  ],
  [
    'a pause on the notification of a run that is over, on a phone that is signed out in flight mode',
    'Maths 0:40, History 2:00',
    `09:00 phone start Maths
     09:10 phone close
     09:40 laptop stop
     10:00 laptop start History
     10:10 phone taps pause
     10:15 phone offline
     10:17 phone leave
     10:19 phone open
     10:20 phone online
     10:25 phone shut
     12:00 laptop shows History 2:00
     12:00 laptop stop`,
  ],
  [
    'a phone in flight mode that is opened only to sign out, and then given away',
    'Maths 1:00',
    `09:00 phone start Maths
     09:10 phone close
     09:50 phone offline
     10:00 phone leave
     10:01 phone open
     10:02 phone online
     10:03 phone lost
     12:00 laptop shows nothing`,
  ],
  [
    'paused and resumed on the notification of the closed app, and History on the laptop in between',
    'Maths 2:00, History 0:50',
    `09:00 phone start Maths
     09:01 phone close
     10:00 phone taps pause
     10:05 laptop stop
     10:06 laptop start History
     10:56 laptop stop
     11:00 phone taps resume
     12:00 phone taps stop
     12:09 phone unlucky
     12:10 phone shows nothing`,
  ],
  [
    'paused and resumed on the notification of the closed app, and resumed on the laptop in between',
    'Maths 1:30',
    `09:00 phone start Maths
     09:01 phone close
     09:20 phone taps pause
     09:30 laptop resume
     10:00 phone taps resume
     10:40 phone taps stop
     10:50 phone look`,
  ],
  [
    'two runs paused and resumed on the notification of the closed app, and History in the second pause',
    'Maths 1:45, History 0:50',
    `08:00 laptop offline
     09:00 phone start Maths
     09:01 phone close
     09:10 phone taps pause
     09:15 phone taps resume
     09:20 phone taps stop
     09:30 phone taps start
     10:00 phone taps pause
     10:05 laptop start History
     10:55 laptop stop
     11:00 phone taps resume
     12:00 phone taps stop
     12:10 phone look
     12:20 laptop online`,
  ],
  [
    'the tablet’s run, resumed on the phone and stopped on its notification',
    'Art 0:25, Maths 1:00',
    `07:00 phone pomodoro Art
     07:26 phone stop
     08:00 tablet start Maths
     08:30 tablet pause
     09:30 phone resume
     10:00 phone taps stop
     10:30 tablet shows nothing`,
  ],
  [
    'a block paused in flight mode, after which the phone showed another one that was shortened there',
    'Maths 0:22',
    `09:00 laptop pomodoro Maths
     09:16 laptop offline
     09:17 laptop pause
     13:00 phone correct Maths 5
     14:00 laptop online
     14:01 laptop look
     14:02 laptop stop`,
  ],
  [
    'a run that two devices in flight mode began 20 seconds apart, shortened before the phone went on',
    'Maths 0:40',
    `08:50 phone offline
     09:00 phone start Maths
     09:00:20 laptop start Maths
     10:00 laptop stop
     10:01 laptop correct Maths 30
     10:10 phone open
     10:20 phone stop
     10:30 phone online`,
  ],
  [
    'a block paused in flight mode, while the laptop went on until the next one',
    'Maths 0:48:05',
    `09:00 phone pomodoro Maths
     09:31 phone offline
     09:40 phone pause
     09:45 laptop look
     10:03 laptop stop
     10:30 phone online`,
  ],
  [
    'a break paused in flight mode, a glance at the laptop, and a stop on the tablet',
    'Maths 0:35',
    `09:00 phone pomodoro Maths
     09:25:30 phone offline
     09:26 phone pause
     09:27 laptop look
     09:40 tablet stop
     10:30 phone online`,
  ],
  [
    'a break paused in flight mode, while the laptop went on until the next one',
    'Maths 0:50',
    `09:00 phone pomodoro Maths
     09:25:30 phone offline
     09:26 phone pause
     09:27 laptop look
     09:57 laptop stop
     10:30 phone online`,
  ],
  [
    'a stop in flight mode, a glance at the laptop, and a stop on the tablet',
    'Maths 1:00',
    `09:00 phone start Maths
     09:30 phone offline
     10:00 phone stop
     12:00 laptop look
     13:00 tablet stop
     14:00 phone online`,
  ],
  [
    'a stop on the closed app’s widget, which still showed the run before',
    'Maths 1:00, History 0:59',
    `09:00 phone start Maths
     09:01 phone close
     10:00 laptop stop
     10:01 laptop start History
     10:30 phone taps stop
     11:00 laptop shows History 0:59
     11:00 laptop stop`,
  ],
  [
    'a countdown paused in flight mode, which the laptop still showed going',
    'Maths 0:17:40',
    `09:00 phone start 30 Maths
     09:05 phone offline
     09:10 phone pause
     09:15 laptop look
     09:20 phone online
     09:22 phone shows Maths 0:08 left
     09:22 laptop shows Maths 0:08 left`,
  ],
  [
    'a countdown that ran out in flight mode, after a run on the laptop had taken its place',
    'Maths 0:05, History 0:10',
    `08:58 laptop offline
     09:00 phone start 25 Maths
     09:01 phone offline
     09:05 laptop start History
     09:06 laptop online
     09:15 laptop stop
     09:40 phone online
     09:41 phone look`,
  ],
  [
    'a sign-out without signal from a run whose place another had taken',
    'Maths 0:05, History 0:10',
    `08:58 laptop offline
     09:00 phone start Maths
     09:01 phone offline
     09:05 laptop start History
     09:06 laptop online
     09:15 laptop stop
     09:40 phone leave
     09:45 phone online
     09:46 phone return`,
  ],
  [
    'two runs with pauses on the closed app’s widget, around midnight',
    'All 0:10, Thu All 0:20',
    `09:00 phone look
     09:01 phone close
     23:40 phone taps start
     23:50 phone taps pause
     Thu 00:05 phone taps resume
     00:10 phone taps stop
     00:20 phone taps start
     00:30 phone taps pause
     00:35 phone taps resume
     00:40 phone taps stop
     09:00 phone look`,
  ],
  [
    'a cycle stopped in flight mode and gone on with on the laptop, while the phone sleeps into a later block',
    'Maths 0:59',
    `09:00 phone pomodoro Maths
     09:05 phone offline
     09:10 phone stop
     09:11 laptop open
     09:12 phone online
     09:13 phone shows Maths 0:12 left
     10:10 laptop stop
     10:20 phone shows nothing`,
  ],
  [
    'a block paused and resumed on the notification in flight mode, and the cycle ended on the laptop meanwhile',
    'Maths 0:25',
    `09:00 phone pomodoro Maths
     09:01 laptop open
     09:05 phone offline
     09:06 phone close
     09:07 phone taps pause
     09:19 phone taps resume
     09:27 laptop stop
     11:20 phone online
     11:31 phone shows nothing`,
  ],
  [
    'a countdown paused and resumed on the notification in flight mode, and paused on the laptop until the evening',
    'Maths 0:20',
    `09:00 phone start Maths 30
     09:05 phone offline
     09:06 phone close
     09:07 phone taps pause
     09:15 phone taps resume
     09:20 laptop pause
     11:20 phone online
     18:00 phone shows Maths 0:10 left paused`,
  ],
  [
    'a countdown paused on the notification before and after its app was closed, and stopped on the laptop',
    'Maths 1:04',
    `09:00 phone start Maths 120
     09:06 phone taps pause
     09:11 phone taps resume
     09:36 phone close
     09:37 phone taps pause
     09:41 phone taps resume
     10:13 laptop stop
     11:31 phone shows nothing`,
  ],
  [
    'a pomodoro begun signed out before the tablet’s run, and a sign-in during its third block',
    'Maths 0:55:27, History 1:08:33',
    `12:00 phone leave
     12:14 phone pomodoro Maths
     12:21 tablet start History
     13:29:33 laptop pause
     13:29:50 phone return
     13:35 phone stop`,
  ],
  [
    'a cycle paused on the laptop, and the last session shortened on the phone as soon as it is awake',
    'Maths 0:30',
    `09:00 phone pomodoro Maths
     09:40 laptop pause
     11:00 phone open
     11:00:05 phone correct 20 at once
     11:00:10 phone today 0:30 at once`,
  ],
  [
    'a cycle stopped on the laptop, and the tablet opened in the second in which the block would have ended',
    'Maths 0:10',
    `09:00 phone pomodoro Maths
     09:05 tablet look
     09:10 laptop stop
     09:25:04 tablet look
     09:40 laptop shows nothing`,
  ],
  [
    'a forgotten cycle beside another subject, and the block deleted that nobody had studied',
    'Maths 0:50, History 1:00',
    `08:59 phone offline
     09:00 laptop pomodoro Maths
     09:57 phone start History
     10:57 phone stop
     11:10 laptop delete
     12:00 phone online`,
  ],
  [
    'a forgotten cycle beside another subject, and the block shortened that nobody had studied',
    'Maths 0:55, History 1:00',
    `08:59 phone offline
     09:00 laptop pomodoro Maths
     09:57 phone start History
     10:57 phone stop
     11:10 laptop correct 5
     12:00 phone online`,
  ],
  [
    'a glance at the laptop, after the next subject was begun, paused and resumed on a phone without signal',
    'Maths 1:00, History 0:58',
    `09:00 phone start Maths
     09:30 phone offline
     10:00 phone stop
     10:01 phone start History
     10:05 phone pause
     10:07 phone resume
     10:15 laptop look
     11:01 phone stop
     12:00 phone online`,
  ],
])('%s', async (_, expected, deeds) => {
  // These subjects exist before the first deed. Other names in the totals come from the script:
  // Algebra from a rename, All from a widget start. Cycles have blocks of 25 minutes and breaks of
  // 5, so one begun at 09:00 studies until 09:25 and again from 09:30 to 09:55. Stopped at 09:58,
  // it has 0:50, and ten minutes of History from 09:10 bring it down to 0:40. History from 09:25
  // to 09:29 costs it nothing, because that falls into the break.
  student = await createStudent({ subjects: ['Maths', 'History', 'Art'] });
  // After a stop or pause that a device has not heard of, time there counts only where the student
  // is thought to be with it. A stop at 09:00 offline, then the laptop open from 14:00 to 15:00,
  // adds an hour, but a look at 12:00 and a stop at 18:00 add nothing. The five seconds of holding
  // a device matter too: in the story with 0:48:05, a block paused at 09:40 goes on from 09:44:55,
  // not from the look at 09:45, so 25:00 + 10:00 + 10:05 + 3:00 are counted.
  await student.play(deeds);
  // The totals are one text, with the second day marked by "Thu" and the first unmarked. Maths
  // from 22:00 to 02:00 with History from 23:30 to 00:30 gives 1:30 and 0:30 before midnight, and
  // Thu 0:30 and 1:30 after it. A day that begins at four moves the cut, so 02:00 to 05:00 splits
  // into 2:00 and 1:00. Deleting or shortening a session gives its time back to the run beneath
  // it: Maths from 13:00 shows 2:10 at 15:30 beside 0:20 of History, and 3:00 at 16:00 once that
  // is deleted.
  const { studied } = await student.finish();
  // Totals and surprises are compared in one list, so a failure shows both at once, and a single
  // surprise makes the list too long to match. The limit of a stopwatch and the end of a countdown
  // go by the clock: Maths 60 from 09:00 still ends at 10:00 after ten minutes lost to History,
  // with 0:50. A stopwatch forgotten until its limit counts only up to where another run began
  // beside it, so Maths from 09:00 has 2:00 if History began at 11:00 and nobody looked at Maths
  // again. If that History is deleted, Maths gets its full limit.
  expect([studied, ...student.surprises]).toEqual([expected]);
});

// Looks at the stored seconds of a single session, where a delay on the net could otherwise
// lengthen or shorten the hour slightly.
test('an hour counts as an hour, even if its end is sent over a slow connection', async () => {
  student = await createStudent({ subjects: ['Maths'] });
  // The start is played on its own, so that it still travels over the normal connection. The
  // student and the clock carry on in the second call to play.
  await student.play('09:00 phone start Maths');
  // The settings are changed on the net object that the phone already uses, so they hold from its
  // next request on. A trip is now slow enough to shift a duration by a second if it were measured
  // by the arrival of the stop instead of its tap.
  Object.assign(student.devices.get('phone')!.net, { tripMs: 600, wayBack: 0.9 });
  await student.play('10:00 phone stop');
  // The rows are used here instead of the text, since they hold the duration as a number of
  // seconds.
  const { rows } = await student.finish();
  // Exactly one row with exactly 60 * 60 seconds. Both 3599 and 3601 fail, and so does an hour
  // that is split into two sessions.
  expect(rows.map(({ duration }) => duration)).toEqual([3600]);
});
