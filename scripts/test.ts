import path from 'node:path';
import { buildGallery, ensureBrowser, exportPhoneApp, exportWebApp, fail, ROOT, run } from './tools.ts';

const WEB_APP = path.join(ROOT, 'build', 'test-web');
const PHONE_APP = path.join(ROOT, 'build', 'test-phones');
const GALLERY = path.join(ROOT, 'build', 'test-gallery');

/** "npm test -- browser signIn" runs one step, and of its tests the files (in the gallery: the groups) of that name. */
const [chosen, name] = process.argv.slice(2);
const only = name ? [name] : [];

/** Each gives its exit code. */
const STEPS: Record<string, () => Promise<number>> = {
  types: () => run('tsc', ['--noEmit']),
  linter: () => run('biome', ['check', '--error-on-warnings']),
  unit: () => run('jest', only),
  async phones() {
    await exportPhoneApp(PHONE_APP, ['--no-bytecode', '--no-minify']);
    return run('node', ['--test', `tests/phones/${name ?? ''}*.test.ts`], { PHONE_APP });
  },
  async browser() {
    const chromium = await ensureBrowser();
    await exportWebApp(WEB_APP);
    return run('playwright', ['test', '--config', 'tests/browser/playwright.config.ts', ...only], {
      ...(chromium && { CHROMIUM_PATH: chromium }),
      WEB_APP,
    });
  },
  async gallery() {
    const chromium = await ensureBrowser();
    await buildGallery(GALLERY);
    const groups = name ? ['--grep', name] : [];
    return run('playwright', ['test', '--config', 'tests/gallery/playwright.config.ts', ...groups], {
      ...(chromium && { CHROMIUM_PATH: chromium }),
      GALLERY,
    });
  },
};

if (chosen && !(chosen in STEPS))
  fail(`"${chosen}" is no step: choose from ${Object.keys(STEPS).join(', ')}.`);

for (const [step, runStep] of Object.entries(STEPS)) {
  if (chosen && step !== chosen) continue;
  console.log(`\nStep: ${step}`);
  if ((await runStep()) !== 0) fail(`The step "${step}" failed: the lines above say where.`);
}
