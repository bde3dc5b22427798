import { cp, glob, mkdir, readdir, readFile, rename, rm, symlink } from 'node:fs/promises';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { buildGallery, exportPhoneApp, exportWebApp, fail, ROOT, run } from './tools.ts';

const OUTPUT = path.join(ROOT, 'build', 'app');
const MAPS = path.join(ROOT, 'build', 'source-maps');
const NATIVE = path.join(ROOT, 'build', 'native');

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

/** They are for reading crash reports, and are not published with the bundles. */
async function setSourceMapsAside() {
  await rm(MAPS, { recursive: true, force: true });
  await mkdir(MAPS, { recursive: true });
  for await (const map of glob(path.join(OUTPUT, 'phones', '**', '*.map'))) {
    await rename(map, path.join(MAPS, path.basename(map)));
  }
}

const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`.padStart(9);

async function printSizes() {
  console.log('\nSize of the bundles');
  // A browser starts with the scripts that the page names; languages and later flows follow when they are needed.
  const page = await readFile(path.join(OUTPUT, 'web', 'index.html'), 'utf8');
  for (const [folder, platform] of [
    ['web', 'web'],
    ['phones', 'android'],
    ['phones', 'ios'],
  ] as const) {
    const scripts = path.join(OUTPUT, folder, '_expo', 'static', 'js', platform);
    const names = (await readdir(scripts)).filter(name => platform !== 'web' || page.includes(name));
    const content = Buffer.concat(await Promise.all(names.map(name => readFile(path.join(scripts, name)))));
    const compressed = gzipSync(content).length;
    console.log(`  ${platform.padEnd(8)}${kilobytes(content.length)}${kilobytes(compressed)} compressed`);
  }
}

await exportWebApp(path.join(OUTPUT, 'web'));
// With source maps the debugging data leave the bytecode.
await exportPhoneApp(path.join(OUTPUT, 'phones'), ['--source-maps']);
await setSourceMapsAside();
await checkNativeProjects();
await buildGallery(path.join(ROOT, 'build', 'gallery'));
await printSizes();
