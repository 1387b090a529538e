import '@expo/metro-runtime';
import { databaseUnderWay, waitNotice } from '@/platform/database.web';
import { getDatabase } from '@/store/database';

/**
 * Where the system sets the colours, switches, sliders and what is drawn without a text keep their own. What is
 * chosen, which is known by its text, stands out, and a filled button gets an edge.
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
 * The browser tells the time at which it began a frame. Where the page was busy meanwhile, that is before an animation
 * that it has just started, which would run backwards at first, and flash.
 */
const nextFrame = window.requestAnimationFrame;
window.requestAnimationFrame = (callback) => {
  const asked = performance.now();
  return nextFrame((time) => callback(Math.max(time, asked)));
};

/** The page says it in English; one that waits has time to fetch the app's language. */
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
  // The router would run these only once the database has answered.
  () => require('@/home/HomeScreen'),
];

/** Lets what waits go first, without the least delay of a timer. */
const nextTask = () =>
  new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = resolve;
    port2.postMessage(null);
  });

// SQLite's worker takes about as long to open the file as the app's modules take to run, so it goes first, and
// gets its next statement between two steps. A failure is met again, and shown, when the settings are read.
async function start(): Promise<void> {
  getDatabase().catch(() => {});
  await databaseUnderWay();
  for (const step of STEPS) {
    step();
    await nextTask();
  }
}

/** Google's sign-in ends in a window of its own: the one that opened it takes the answer, and closes it. */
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
