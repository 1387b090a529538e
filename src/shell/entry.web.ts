import '@expo/metro-runtime';
import { databaseUnderWay, waitNotice } from '@/platform/database.web';
import { getDatabase } from '@/store/database';

/**
 * For systems that set their own colours. Switches, sliders and drawings without text keep theirs. Selected
 * elements with text are highlighted, and filled buttons get an outline. Texts are found by their `dir`.
 */
const FORCED_COLORS = `@media (forced-colors: active) {
  [role=switch]:not(:has([dir])) *, [role=slider] div, [role=button]:not(:has([dir], svg)), div:empty {
    forced-color-adjust: none;
  }
  [role=button][style*="background-color: rgb("]:not(:focus-visible, [aria-pressed]) { outline: 1px solid; }
  :is([aria-pressed=true], [aria-selected=true], [aria-checked=true]:has([dir])):not(:has([role=switch])) {
    &, & * { forced-color-adjust: none; color: HighlightText !important; background: none !important; }
    & { background: Highlight !important; }
  }
}`;
document.head.append(Object.assign(document.createElement('style'), { textContent: FORCED_COLORS }));

/**
 * Browsers pass the time at which a frame began. If the page was busy, this may be before an animation was
 * started, which would then first run backwards, and flash. So a callback never gets a time before its
 * request.
 */
const nextFrame = window.requestAnimationFrame;
window.requestAnimationFrame = (callback) => {
  const asked = performance.now();
  return nextFrame((time) => callback(Math.max(time, asked)));
};

/**
 * Translates the notice that another tab is open. The page has it in English, and while it waits, there is
 * time to load the app's language.
 */
async function translateNotice(notice: HTMLElement): Promise<void> {
  const { i18nLanguage, t }: typeof import('@/core/i18n') = require('@/core/i18n');
  const { isRtlLanguage }: typeof import('@/core/languages') = require('@/core/languages');
  const { loadCatalogue }: typeof import('@/locales') = require('@/locales');
  const language = i18nLanguage();
  if (!(await loadCatalogue(language))) return;
  Object.assign(notice, { lang: language, dir: isRtlLanguage(language) ? 'rtl' : 'ltr' });
  notice.firstElementChild!.textContent = t('misc.otherTab.title');
  notice.lastElementChild!.textContent = t('misc.otherTab.advice');
}
void waitNotice.then(translateNotice);

const STEPS = [
  () => require('react-native'),
  () => require('react-native-reanimated'),
  () => require('expo-router'),
  () => require('@/core/i18n').i18nLanguage(),
  () => require('@/ui'),
  () => require('./RootLayout'),
  () => require('expo-router/entry'),
  // The router would load this only after the database has responded.
  () => require('@/home/HomeScreen'),
];

/** Lets waiting tasks run first, without the minimum delay of a timer. */
const nextTask = () =>
  new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = resolve;
    port2.postMessage(null);
  });

// SQLite's worker needs about as long to open the file as the app's modules need to run, so it starts first,
// and gets its next statement between two steps. An error occurs again, and is shown, when the settings are
// read.
async function start(): Promise<void> {
  getDatabase().catch(() => {});
  await databaseUnderWay();
  for (const step of STEPS) {
    step();
    await nextTask();
  }
}

/**
 * Google's sign-in ends in a separate window. It passes the result to the window that opened it, which then
 * closes it. Resolves to whether this is such a window.
 */
async function handAnswerBack(): Promise<boolean> {
  if (location.pathname !== '/oauth-native-callback') return false;
  const { maybeCompleteAuthSession } = await import('expo-web-browser');
  return maybeCompleteAuthSession().type === 'success';
}

document.body.dataset.appRuns = '';
handAnswerBack()
  .then((isDone) => (isDone ? undefined : start()))
  .catch((error) => {
    document.getElementById('not-loaded')?.removeAttribute('hidden');
    throw error;
  });
