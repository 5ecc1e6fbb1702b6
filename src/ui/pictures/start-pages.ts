import { Colors } from '../tokens/colors';
import { dot, each, type Icon, petals, scene, spark, strokes } from './compose';
import type { Drawing, Shape } from './drawing';
import * as icons from './icons';

const { white, deepBlue: ink, primary: aqua, strongPink, sunflowerYellow: yellow, secondary: violet } = Colors;

const width = 375;
const height = 812;

/** The position of the logo and the name on the splash page; the start's animation ends in the same positions. */
export const splashSign = { x: 187.5, y: 300, radius: 60, ground: aqua, petal: white, heart: strongPink };

/** Soft circles behind the logo. */
export const splashRounds = [
  { x: 338, y: 96, radius: 176, color: 'rgba(255, 255, 255, 0.16)' },
  { x: 18, y: 716, radius: 216, color: 'rgba(255, 255, 255, 0.13)' },
  { x: 330, y: 640, radius: 64, color: 'rgba(255, 203, 61, 0.5)' },
  { x: 52, y: 178, radius: 30, color: 'rgba(255, 255, 255, 0.3)' },
];

const words: Shape = ['text', { x: width / 2, y: 424, fontSize: 46, fill: ink }, 'tolvary'];
const taiwanLine: Shape = ['text', { x: width / 2, y: 462, fontSize: 18, fill: ink, letterSpacing: 5 }, '美麗每一天'];

/** The name under the logo, alone on the page. */
export const splashName = (isTaiwan: boolean): Drawing => ({
  width,
  height,
  shapes: isTaiwan ? [words, taiwanLine] : [words],
});

const splash = (isTaiwan: boolean): Drawing => ({
  width,
  height,
  shapes: [
    ['rect', { width, height, fill: splashSign.ground }],
    ...splashRounds.map(({ x, y, radius, color }) => dot(x, y, radius, color)),
    ...petals(splashSign.x, splashSign.y, splashSign.radius, splashSign.petal, splashSign.heart),
    ...splashName(isTaiwan).shapes,
  ],
});

const box = (x: number, y: number, w: number, h: number, radius: number, fill: string, opacity?: number): Shape => [
  'rect',
  { x, y, width: w, height: h, rx: radius, fill, opacity },
];

/** A page with texts in its lower third, on a hill in another colour. */
const poster = (sky: string, round: string, hill: string, scene: Shape[]): Drawing => ({
  width,
  height,
  shapes: [
    box(0, 0, width, height, 0, sky),
    dot(187, 286, 196, round),
    ...scene,
    ['path', { fill: hill, d: 'M0 548c60-34 122-40 192-18s126 18 183-10v292H0z' }],
  ],
});

/** A notification as on a phone: an icon and two lines of text. */
function message(x: number, y: number, icon: Icon, color: string): Shape[] {
  return [
    box(x, y + 5, 232, 68, 18, 'rgba(12, 51, 58, 0.18)'),
    box(x, y, 232, 68, 18, white),
    dot(x + 35, y + 34, 20, color),
    strokes(icon, white, 22, x + 24, y + 23, 2),
    box(x + 68, y + 20, 104, 10, 5, Colors.coolGrey),
    box(x + 68, y + 39, 138, 8, 4, Colors.grey),
  ];
}

const notification = poster(ink, Colors.tolvarGreen, Colors.black, [
  box(98, 112, 180, 400, 30, '#04262B'),
  box(106, 120, 164, 384, 24, '#E0F6F5'),
  box(160, 130, 56, 10, 5, '#04262B'),
  ...petals(188, 178, 20, aqua, strongPink),
  ...message(38, 222, icons.ticketPercent, strongPink),
  ...message(104, 306, icons.truck, Colors.secondary_100),
  ...message(38, 390, icons.gift, violet),
  spark(316, 178, 13, yellow),
  spark(52, 166, 9, '#A8EDE6'),
  dot(322, 262, 5, strongPink),
]);

