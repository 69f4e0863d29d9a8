/**
 * Draws the pictures of the sandbox's shops and of their categories: `node assets/shops/build.ts`, or with a part of a
 * file's name for some of them. The sandbox serves them; the app holds none.
 *
 * Needs Chromium: its path in CHROMIUM_PATH, or on the PATH.
 */
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { chromium } from 'playwright-core';
import { shopList } from '../../sandbox/world/shopList.ts';
import type { Picture } from '../pictures/scenes.ts';
import { categoryPictures } from './categories.ts';
import { banner, cardFace, logo, partyPoster } from './drawings.ts';

const only = process.argv[2] ?? '';
const executablePath =
  process.env.CHROMIUM_PATH ?? execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();

const { resolve } = createRequire(import.meta.url);
const symbols = resolve('@expo/vector-icons/MaterialCommunityIcons').replace(/[^/]+$/, '');
const symbolFolder = `${symbols}build/vendor/react-native-vector-icons`;
const glyphs: Record<string, number> = JSON.parse(
  readFileSync(`${symbolFolder}/glyphmaps/MaterialCommunityIcons.json`, 'utf8'),
);
const google = (path: string) => resolve(`@expo-google-fonts/${path}.ttf`);
const fonts = {
  Symbols: `${symbolFolder}/Fonts/MaterialCommunityIcons.ttf`,
  Black: google('figtree/900Black/Figtree_900Black'),
  Light: google('figtree/600SemiBold/Figtree_600SemiBold'),
  Slanted: google('archivo/800ExtraBold_Italic/Archivo_800ExtraBold_Italic'),
  Wide: google('archivo/700Bold/Archivo_700Bold'),
  Narrow: google('barlow-condensed/700Bold/BarlowCondensed_700Bold'),
};
const style = Object.entries(fonts)
  .map(
    ([name, path]) =>
      `@font-face{font-family:${name};src:url(data:font/ttf;base64,${readFileSync(path).toString('base64')})}`,
  )
  .join('');

/** A symbol stands in a drawing by its name. */
const withGlyphs = (content: string) =>
  content.replaceAll(/\{([\w-]+)\}/g, (_, name) => {
    const code = glyphs[name];
    if (!code) throw new Error(`No symbol ${name}`);
    return String.fromCodePoint(code);
  });

const pictures: Record<string, Picture> = { ...categoryPictures };
for (const shop of shopList) {
  pictures[`${shop.slug}-logo`] = logo(shop);
  pictures[`${shop.slug}-banner`] = banner(shop);
  pictures[`${shop.slug}-card`] = cardFace(shop);
  pictures[`${shop.slug}-party`] = partyPoster(shop);
}

const browser = await chromium.launch({ executablePath });
const page = await browser.newPage({ deviceScaleFactor: 1 });
const session = await page.context().newCDPSession(page);
await page.setContent(
  `<style>${style}body{margin:0}svg{display:block}.mark{font-family:Symbols;text-anchor:middle;dominant-baseline:central}</style><div></div>`,
);
await page.evaluate(
  (names) => Promise.all(names.map((name) => document.fonts.load(`20px ${name}`))),
  Object.keys(fonts),
);
for (const [name, { width, height, content }] of Object.entries(pictures)) {
  if (!name.includes(only)) continue;
  await page.evaluate(
    ([svg = '']) => {
      document.querySelector('div')?.replaceChildren(document.createRange().createContextualFragment(svg));
    },
    [
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${withGlyphs(content)}</svg>`,
    ],
  );
  // WebP: phones and browsers know it, and it takes a third of a PNG's room.
  const { data } = await session.send('Page.captureScreenshot', {
    format: 'webp',
    quality: 82,
    // A party's fills the whole screen.
    clip: { x: 0, y: 0, width, height, scale: name.endsWith('-party') ? 4 : width < 100 ? 3 : 2 },
  });
  writeFileSync(new URL(`${name}.webp`, import.meta.url), Buffer.from(data, 'base64'));
}
await browser.close();
