import { existsSync } from 'node:fs';
import { serve } from './serve.mjs';
import { ensureBuild, main, root, run } from './setup.mjs';

await main(async () => {
  await ensureBuild();
  if (!existsSync(`${root}dist/index.html.br`)) run('node', ['scripts/compress.mjs']);
  const { port } = await serve(Number(process.env.PORT || 8081), { webFolder: `${root}dist` });
  console.log(`Marlevo is ready: http://localhost:${port}\n(Ctrl+C ends it.)`);
});
