import { ensureBuild, ensureChromium, importTypeScript, mainOfTests } from './setup.mjs';

// Runs a TypeScript tool of `e2e/` on the production build: node scripts/tool.mjs look
await mainOfTests(async () => {
  await ensureChromium();
  await ensureBuild();
  const module = await importTypeScript(`e2e/${process.argv[2]}/index.ts`);
  await module.default(process.argv.slice(3));
  process.exit();
});
