/**
 * Draws the app's pictures: `node assets/pictures/build.ts`, or with a part of a path for some of them.
 *
 * Needs Chromium: its path in CHROMIUM_PATH, or on the PATH.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium, type Page } from 'playwright-core';
import { pictures } from './list.ts';

const SHARPNESS = 3;
/** Beyond this many points a picture is a background, which needs no more than twice its size. */
const LARGE = 300;

const only = process.argv[2] ?? '';
const assets = new URL('..', import.meta.url);
const executablePath =
  process.env.CHROMIUM_PATH ?? execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
const letters = readFileSync(new URL('fonts/Area-Extrabold.ttf', assets)).toString('base64');

/** Chromium shades a few slanted edges differently from run to run, which is no reason to write a picture anew. */
function looksSame(page: Page, before: Buffer, after: Buffer) {
  return page.evaluate(
    async (files) => {
      const [one, other] = await Promise.all(
        files.map(async (data) => {
          const picture = new Image();
          picture.src = `data:image/png;base64,${data}`;
          await picture.decode();
          const canvas = new OffscreenCanvas(picture.width, picture.height);
          const context = canvas.getContext('2d');
          // On one ground: what can hardly be seen may have any colour.
          context?.fillRect(0, 0, picture.width, picture.height);
          context?.drawImage(picture, 0, 0);
          return context?.getImageData(0, 0, picture.width, picture.height).data;
        }),
      );
      if (!one || one.length !== other?.length) return false;
      const changed = one.reduce((sum, shade, at) => sum + Number(Math.abs(shade - (other[at] ?? 0)) > 4), 0);
      return changed < one.length / 200;
    },
    [before, after].map((file) => file.toString('base64')),
  );
}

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
    const drawn = await page.screenshot({
      omitBackground: !isPhoto,
      ...(isPhoto ? { type: 'jpeg', quality: 82 } : { type: 'png' }),
    });
    if (!existsSync(path) || !(await looksSame(page, readFileSync(path), drawn))) writeFileSync(path, drawn);
  }
}
await browser.close();
