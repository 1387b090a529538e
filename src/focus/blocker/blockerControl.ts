import { createStore } from 'zustand/vanilla';
import { AnalyticsEvents, type track } from '@/core/analytics';
import type { AppBlockerState, WidgetBridge } from '@/modules/marlevo-widget';

export type DisclosureKind = 'accessibility' | 'notifications';

interface BlockerView {
  readonly blocker: AppBlockerState;
  readonly disclosing: boolean;
  /** The permission that the dialog explains. Kept after closing, because the dialog is still fading out. */
  readonly disclosure: DisclosureKind;
}

/** Changes the app blocker for its screen, and leads the user to the two system permissions that it needs. */
export function createBlockerControl(bridge: WidgetBridge, report: typeof track) {
  const view = createStore<BlockerView>(() => ({
    blocker: bridge.getAppBlockerState(),
    disclosing: false,
    disclosure: 'accessibility',
  }));
  // The permissions for which the user was sent to the system's settings and that weren't granted yet.
  const awaited = new Set<DisclosureKind>();

  const blocker = () => view.getState().blocker;
  const change = (changes: Partial<AppBlockerState>) =>
    view.setState({ blocker: { ...blocker(), ...changes } });
  const disclose = (disclosure: DisclosureKind) => view.setState({ disclosing: true, disclosure });

  function enable(enabled: boolean): void {
    bridge.setAppBlocker(enabled, blocker().apps);
    change({ enabled });
  }

  const reportEnabled = (via: string) =>
    report(AnalyticsEvents.appBlockerEnabled, { via, app_count: blocker().apps.length });

  function hold(enabled: boolean, via: string): void {
    bridge.setSilenceNotifications(enabled);
    change({ silenceNotifications: enabled });
    report(AnalyticsEvents.appBlockerHoldNotifications, { enabled, via });
  }

  function answer(outcome: 'continue' | 'dismiss'): DisclosureKind {
    const kind = view.getState().disclosure;
    view.setState({ disclosing: false });
    report(AnalyticsEvents.appBlockerDisclosure, { outcome, kind });
    return kind;
  }

  return {
    view,
    disclose,

    toggleApp(name: string): void {
      const { enabled, apps: before } = blocker();
      const apps = before.includes(name) ? before.filter((other) => other !== name) : [...before, name];
      bridge.setAppBlocker(enabled, apps);
      change({ apps });
      report(AnalyticsEvents.appBlockerAppsChanged, { count: apps.length });
    },

    setEnabled(enabled: boolean): void {
      const { serviceEnabled } = blocker();
      if (enabled && !serviceEnabled) {
        disclose('accessibility');
        return;
      }
      enable(enabled);
      report(AnalyticsEvents.appBlockerToggled, { enabled, service_enabled: serviceEnabled });
      if (enabled) reportEnabled('switch');
    },

    setHolding(on: boolean): void {
      if (on && !blocker().notificationAccessEnabled) disclose('notifications');
      else hold(on, 'switch');
    },

    dismissDisclosure: () => void answer('dismiss'),

    continueToSettings(): void {
      const kind = answer('continue');
      awaited.add(kind);
      if (kind === 'notifications') bridge.openNotificationAccessSettings();
      else bridge.openAccessibilitySettings();
    },

    /** Call this when the app returns to the foreground. Completes what waited for a new permission. */
    returned(): void {
      change(bridge.getAppBlockerState());
      if (blocker().serviceEnabled && awaited.delete('accessibility')) {
        report(AnalyticsEvents.appBlockerServiceEnabled);
        if (!blocker().enabled) {
          enable(true);
          reportEnabled('permission_granted');
        }
      }
      const isGranted = blocker().notificationAccessEnabled && awaited.delete('notifications');
      if (isGranted && !blocker().silenceNotifications) hold(true, 'permission_granted');
    },
  };
}
