import type { AppBlockerState, WidgetAction, WidgetModule } from '@/modules/marlevo-widget/types';

/** The state in which the app finds the simulated phone. With `{}`, nothing is set up yet. */
export interface Simulation {
  blocker?: Partial<AppBlockerState>;
  /** The number of placed widgets by provider id. */
  widgets?: Record<string, number>;
  /** How the launcher reacts to a request for a widget. By default it places one. */
  launcher?: 'places' | 'ignores' | 'refuses';
}

/**
 * Adds to the module's stand-in what only Kotlin can do. Runs in the page, so it can't use anything from
 * outside this function.
 */
export function simulateModule({ blocker, widgets, launcher = 'places' }: Simulation): void {
  const KEY = 'simulated_module';
  const APPS = ['Browser', 'Chatter', 'Clips', 'Games', 'Mail', 'Music', 'News', 'Photos', 'Shop'];
  const read = () => ({ apps: [], ...blocker, widgets, ...JSON.parse(localStorage.getItem(KEY) ?? '{}') });
  const write = (changes: object) => localStorage.setItem(KEY, JSON.stringify({ ...read(), ...changes }));
  const count = (id: string): number => read().widgets?.[id] ?? 0;

  /** Acts as if the user had granted the permission in the system's settings and come back. */
  function grant(permission: keyof AppBlockerState): void {
    write({ [permission]: true });
    setTimeout(() => document.dispatchEvent(new Event('visibilitychange')), 100);
  }

  function picture(width: number, height: number, text: string): string {
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const pen = canvas.getContext('2d')!;
    pen.fillStyle = `hsl(${(text.charCodeAt(0) * 47 + text.charCodeAt(1) * 13) % 360} 55% 45%)`;
    pen.roundRect(0, 0, width, height, 20);
    pen.fill();
    Object.assign(pen, { fillStyle: 'white', font: '32px sans-serif', textAlign: 'center' });
    pen.fillText(text, width / 2, height / 2 + 11);
    return canvas.toDataURL();
  }

  const extras = (emit: (event: 'onWidgetAction', action: WidgetAction) => void): Partial<WidgetModule> => ({
    getWidgetCount: count,
    requestPinWidget(id) {
      if (launcher === 'places') {
        setTimeout(() => {
          write({ widgets: { ...read().widgets, [id]: count(id) + 1 } });
          emit('onWidgetAction', { action: 'pinned', subject: id });
        }, 500);
      }
      return launcher !== 'refuses';
    },
    renderWidgetPreview: async (id) => ({
      uri: picture(280, 130, id.replace('WidgetProvider', '')),
      width: 280,
      height: 130,
      sample: id.startsWith('Daily'),
    }),
    pickAlarmSound: async () => ({ uri: 'content://media/internal/audio/media/7', title: 'Early bird' }),
    getAppBlockerState: () => ({ ...read(), apps: JSON.stringify(read().apps) }),
    setAppBlocker: (enabled, apps) => write({ enabled, apps: JSON.parse(apps) }),
    getLaunchableApps: async () =>
      JSON.stringify(
        APPS.map((label) => ({
          package: `example.${label.toLowerCase()}`,
          label,
          icon: label === 'Mail' ? '' : picture(72, 72, label.slice(0, 2)).split(',')[1],
        })),
      ),
    openAccessibilitySettings: () => grant('serviceEnabled'),
    setSilenceNotifications: (silenceNotifications) => write({ silenceNotifications }),
    openNotificationAccessSettings: () => grant('notificationAccessEnabled'),
  });
  Object.assign(window, { marlevoWidgetExtras: extras });
}
