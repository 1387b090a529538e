import { serve } from './serve.mjs';
import { ensureBuild, ensurePackages, main, root, Trouble } from './setup.mjs';

await main(async () => {
  ensurePackages();
  ensureBuild();
  const port = Number(process.env.PORT || 8081);
  await serve(`${root}/dist`, port).catch((error) => {
    throw new Trouble(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken. Choose another one: PORT=8082 npm start`
        : `The server could not start: ${error.message}`,
    );
  });
  console.log(`\nMarlevo is ready: http://localhost:${port}\n(Ctrl+C ends it.)`);
});
