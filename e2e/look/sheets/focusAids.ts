/*
 * Shows the pages of the focus aids in two states of the simulated device. In the first the
 * blocker's service is enabled, with two apps and 12 attempts. In the second the service isn't
 * mentioned and the launcher refuses.
 */
import type { Sheet } from '../sheet';

const apps = ['example.clips', 'example.chatter'];

export const sheets: Sheet[] = [
  {
    device: { simulatedModule: { blocker: { enabled: true, serviceEnabled: true, apps, attempts: 12 } } },
    settings: { focus_alarm_enabled: true, focus_sound_id: 'rain' },
    views: [
      { path: '/focus-alarm' },
      { path: '/app-blocker' },
      { path: '/widgets' },
      { path: '/', press: ['home.cta.start'] },
      { path: '/', press: ['focus.soundButton.changeA11y'] },
    ],
  },
  {
    device: { simulatedModule: { blocker: { enabled: true }, launcher: 'refuses' } },
    views: [
      { path: '/app-blocker' },
      { path: '/app-blocker', act: ({ page }) => page.getByRole('switch').click() },
      { path: '/widgets', press: ['settings.widgets.manualButton'] },
    ],
  },
];
