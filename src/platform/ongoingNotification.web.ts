import type { OngoingNotification, OngoingNotifications } from './ongoingNotification';
import { storage } from './storage';

const KEY = 'ongoing_notifications';

// Browsers have no notifications that stay, so this only stores what would be shown.
function update(change: (shown: Record<string, OngoingNotification>) => void): void {
  const shown = JSON.parse(storage.getSync(KEY) ?? '{}');
  change(shown);
  storage.setSync(KEY, JSON.stringify(shown));
}

export const ongoingNotifications: OngoingNotifications = {
  show: async (notification) =>
    update((shown) => {
      shown[notification.id] = notification;
    }),
  cancel: async (id) =>
    update((shown) => {
      delete shown[id];
    }),
  async deleteChannel() {},
};
