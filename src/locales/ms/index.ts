/*
 * Gathers the Malay text modules of this folder into one object, so a caller needs a single import
 * for the language. The modules hold plain data and don't depend on one another here, so the
 * import order carries no meaning. A new text area takes two edits, an import and an entry in the
 * object below; with the import alone its texts stay out of the catalogue.
 */
import { achievements } from './achievements';
import { chat } from './chat';
import { common } from './common';
import { focus } from './focus';
import { home } from './home';
import { misc } from './misc';
import { notifications } from './notifications';
import { onboarding } from './onboarding';
import { regional } from './regional';
import { sessions } from './sessions';
import { settings } from './settings';
import { social } from './social';
import { stats } from './stats';
import { subjects } from './subjects';
import { tabs } from './tabs';
import { time } from './time';
import { timer } from './timer';
import { wrapped } from './wrapped';

/**
 * Shorthand properties make the import name the first part of a text's path:
 * catalogue.focus.sounds.rain.name gives "Hujan". Renaming an export therefore changes the path of
 * the texts beneath it. The const assertion keeps the properties read-only at compile time but
 * does not freeze the object at run time.
 */
export const catalogue = {
  common,
  regional,
  tabs,
  home,
  timer,
  focus,
  stats,
  wrapped,
  sessions,
  time,
  achievements,
  settings,
  onboarding,
  notifications,
  misc,
  subjects,
  social,
  chat,
} as const;
