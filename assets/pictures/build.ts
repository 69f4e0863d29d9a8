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
import { articlePictures } from './articles.ts';
import { cardPictures } from './cards.ts';
import { challengePictures } from './challenges.ts';
import { pictures } from './list.ts';
import { partyPictures } from './parties.ts';
import { smallPng } from './smallPng.ts';

const lists = [pictures, cardPictures, partyPictures, challengePictures, articlePictures];

const SHARPNESS = 3;
/** Beyond this many points a picture is a background, which needs no more than twice its size. */
const LARGE = 300;

const only = process.argv[2] ?? '';
const assets = new URL('..', import.meta.url);
const executablePath =
  process.env.CHROMIUM_PATH ?? execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
const letters = readFileSync(new URL('fonts/Area-Extrabold.ttf', assets)).toString('base64');

/** What a picture file holds, pixel by pixel. */
async function pixelsOf(page: Page, file: Buffer) {
  const { width, height, data } = await page.evaluate(async (source) => {
    const picture = new Image();
    picture.src = `data:image/png;base64,${source}`;
    await picture.decode();
    const canvas = new OffscreenCanvas(picture.width, picture.height);
    const context = canvas.getContext('2d');
    context?.drawImage(picture, 0, 0);
    const pixels = context?.getImageData(0, 0, picture.width, picture.height).data ?? [];
    let text = '';
    for (let at = 0; at < pixels.length; at += 8192)
      text += String.fromCharCode(...pixels.slice(at, at + 8192));
    return { width: picture.width, height: picture.height, data: btoa(text) };
  }, file.toString('base64'));
  return { width, height, data: Buffer.from(data, 'base64') };
}
type Pixels = Awaited<ReturnType<typeof pixelsOf>>;

/**
 * Chromium shades a few slanted edges differently from run to run, and a palette is never exact: neither is a reason to
 * write a picture anew.
 */
function looksSame(before: Pixels, after: Pixels) {
  if (before.width !== after.width || before.height !== after.height) return false;
  // On a black ground: what can hardly be seen may have any colour.
  const seen = ({ data }: Pixels, at: number) =>
    at % 4 === 3 ? (data[at] ?? 0) : ((data[at] ?? 0) * (data[at | 3] ?? 0)) / 255;
  let changed = 0;
  for (let at = 0; at < after.data.length; at++) {
    if (Math.abs(seen(before, at) - seen(after, at)) > 8) changed++;
  }
  return changed < after.data.length / 2000;
}

const browser = await chromium.launch({ executablePath });
const pages = await Promise.all(
  [2, SHARPNESS].map((deviceScaleFactor) => browser.newPage({ deviceScaleFactor })),
);
for (const [folder, files] of lists.flatMap((list) => Object.entries(list))) {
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
    const pixels = await pixelsOf(page, drawn);
    if (existsSync(path) && looksSame(await pixelsOf(page, readFileSync(path)), pixels)) continue;
    const small = isPhoto ? undefined : smallPng(pixels.width, pixels.height, pixels.data);
    writeFileSync(path, small && small.length < drawn.length ? small : drawn);
  }
}
await browser.close();
