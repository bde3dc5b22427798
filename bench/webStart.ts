import path from 'node:path';
import type { Browser } from '@playwright/test';
import { startDemoInstance } from '../demo-instance/server.ts';
import { exportWebApp, ROOT } from '../scripts/tools.ts';
import { milliseconds, summary } from './figures.ts';
import type { Stage } from './stage.ts';

const RUNS = 15;

interface Start {
  time: number;
  /** Bytes of script that came over the line before the first drawing. */
  scriptSize: number;
}

/** One start with an empty cache, as at a player's first visit. */
async function openOnce(browser: Browser, address: string): Promise<Start> {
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

const kilobytes = (bytes: number) => `${(bytes / 1024).toFixed(0).padStart(6)} KB of script, compressed`;

/** The web app's start beside that of a page with one text, both built and served the same way. */
export async function measureWebStart({ browser, demo: app }: Stage): Promise<string> {
  const webApp = path.join(ROOT, 'build', 'bench-bare');
  await exportWebApp(webApp, path.join(ROOT, 'bench', 'bare'));
  const bare = await startDemoInstance({ webApp });
  const starts = {
    app: [] as Start[],
    bare: [] as Start[],
  };
  // Turn by turn, so that whatever else the machine does weighs on both.
  for (let index = 0; index < RUNS; index++) {
    starts.bare.push(await openOnce(browser, `http://localhost:${bare.port}/`));
    starts.app.push(await openOnce(browser, `http://localhost:${app.port}/`));
  }
  await bare.close();

  const time = (list: Start[]) => summary(list.map(start => start.time));
  const line = (list: Start[]) => `${milliseconds(time(list))}${kilobytes(list[0]?.scriptSize ?? 0)}`;
  return `From opening the web app to its first drawing
  app       ${line(starts.app)}
  bare page ${line(starts.bare)}
  ratio     ${(time(starts.app).median / time(starts.bare).median).toFixed(2)}`;
}
