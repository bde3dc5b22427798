import { cp, mkdir, readdir, readFile, rm, symlink } from 'node:fs/promises';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { fail, ROOT, run } from './tools.ts';

const OUTPUT = path.join(ROOT, 'build', 'app');
const NATIVE = path.join(ROOT, 'build', 'native');

async function exportBundles() {
  const platforms = ['web', 'android', 'ios'].flatMap(platform => ['--platform', platform]);
  const code = await run('expo', ['export', ...platforms, '--output-dir', OUTPUT]);
  if (code !== 0) fail('The app could not be bundled: the lines above say why.');
}

/** The native projects are generated anew by every build; here it is checked that they can be. */
async function checkNativeProjects() {
  await rm(NATIVE, { recursive: true, force: true });
  await mkdir(NATIVE, { recursive: true });
  for (const name of ['package.json', 'app.config.ts'])
    await cp(path.join(ROOT, name), path.join(NATIVE, name));
  for (const name of ['node_modules', 'plugins', 'src'])
    await symlink(path.join(ROOT, name), path.join(NATIVE, name));
  const code = await run('expo', ['prebuild', NATIVE, '--no-install'], { CI: '1' });
  if (code !== 0) fail('The native projects could not be generated: the lines above say why.');
}

async function printSizes() {
  console.log('\nSize of the bundles');
  for (const platform of ['web', 'android', 'ios']) {
    const folder = path.join(OUTPUT, '_expo', 'static', 'js', platform);
    let size = 0;
    let compressed = 0;
    for (const name of (await readdir(folder)).filter(file => /\.(js|hbc)$/.test(file))) {
      const content = await readFile(path.join(folder, name));
      size += content.length;
      compressed += gzipSync(content).length;
    }
    const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`.padStart(9);
    console.log(`  ${platform.padEnd(8)}${kilobytes(size)}${kilobytes(compressed)} compressed`);
  }
}

await exportBundles();
await checkNativeProjects();
await printSizes();
