import { serve } from './serve.mjs';
import { ensureBuild, ensurePackages, main, root } from './setup.mjs';

await main(async () => {
  ensurePackages();
  ensureBuild();
  const { port } = await serve(Number(process.env.PORT || 8081), { webFolder: `${root}dist` });
  console.log(`Marlevo is ready: http://localhost:${port}\n(Ctrl+C ends it.)`);
});
