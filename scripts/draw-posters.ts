// Renders the posters of the mall's items, and three general ones, into backend/pictures/posters/.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { CODE_AREA } from '@backend/posters';
import { createItems } from '@backend/seed/mall/items';
import { PNG } from 'pngjs';
import { launchChromium } from './launch-chromium';
import { encodePng } from './palette-png';

const ROOT = join(__dirname, '..');
const TARGET = join(ROOT, 'backend/pictures/posters');
/** Device pixel ratio. */
const SCALE = 2;

type Words = readonly [chinese: string, english: string];

interface Poster {
  /** Path within the project. */
  picture: string;
  title: Words;
  price?: number | null;
  note?: Words;
}

const HERO = 'src/images/home/hero.png';
const posters: Record<string, Poster> = {
  mall: {
    picture: HERO,
    title: ['Korvana 好物', 'Korvana Mall'],
    note: ['扫码逛逛，积分也能花', 'Scan and browse. Points count, too'],
  },
  shop: {
    picture: HERO,
    title: ['来我的店铺逛逛', 'Visit my shop'],
    note: ['用过的好东西，扫码就能买', 'Good things that I use myself'],
  },
  invitation: {
    picture: HERO,
    title: ['邀您加入 Korvana 会员', 'Join Korvana with me'],
    note: ['扫码注册，飞行有礼', 'Scan, sign up and be rewarded'],
  },
};
for (const { itemName, english, mainImage, promotionPrice } of createItems()) {
  const name = basename(mainImage, '.svg');
  // Colour variants share a poster.
  if (!name.includes('--')) {
    posters[name] ??= {
      picture: `backend${mainImage}`,
      title: [itemName, english.itemName],
      price: promotionPrice,
    };
  }
}

function source(file: string) {
  const type = file.endsWith('.svg') ? 'svg+xml' : 'png';
  return `data:image/${type};base64,${readFileSync(join(ROOT, file), 'base64')}`;
}

const page = ({ picture, title, price, note }: Poster, language: 0 | 1) => `
  <style>
    * { box-sizing: border-box; margin: 0 }
    body { position: relative; width: 328px; height: 376px; background: #fff; color: #222; font: 17px/24px "Noto Sans CJK SC" }
    .picture { display: block; width: 100%; height: 262px; object-fit: cover }
    .logo { position: absolute; top: 12px; left: 12px; height: 26px; padding: 6px 10px; border-radius: 13px; background: #fff }
    .texts { display: flex; flex-direction: column; justify-content: center; width: ${CODE_AREA.left / SCALE}px; height: 114px; padding: 0 12px 0 14px }
    /* Otherwise an English apostrophe is as wide as a Chinese character. */
    ${language ? 'body { font-feature-settings: "pwid" }' : ''}
    h1 { display: -webkit-box; overflow: hidden; font-size: inherit; -webkit-line-clamp: 2; -webkit-box-orient: vertical }
    .price { margin-top: 6px; color: #ec008c; font-size: 24px; font-weight: bold }
    small { font-size: 15px }
    .note { margin-top: 4px; color: #6e6e6e; font-size: 14px }
  </style>
  <img class="picture" src="${source(picture)}">
  <img class="logo" src="${source('src/images/logo.png')}">
  <div class="texts">
    <h1>${title[language]}</h1>
    ${price ? `<div class="price"><small>¥</small>${price}</div>` : `<div class="note">${note?.[language]}</div>`}
  </div>`;

async function main() {
  const browser = await launchChromium();
  const context = await browser.newContext({
    viewport: { width: 328, height: 376 },
    deviceScaleFactor: SCALE,
  });
  const tab = await context.newPage();
  mkdirSync(TARGET, { recursive: true });
  async function draw(file: string, content: string) {
    await tab.setContent(content, { waitUntil: 'load' });
    const { data, width, height } = PNG.sync.read(await tab.screenshot());
    writeFileSync(join(TARGET, file), encodePng(data, width, height));
  }
  for (const [name, poster] of Object.entries(posters)) {
    await draw(`${name}.png`, page(poster, 0));
    await draw(`${name}-en.png`, page(poster, 1));
  }
  await browser.close();
}

main();
