import type { AppSettings } from '@/store/settingsFields';
import type { App, Device } from '../support/browser';

/** One picture. */
export interface View {
  /** Without one, the view goes on from the one before. */
  path?: string;
  /** The buttons that lead from the page to the view: a text's key, or a name that no language changes. */
  press?: string[];
  /** Whatever else leads there, after the buttons. */
  act?: (app: App) => Promise<void>;
  caption?: string;
}

/** Views that are taken one after another on one device. */
export interface Sheet {
  views: View[];
  device?: Device;
  settings?: Partial<AppSettings>;
  /** How long each view gets to come to rest, where that is quicker than usual. */
  settleMs?: number;
  /** Before the first view. */
  prepare?: (app: App) => Promise<void>;
}
