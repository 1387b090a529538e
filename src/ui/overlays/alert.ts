import { t } from '@/core/i18n';
import { createSignal } from '@/core/signal';
import type { DialogButton } from './AppDialog';

export interface Alert {
  title: string;
  message?: string;
  /** Every button closes the alert. By default there is one that says OK. */
  buttons?: readonly DialogButton[];
  /** Shows the alert over every page, not only over the one where it opened. */
  everywhere?: boolean;
}

interface ShownAlert extends Alert {
  readonly id: number;
}

const changed = createSignal();
let alerts: readonly ShownAlert[] = [];
let lastId = 0;

/** Shows a message over the page in front. Can be called from any code. */
export function showAlert(alert: Alert): void {
  lastId += 1;
  alerts = [...alerts, { ...alert, id: lastId }];
  changed.emit();
}

/** The text for a change that could not be stored. */
export const SAVE_FAILED = 'chat.errors.generic';

export const showSaveFailed = () => showAlert({ title: t(SAVE_FAILED) });

/** Shows an alert if a change wasn't stored, and resolves to whether it was. */
export async function reported(saving: Promise<boolean>): Promise<boolean> {
  const saved = await saving;
  if (!saved) showSaveFailed();
  return saved;
}

export function closeAlert(id: number): void {
  alerts = alerts.filter((alert) => alert.id !== id);
  changed.emit();
}

export const subscribeToAlerts = changed.subscribe;
export const currentAlerts = () => alerts;
export const currentAlert = (): ShownAlert | undefined => alerts[0];
