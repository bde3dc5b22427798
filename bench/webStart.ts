import path from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { startDemoInstance } from '../demo-instance/server.ts';
import { ensureBrowser, exportWebApp, ROOT } from '../scripts/tools.ts';
import { type Figures, summary } from './figures.ts';

const RUNS = 15;

interface Start {
  time: Figures;
  /** Bytes of script that came over the line before the first drawing. */
  scriptSize: number;
}

/** One start with an empty cache, as at a player's first visit. */
async function openOnce(browser: Browser, address: string): Promise<{ time: number; scriptSize: number }> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(address);
  const start = await page.evaluate(async () => {
    const drawn = await new Promise<number>(resolve => {
      const observer = new PerformanceObserver(list => {
        const paint = list.getEntriesByName('first-contentful-paint')[0];
        if (paint) resolve(paint.startTime);
      });
      observer.observe({ type: 'paint', buffered: true });
    });
    const scripts = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const early = scripts.filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= drawn);
    return { time: drawn, scriptSize: early.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) };
  });
  await context.close();
  return start;
}

/** The web app's start beside that of a page with one text, both built and served the same way. */
export async function measureWebStart(): Promise<{ app: Start; bare: Start }> {
  const executablePath = await ensureBrowser();
  const folders = {
    app: path.join(ROOT, 'build', 'bench-app'),
    bare: path.join(ROOT, 'build', 'bench-bare'),
  };
  await exportWebApp(folders.app);
  await exportWebApp(folders.bare, path.join(ROOT, 'bench', 'bare'));

  const [app, bare] = await Promise.all([
    startDemoInstance({ webApp: folders.app }),
    startDemoInstance({ webApp: folders.bare }),
  ]);
  const browser = await chromium.launch({ executablePath });
  const starts = {
    app: [] as { time: number; scriptSize: number }[],
    bare: [] as { time: number; scriptSize: number }[],
  };
  // Turn by turn, so that whatever else the machine does weighs on both.
  for (let index = 0; index < RUNS; index++) {
    starts.bare.push(await openOnce(browser, `http://localhost:${bare.port}/`));
    starts.app.push(await openOnce(browser, `http://localhost:${app.port}/`));
  }
  await browser.close();
  await Promise.all([app.close(), bare.close()]);

  const result = (list: { time: number; scriptSize: number }[]): Start => ({
    time: summary(list.map(({ time }) => time)),
    scriptSize: list[0]?.scriptSize ?? 0,
  });
  return { app: result(starts.app), bare: result(starts.bare) };
}