const pin = (x: number, y: number, size: number, color: string): Shape[] => [
  ['ellipse', { cx: x, cy: y + 3, rx: size * 0.36, ry: size * 0.12, fill: ink, opacity: 0.25 }],
  [
    'path',
    {
      fill: color,
      d: `M${x} ${y}c${-size * 0.28} ${-size * 0.42} ${-size * 0.5} ${-size * 0.62} ${-size * 0.5} ${-size * 0.92}a${size * 0.5} ${size * 0.5} 0 0 1 ${size} 0c0 ${size * 0.3} ${-size * 0.22} ${size * 0.5} ${-size * 0.5} ${size * 0.92}z`,
    },
  ],
  dot(x, y - size * 0.92, size * 0.22, white),
];

const street = (d: string, strokeWidth: number): Shape => [
  'path',
  { d, stroke: white, strokeWidth, strokeLinecap: 'round', fill: 'none' },
];

const location = poster('#0A5860', '#0E7A7F', '#063F46', [
  box(46, 128, 284, 372, 34, '#D5F5F1'),
  ['path', { fill: '#A8EDE6', d: 'M46 372c60-8 84 40 142 36s84-40 142-30v88a34 34 0 0 1-34 34H80a34 34 0 0 1-34-34z' }],
  box(76, 160, 70, 58, 12, '#BFE9DF'),
  box(236, 232, 66, 74, 12, '#FFE9B0'),
  box(84, 268, 58, 62, 12, '#FFD9E6'),
  street('M58 244H318', 15),
  street('M180 142V482', 15),
  street('M194 252L306 356', 9),
  street('M66 346L172 300', 9),
  [
    'path',
    {
      d: 'M110 346L180 312V244H262',
      stroke: violet,
      strokeWidth: 5,
      strokeDasharray: '1 11',
      strokeLinecap: 'round',
      fill: 'none',
    },
  ],
  dot(110, 347, 9, white),
  dot(110, 347, 6, violet),
  ...pin(264, 246, 74, strongPink),
  ...pin(128, 214, 40, Colors.secondary_100),
  ...pin(238, 416, 40, Colors.secondary_100),
  spark(330, 120, 12, yellow),
]);

const promotion = poster('#FFE6EE', '#FFD0DF', white, [
  ['path', { fill: yellow, d: 'M60 214l96-38 22 56-96 38z' }],
  ['path', { d: 'M98 208l12 30', stroke: '#855C00', strokeWidth: 2.5, strokeDasharray: '3 5' }],
  ['path', { fill: violet, d: 'M222 186l92 30-18 54-92-30z' }],
  strokes(icons.badgePercent, white, 30, 244, 211, 2),
  box(96, 300, 184, 166, 16, strongPink),
  box(84, 268, 208, 54, 14, '#E0487F'),
  box(170, 268, 36, 198, 0, white, 0.92),
  [
    'path',
    { fill: white, d: 'M188 268c-20-50-74-56-72-26 2 22 44 26 72 26zM188 268c20-50 74-56 72-26-2 22-44 26-72 26z' },
  ],
  [
    'path',
    { fill: '#FFD0DF', d: 'M182 262c-16-28-46-32-48-20 0 12 26 18 48 20zM194 262c16-28 46-32 48-20 0 12-26 18-48 20z' },
  ],
  spark(320, 150, 13, yellow),
  spark(48, 330, 10, aqua),
  dot(66, 160, 6, aqua),
  dot(332, 330, 6, violet),
  dot(190, 142, 5, strongPink),
]);

const terms = poster('#0A5860', '#0E7A7F', '#063F46', [
  box(92, 140, 192, 262, 22, 'rgba(12, 51, 58, 0.25)'),
  box(92, 132, 192, 262, 22, white),
  ...petals(126, 170, 15, Colors.aquaBlue, strongPink),
  box(152, 163, 92, 13, 6, ink),
  ...[208, 230, 252, 274, 296].map((y, at) => box(116, y, at % 2 ? 116 : 144, 8, 4, Colors.grey)),
  [
    'path',
    {
      d: 'M118 352c12-22 20-22 18-4s12 14 20-2 10 8 24 2',
      stroke: violet,
      strokeWidth: 3.5,
      strokeLinecap: 'round',
      fill: 'none',
    },
  ],
  dot(268, 378, 42, Colors.secondary_100),
  strokes(icons.check, white, 50, 243, 353, 2.6),
  spark(318, 156, 12, yellow),
  spark(56, 236, 9, aqua),
]);

