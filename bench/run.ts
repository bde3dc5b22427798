import { milliseconds } from './figures.ts';
import { measureWebStart } from './webStart.ts';

const { app, bare } = await measureWebStart();
const kilobytes = (bytes: number) => `${(bytes / 1024).toFixed(0).padStart(6)} KB of script, compressed`;

console.log(`
From opening the web app to its first drawing
  app       ${milliseconds(app.time)}${kilobytes(app.scriptSize)}
  bare page ${milliseconds(bare.time)}${kilobytes(bare.scriptSize)}
  ratio     ${(app.time.median / bare.time.median).toFixed(2)}`);
