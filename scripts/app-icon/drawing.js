// Draws the app's icons, all from one template: the mark that the app's screens show (`sign` in src/ui/pictures), and
// for seasons and campaigns a sign of the occasion below it.
const { join } = require('node:path');
const { crc32, deflateSync } = require('node:zlib');

const aqua = '#35ccc0';
const pink = '#cf1f66';
const ink = '#063f47';

/** The ground of an occasion, by market. */
const grounds = {
  HK: '#0a5860',
  ID: '#b0471d',
  MY: '#2c55a8',
  PH: '#17698f',
  SG: '#b3262e',
  TH: '#6a45ad',
  TW: '#b31a58',
  VN: '#2b7d4f',
};

/** What stands for an occasion, mostly an icon of lucide; the first match wins. Any other is a date, like 0618. */
const occasions = [
  [/MOTHER|WOMEN/, { icon: 'Heart' }],
  [/RAMADH?AN/, { icon: 'MoonStar' }],
  [/CHRISTMAS|XMAS/, { icon: 'TreePine' }],
  [/NEW_YEAR|CNY/, { icon: 'PartyPopper' }],
  [/INDEPENDENCE/, { icon: 'Flag' }],
  [/BLACK_FRIDAY/, { icon: 'Tag' }],
  [/CYBER/, { icon: 'Monitor' }],
  [/BAHT/, { icon: 'Coins' }],
  [/CLUB/, { icon: 'Crown' }],
  [/HWB/, { icon: 'Sparkles' }],
  [/B_?DAY|ANNIVERSARY_DAY/, { icon: 'Cake' }],
  [/DOUBLE_11/, { text: '11.11' }],
];

/** What an icon's key says: the ground, and what stands below the mark. */
function read(key) {
  const [, market, occasion = 'DEFAULT'] = /^APP_ICON_TOLVARY_(?:([A-Z]{2})_)?(.+)$/.exec(key) ?? [];
  if (occasion === 'DEFAULT') return { ground: aqua, text: market, color: ink };
  const place = { ground: grounds[market] ?? grounds.HK, color: '#fff' };
  const known = occasions.find(([pattern]) => pattern.test(occasion))?.[1];
  if (known) return { ...place, ...known };
  const [, ordinal] = /^(\d+)TH_/.exec(occasion) ?? [];
  const [, month, day] = /^(\d\d)(\d\d)/.exec(occasion) ?? [];
  if (!ordinal && !month) throw new Error(`The icon ${key} needs a line in scripts/app-icon/drawing.js`);
  return { ...place, text: ordinal ? `${ordinal}th` : `${Number(month)}.${Number(day)}` };
}

/** Four petals around a heart, which `isStencil` cuts out. */
function mark(y, radius, isStencil) {
  const dot = (dx, dy, size, color) =>
    `<circle cx="${36 + dx * radius}" cy="${y + dy * radius}" r="${size * radius}" fill="${color}"/>`;
  const petals = [
    dot(0, -0.52, 0.5, '#fff'),
    dot(0.52, 0, 0.5, '#fff'),
    dot(0, 0.52, 0.5, '#fff'),
    dot(-0.52, 0, 0.5, '#fff'),
  ];
  if (!isStencil) return petals.join('') + dot(0, 0, 0.3, pink);
  const mask = `<mask id="hole"><rect width="72" height="72" fill="#fff"/>${dot(0, 0, 0.3, '#000')}</mask>`;
  return `${mask}<g mask="url(#hole)">${petals.join('')}</g>`;
}

function sign({ text, icon, color }) {
  const place = `x="36" y="59" text-anchor="middle" font-family="Rubik"`;
  if (text) return `<text ${place} font-size="${text.length > 4 ? 15 : 17}" fill="${color}">${text}</text>`;
  const parts = require('lucide')[icon].map(([name, attributes]) => {
    const written = Object.entries(attributes).map(([attribute, value]) => `${attribute}="${value}"`);
    return `<${name} ${written.join(' ')}/>`;
  });
  const line = `fill="none" stroke="${color}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"`;
  return `<g transform="translate(26 44) scale(0.83)" ${line}>${parts.join('')}</g>`;
}

/** The App Store refuses icons with an alpha channel, which the renderer always writes. */
function opaquePng(pixels, size) {
  // Each row begins with the number of its filter: 0 for none.
  const width = 1 + size * 3;
  const rows = Buffer.alloc(size * width);
  for (let from = 0, to = 0; from < pixels.length; from += 4) {
    if (to % width === 0) to++;
    for (let color = 0; color < 3; color++) rows[to++] = pixels[from + color];
  }
  const chunk = (type, data) => {
    const body = Buffer.concat([Buffer.from(type), data]);
    const frame = Buffer.alloc(8);
    frame.writeUInt32BE(data.length, 0);
    frame.writeUInt32BE(crc32(body), 4);
    return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
  };
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 2, 0, 0, 0]);
  header.writeUInt32BE(size, 0);
  header.writeUInt32BE(size, 4);
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/**
 * Draws an icon as a PNG of `size` × `size`. The square that launchers may show is 72 units wide; a `margin` around it
 * makes the drawing smaller. Without `hasGround` the drawing is transparent.
 */
function draw(key, { size, margin = 0, hasGround = true, isStencil = false }) {
  const { ground, ...below } = read(key);
  const content = below.text || below.icon ? mark(26, 15, isStencil) + sign(below) : mark(36, 23.4, isStencil);
  const view = [-margin, -margin, 72 + 2 * margin, 72 + 2 * margin].join(' ');
  const font = join(require.resolve('@expo-google-fonts/rubik/package.json'), '../700Bold/Rubik_700Bold.ttf');
  const { Resvg } = require('@resvg/resvg-js');
  const picture = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="${view}">${content}</svg>`, {
    fitTo: { mode: 'width', value: size },
    font: { fontFiles: [font], loadSystemFonts: false },
    background: hasGround ? ground : undefined,
  }).render();
  return hasGround ? opaquePng(picture.pixels, size) : picture.asPng();
}

module.exports = { aqua, draw, backgroundOf: (key) => read(key).ground };
