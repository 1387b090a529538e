import { lastBuild, noteAttempt, wasAttempted } from './builds.mjs';
import { serve } from './serve.mjs';
import { main, run, Trouble } from './setup.mjs';

/** Without these settings, a hosted app has links that lead nowhere, and no sign-in by e-mail. */
const FOR_MEMBERS = [
  'MARLEVO_CLERK_KEY',
  'MARLEVO_WEBSITE_URL',
  'MARLEVO_SUPPORT_EMAIL',
  'MARLEVO_APPLICATION_ID',
];

const address = process.env.MARLEVO_API_URL?.trim();

/**
 * Builds what is new in the source. If that fails, or an earlier attempt failed or is still running, the last
 * good build is served.
 */
async function prepare() {
  if (address && !(URL.canParse(address) && /^https?:/i.test(address))) {
    throw new Trouble(`MARLEVO_API_URL is "${address}", but has to look like https://study.example.org.`);
  }
  if (lastBuild()?.isNew || (lastBuild() && wasAttempted())) return;
  try {
    await run('node', ['scripts/build.mjs', 'start'], 'There is no earlier build that could be served.');
  } catch (error) {
    if (!lastBuild()) throw error;
    noteAttempt();
  }
}

await main(async () => {
  const build = lastBuild();
  const { port } = await serve(Number(process.env.PORT || 8081), build.parts);
  build.noteServed();
  if (!build.isNew)
    console.log('\nThis is an earlier build, since the present source has none: npm run build');
  console.log(`Marlevo is ready: ${address || `http://localhost:${port}`}\n(Ctrl+C ends it.)`);
  const missing = FOR_MEMBERS.filter((name) => !process.env[name]?.trim());
  if (address && missing.length > 0)
    console.log(`Members need what isn't set yet: ${missing.join(', ')} (see docs/releasing.md).`);
}, prepare);
