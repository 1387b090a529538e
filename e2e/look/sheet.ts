import type { AppSettings } from '@/store/settingsFields';
import type { App, Device } from '../support/browser';

/** One picture. */
export interface View {
  /** Without a path, the view continues where the previous one ended. */
  path?: string;
  /** The buttons that lead from the page to the view: a text's key, or a name that no language changes. */
  press?: string[];
  /** Further steps to the view, after the buttons. */
  act?: (app: App) => Promise<void>;
  caption?: string;
}

/** Views that are taken one after another on one device. */
export interface Sheet {
  views: View[];
  device?: Device;
  settings?: Partial<AppSettings>;
  /** How long to wait before each picture, if the page comes to rest sooner than usual. */
  settleMs?: number;
  /** Called before the first view. */
  prepare?: (app: App) => Promise<void>;
}
