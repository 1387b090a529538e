import { existsSync } from 'node:fs';
import { serve } from './serve.mjs';
import { ensureBuild, main, root, Trouble } from './setup.mjs';

await main(async () => {
  const address = process.env.MARLEVO_API_URL;
  if (address && !/^https?:$/.test(URL.parse(address)?.protocol)) {
    throw new Trouble(`MARLEVO_API_URL is "${address}", but has to look like https://study.example.org.`);
  }
  await ensureBuild();
  if (!existsSync(`${root}dist/index.html.br`)) await import('./compress.mjs');
  const { port } = await serve(Number(process.env.PORT || 8081), { webFolder: `${root}dist` });
  console.log(`Marlevo is ready: ${address || `http://localhost:${port}`}\n(Ctrl+C ends it.)`);
});
