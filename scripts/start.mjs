import { existsSync } from 'node:fs';
import { serve } from './serve.mjs';
import { ensureBuild, main, root, Trouble } from './setup.mjs';

/** Without these, a hosted app has links that lead nowhere, and nobody signs in by mail. */
const FOR_MEMBERS = [
  'MARLEVO_CLERK_KEY',
  'MARLEVO_WEBSITE_URL',
  'MARLEVO_SUPPORT_EMAIL',
  'MARLEVO_APPLICATION_ID',
];

await main(async () => {
  const address = process.env.MARLEVO_API_URL?.trim();
  if (address && !/^https?:$/.test(URL.parse(address)?.protocol)) {
    throw new Trouble(`MARLEVO_API_URL is "${address}", but has to look like https://study.example.org.`);
  }
  await ensureBuild();
  if (!existsSync(`${root}dist/index.html.br`)) await import('./compress.mjs');
  const { port } = await serve(Number(process.env.PORT || 8081), { webFolder: `${root}dist` });
  console.log(`Marlevo is ready: ${address || `http://localhost:${port}`}\n(Ctrl+C ends it.)`);
  const missing = FOR_MEMBERS.filter((name) => !process.env[name]?.trim());
  if (address && missing.length > 0)
    console.log(`Members need what isn't set yet: ${missing.join(', ')} (see docs/releasing.md).`);
});
