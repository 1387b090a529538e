import { ensureBuild, ensureChromium, ensurePackages, main, root } from './setup.mjs';

// Runs a TypeScript tool of `e2e/` on the production build: node scripts/tool.mjs look
await main(async () => {
  ensurePackages();
  ensureChromium();
  ensureBuild();
  const { loadConfigFromFile, runnerImport } = await import('vite');
  const env = { command: 'serve', mode: 'test' };
  const { config } = await loadConfigFromFile(env, `${root}vitest.config.mts`);
  const { module } = await runnerImport(`${root}e2e/${process.argv[2]}.ts`, config);
  await module.default();
  process.exit();
});
