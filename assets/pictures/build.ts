/**
 * Draws the app's pictures: `node assets/pictures/build.ts`, or with a part of a path for some of them.
 *
 * Needs Chromium: its path in CHROMIUM_PATH, or on the PATH.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { pictures } from './list.ts';

const SHARPNESS = 3;
/** Beyond this many points a picture is a background, which needs no more than twice its size. */
const LARGE = 300;

const only = process.argv[2] ?? '';
const assets = new URL('..', import.meta.url);
const executablePath =
  process.env.CHROMIUM_PATH ?? execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
const letters = readFileSync(new URL('fonts/Area-Extrabold.ttf', assets)).toString('base64');

const browser = await chromium.launch({ executablePath });
const pages = await Promise.all(
  [2, SHARPNESS].map((deviceScaleFactor) => browser.newPage({ deviceScaleFactor })),
);
for (const [folder, files] of Object.entries(pictures)) {
  for (const [file, { width, height, content }] of Object.entries(files)) {
    const path = fileURLToPath(new URL(`${folder}/${file}`, assets));
    if (!path.includes(only)) continue;
    const page = pages[Math.max(width, height) > LARGE ? 0 : 1];
    if (!page) continue;
    await page.setViewportSize({ width, height });
    await page.setContent(
      `<style>@font-face{font-family:Area-Extrabold;src:url(data:font/ttf;base64,${letters})}body{margin:0}svg{display:block}</style>` +
        `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`,
    );
    await page.evaluate(() => document.fonts.ready);
    mkdirSync(dirname(path), { recursive: true });
    const isPhoto = file.endsWith('.jpg');
    await page.screenshot({
      path,
      omitBackground: !isPhoto,
      ...(isPhoto ? { type: 'jpeg', quality: 82 } : { type: 'png' }),
    });
  }
}
await browser.close();