const awning = (x: number, y: number, stripes: number, stripe: number): Shape[] =>
  Array.from({ length: stripes }, (_, at) => [
    'path',
    {
      fill: at % 2 ? '#FFD0DF' : strongPink,
      d: `M${x + at * stripe} ${y}h${stripe}v40a${stripe / 2} ${stripe / 2} 0 0 1 ${-stripe} 0z`,
    },
  ]);

/** A jar, bottle or tube in the shop's window. */
const goods = (x: number, y: number, w: number, h: number, color: string): Shape[] => [
  box(x + w * 0.25, y - h - 9, w * 0.5, 12, 3, ink),
  box(x, y - h, w, h, 6, color),
  box(x + w * 0.2, y - h * 0.62, w * 0.6, h * 0.28, 2, white, 0.85),
];

const plant = (x: number, y: number): Shape[] => [
  [
    'path',
    {
      fill: '#0FA69B',
      d: `M${x} ${y}c-26-14-30-44-14-62 16 14 20 40 14 62zM${x} ${y}c24-10 34-36 24-56-18 8-28 32-24 56z`,
    },
  ],
  ['path', { fill: '#F2643D', d: `M${x - 17} ${y - 4}h34l-5 32h-24z` }],
];

const shopFront: Drawing = {
  width,
  height,
  shapes: [
    box(0, 0, width, height, 0, '#D5F5F1'),
    dot(298, 254, 66, '#FFE08A'),
    ['path', { fill: white, opacity: 0.75, d: 'M34 300a18 18 0 0 1 20-18 26 26 0 0 1 48-4 20 20 0 0 1 24 22z' }],
    ['path', { fill: '#A8EDE6', d: 'M0 470V392h34v-38h44v50h30v66zM268 470v-96h36v-30h42v44h29v82z' }],
    box(0, 664, width, 148, 0, '#8FDDD5'),
    box(0, 664, width, 10, 0, '#6CCFC5'),
    box(58, 396, 260, 270, 10, white),
    box(84, 362, 208, 50, 14, ink),
    ['text', { x: 188, y: 396, fontSize: 24, fill: white }, 'tolvary'],
    box(76, 500, 130, 124, 8, '#E0F6F5'),
    box(76, 576, 130, 5, 0, '#A8EDE6'),
    ...goods(90, 576, 20, 38, strongPink),
    ...goods(118, 576, 26, 26, yellow),
    ...goods(152, 576, 16, 46, violet),
    ...goods(176, 576, 20, 32, aqua),
    ...goods(96, 624, 30, 22, violet),
    ...goods(138, 624, 18, 30, '#F2643D'),
    ...goods(168, 624, 26, 24, strongPink),
    box(224, 496, 76, 170, 8, aqua),
    box(234, 508, 56, 92, 6, '#E0F6F5'),
    dot(286, 618, 5, ink),
    ...awning(48.5, 430, 9, 31),
    ...plant(42, 638),
    ...plant(334, 638),
  ],
};

/** The pages between the splash picture and the shop, and pages with nothing to show. */
export const startPages = {
  icon_splash_no_network: scene(icons.wifiOff, 'sky'),
  icon_splash_maintenance: scene(icons.wrench, 'yellow'),
  icon_splash_force_update: scene(icons.cloudDownload, 'aqua'),
  noResult: scene(icons.searchX, 'sky'),
  splash_202311: splash(false),
  splash_tw_202311: splash(true),
  welcome_notification: notification,
  welcome_location: location,
  ...each(['welcome_promotion', 'welcome_promotion_th'], promotion),
  terms_agreement: terms,
  region_confirm_bg: shopFront,
  pointrove_qr_effect: { width: 36, height: 36, shapes: [spark(15, 21, 11, yellow), spark(28, 9, 6, aqua)] },
};
