import path from 'node:path';
import { exportWebApp, fail, findChromium, ROOT, run } from './tools.ts';

const WEB_APP = path.join(ROOT, 'build', 'test-web');

/** Playwright brings its own browser where its downloads can be reached. */
async function ensureBrowser(): Promise<Record<string, string>> {
  const chromium = findChromium();
  if (chromium) return { CHROMIUM_PATH: chromium };
  if ((await run('playwright', ['install', 'chromium'])) === 0) return {};
  return fail('The browser tests need Chromium: install it, or name it in the variable CHROMIUM_PATH.');
}

const steps: [name: string, tool: string, args: string[]][] = [
  ['Types', 'tsc', ['--noEmit']],
  ['Linter', 'biome', ['check', '--error-on-warnings']],
  ['Unit tests', 'jest', []],
];

for (const [name, tool, args] of steps) {
  console.log(`\n${name}`);
  if ((await run(tool, args)) !== 0) fail(`${name}: failed, the lines above say where.`);
}

console.log('\nBrowser tests');
await exportWebApp(WEB_APP);
const browser = await ensureBrowser();
const code = await run('playwright', ['test', '--config', 'tests/browser/playwright.config.ts'], {
  ...browser,
  WEB_APP,
});
if (code !== 0) fail('Browser tests: failed. Each failing test has left a screenshot in test-results.');
