import type { AppSettings } from '@/store/settings';
import { useStudyTimer } from './useStudyTimer';

/** One of the user's settings; it is changed with `useSave`. */
export const useSetting = <Name extends keyof AppSettings>(name: Name): AppSettings[Name] =>
  useStudyTimer((state) => state.settings[name]);
