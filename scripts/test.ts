import path from 'node:path';
import { ensureBrowser, exportPhoneApp, exportWebApp, fail, ROOT, run } from './tools.ts';

const WEB_APP = path.join(ROOT, 'build', 'test-web');
const PHONE_APP = path.join(ROOT, 'build', 'test-phones');

const steps: [name: string, tool: string, args: string[]][] = [
  ['Types', 'tsc', ['--noEmit']],
  ['Linter', 'biome', ['check', '--error-on-warnings']],
  ['Unit tests', 'jest', []],
];

const chromium = await ensureBrowser();

for (const [name, tool, args] of steps) {
  console.log(`\n${name}`);
  if ((await run(tool, args)) !== 0) fail(`${name}: failed, the lines above say where.`);
}

console.log('\nPhone tests');
await exportPhoneApp(PHONE_APP, ['--no-bytecode', '--no-minify']);
if ((await run('node', ['--test', 'tests/phones/*.test.ts'], { PHONE_APP })) !== 0)
  fail('Phone tests: failed, the lines above say where.');

console.log('\nBrowser tests');
await exportWebApp(WEB_APP);
const code = await run('playwright', ['test', '--config', 'tests/browser/playwright.config.ts'], {
  ...(chromium && { CHROMIUM_PATH: chromium }),
  WEB_APP,
});
if (code !== 0) fail('Browser tests: failed. Each failing test has left a screenshot in test-results.');
