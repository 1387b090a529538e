import { serve } from './serve.mjs';
import { ensureBuild, main, root } from './setup.mjs';

await main(async () => {
  ensureBuild();
  const { port } = await serve(Number(process.env.PORT || 8081), { webFolder: `${root}dist` });
  console.log(`Marlevo is ready: http://localhost:${port}\n(Ctrl+C ends it.)`);
});
