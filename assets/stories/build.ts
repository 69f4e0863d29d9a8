/**
 * Films the short clips of the app's stories: `node assets/stories/build.ts`, or with a part of a clip's name for some of
 * them. The sandbox serves them in place of the file storage; the app holds none.
 *
 * Needs Chromium: its path in CHROMIUM_PATH, or on the PATH.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { quarlaPalette } from '../../src/theme/quarlaPalette.ts';
import { drifting } from '../pictures/scenes.ts';
import { clips } from './list.ts';

/**
 * Both the SVG pictures and the canvas take this size, so a picture drawn at 0, 0 covers the frame
 * without scaling.
 */
const width = 360;
const height = 640;
/**
 * The figure needs 0.9 seconds to arrive, so a clip of this length stands still for its last 0.7.
 */
const SECONDS = 1.6;

const only = process.argv[2] ?? '';
/**
 * Without a path in the environment, a failing search throws here and ends the script before a
 * browser starts. The trim takes off the line break that the command prints after the path.
 */
const executablePath =
  process.env.CHROMIUM_PATH ?? execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
const font = (name: string) =>
  readFileSync(new URL(`../fonts/${name}.ttf`, import.meta.url)).toString('base64');

/**
 * As a data address the picture needs no server, and does not taint the canvas, which could then
 * no longer be captured.
 */
const picture = (content: string) =>
  `data:image/svg+xml;base64,${Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`).toString('base64')}`;

const browser = await chromium.launch({ executablePath });
const page = await browser.newPage();
// A browser loads a font face once some text uses it, hence the paragraph with its dot. Without it
// the canvas would write in a fallback font.
await page.setContent(
  `<style>@font-face{font-family:Title;src:url(data:font/ttf;base64,${font('Area-Extrabold')})}</style><p style="font-family:Title">.</p>`,
);
await page.evaluate(() => document.fonts.ready);

for (const [name, { motif, title, text, seconds = SECONDS }] of Object.entries(clips)) {
  // The part may stand anywhere in the name: 'party-' films the four clips from 'party-1' to
  // 'party-4'.
  if (!name.includes(only)) continue;
  const scene = {
    ground: picture(
      drifting(width, height, 'multi1', 0.2, [
        ['cloud', 'paper', 'paper', 10, 60, 50],
        ['cloud', 'paper', 'paper', 92, 84, 56],
        ['star', 'paper', 'paper', 80, 40, 9],
        ['star', 'paper', 'paper', 18, 92, 6],
      ]).content,
    ),
    figure: picture(drifting(width, height, undefined, 0, [[...motif, 50, 68, 52]]).content),
    title,
    text,
    ink: quarlaPalette.functional.black_100,
    width,
    height,
    seconds,
  };
  // This function runs in the browser and sees none of the variables above, so all that it needs
  // is handed over in the scene.
  const film = await page.evaluate(async (shown) => {
    const load = async (address: string) => {
      const image = new Image();
      image.src = address;
      await image.decode();
      return image;
    };
    const [ground, figure] = [await load(shown.ground), await load(shown.figure)];
    const canvas = Object.assign(document.createElement('canvas'), {
      width: shown.width,
      height: shown.height,
    });
    const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
    pen.textAlign = 'center';
    pen.fillStyle = shown.ink;

    const write = (words: string, size: number, top: number) => {
      pen.font = `${size}px Title`;
      let line = '';
      let y = top;
      for (const word of words.split(' ')) {
        // Lines break at 360 - 50 = 310 pixels. The word that no longer fits starts the next line,
        // 1.35 times the font size lower.
        if (pen.measureText(`${line} ${word}`).width > shown.width - 50) {
          pen.fillText(line, shown.width / 2, y);
          [line, y] = ['', y + size * 1.35];
        }
        line = `${line} ${word}`.trim();
      }
      pen.fillText(line, shown.width / 2, y);
    };
    const draw = (time: number) => {
      // Fast at first, then slower: at 0.45 seconds this is 1 - 0.5 ** 3 = 0.875, with the figure
      // 6.25 pixels below its place.
      const arrival = 1 - (1 - Math.min(1, time / 0.9)) ** 3;
      // The last call left the pen at the figure's opacity. The ground has to be opaque again to
      // cover the previous frame.
      pen.globalAlpha = 1;
      pen.drawImage(ground, 0, 0);
      pen.globalAlpha = arrival;
      pen.drawImage(figure, 0, 50 * (1 - arrival));
      write(shown.title, 32, 440);
      write(shown.text, 18, 482);
    };

    const chunks: Blob[] = [];
    const recorder = new MediaRecorder(canvas.captureStream(24), {
      mimeType: 'video/mp4;codecs=avc1.42E01E',
      videoBitsPerSecond: 500_000,
    });
    recorder.ondataavailable = ({ data }) => chunks.push(data);
    // The recorder hands over its last data before it tells of its stop, so the chunks are
    // complete once this resolves.
    const done = new Promise((resolve) => {
      recorder.onstop = resolve;
    });
    draw(0);
    recorder.start();
    const start = performance.now();
    await new Promise<void>((resolve) => {
      const step = () => {
        // Time comes from the clock and not from a count of frames, so a slow machine drops
        // pictures but keeps the speed.
        const time = (performance.now() - start) / 1000;
        draw(time);
        if (time < shown.seconds) requestAnimationFrame(step);
        else resolve();
      };
      step();
    });
    recorder.stop();
    await done;
    // The film crosses from the browser to Node as plain numbers, which are made bytes again
    // before they are written.
    return [...new Uint8Array(await new Blob(chunks).arrayBuffer())];
  }, scene);
  const path = fileURLToPath(new URL(`${name}.mp4`, import.meta.url));
  // Names hold slashes, so their folders may have to be made first.
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, Uint8Array.from(film));
}
await browser.close();
