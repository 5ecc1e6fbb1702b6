import type { Shape } from '../shop/kinds';
import { shade } from './svg';

/** The area of a pack's label. */
export interface Label {
  x: number;
  y: number;
  width: number;
}

export interface Pack {
  /** Drawn on 600 x 600, standing on the line y = 500. `body`, `cap` and `ink` refer to gradients and colours. */
  draw(paint: { body: string; cap: string; ink: string; colour: string }): string;
  label: Label;
  /** Half the width of its shadow. */
  shadow: number;
}

const box = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const glow = (x: number, y: number, width: number, height: number) =>
  box(x, y, width, height, width / 2, 'rgba(255,255,255,.35)');

export const packs: Record<Shape, Pack> = {
  tube: {
    draw: ({ body, cap }) =>
      path('M216 120 H384 L368 410 Q367 420 356 420 H244 Q233 420 232 410 Z', body) +
      box(214, 104, 172, 22, 4, body) +
      box(238, 418, 124, 82, 10, cap) +
      glow(252, 150, 12, 230),
    label: { x: 300, y: 230, width: 130 },
    shadow: 80,
  },
  bottle: {
    draw: ({ body, cap }) =>
      box(262, 90, 76, 74, 10, cap) +
      path(
        'M268 160 H332 V176 Q392 186 392 240 V472 Q392 500 364 500 H236 Q208 500 208 472 V240 Q208 186 268 176 Z',
        body,
      ) +
      glow(228, 246, 12, 210),
    label: { x: 300, y: 300, width: 150 },
    shadow: 104,
  },
  pump: {
    draw: ({ body, cap }) =>
      path('M286 74 H352 Q366 74 366 90 H310 V140 H290 V90 Q286 88 286 74 Z', cap) +
      box(262, 132, 76, 40, 8, cap) +
      box(214, 170, 172, 330, 26, body) +
      glow(232, 200, 12, 260),
    label: { x: 300, y: 280, width: 148 },
    shadow: 98,
  },
  jar: {
    draw: ({ body, cap }) =>
      box(168, 250, 264, 76, 14, cap) +
      path('M176 326 H424 V452 Q424 500 376 500 H224 Q176 500 176 452 Z', body) +
      glow(196, 344, 12, 116),
    label: { x: 300, y: 388, width: 210 },
    shadow: 136,
  },
  dropper: {
    draw: ({ body, cap, colour }) =>
      box(280, 92, 40, 76, 18, shade(colour, -0.5)) +
      box(262, 160, 76, 54, 8, cap) +
      path('M264 212 H336 Q384 222 384 270 V470 Q384 500 354 500 H246 Q216 500 216 470 V270 Q216 222 264 212 Z', body) +
      glow(234, 276, 12, 180),
    label: { x: 300, y: 330, width: 140 },
    shadow: 96,
  },
  spray: {
    draw: ({ body, cap }) =>
      path('M256 96 Q256 84 268 84 H332 Q344 84 344 96 V190 H256 Z', cap) +
      path('M232 204 Q232 186 250 186 H350 Q368 186 368 204 V476 Q368 500 344 500 H256 Q232 500 232 476 Z', body) +
      glow(248, 220, 11, 240),
    label: { x: 300, y: 286, width: 122 },
    shadow: 80,
  },
  stick: {
    draw: ({ body, cap }) =>
      box(244, 130, 112, 170, 18, cap) + box(236, 296, 128, 204, 16, body) + glow(252, 316, 10, 160),
    label: { x: 300, y: 366, width: 112 },
    shadow: 76,
  },
  lipstick: {
    draw: ({ body, cap, colour }) =>
      path('M268 250 V150 Q300 96 332 128 V250 Z', colour) +
      box(260, 240, 80, 70, 4, '#D9B56C') +
      box(248, 300, 104, 200, 8, body) +
      glow(262, 318, 9, 160) +
      box(400, 330, 96, 170, 8, cap),
    label: { x: 300, y: 380, width: 92 },
    shadow: 130,
  },
  pencil: {
    draw: ({ body, cap, colour }) =>
      `<g transform="rotate(24 300 320)">${box(276, 110, 48, 210, 14, cap)}${box(272, 314, 56, 190, 12, body)}${path(
        'M288 110 L300 70 L312 110 Z',
        colour,
      )}${glow(282, 330, 8, 150)}</g>`,
    label: { x: 452, y: 250, width: 140 },
    shadow: 90,
  },
  compact: {
    draw: ({ body, cap, colour }) =>
      `<circle cx="300" cy="232" r="128" fill="${cap}"/><circle cx="300" cy="232" r="104" fill="rgba(255,255,255,.55)"/>` +
      `<ellipse cx="300" cy="430" rx="142" ry="70" fill="${body}"/><ellipse cx="300" cy="418" rx="112" ry="50" fill="${colour}"/>` +
      `<ellipse cx="282" cy="408" rx="52" ry="18" fill="rgba(255,255,255,.25)"/>`,
    label: { x: 300, y: 226, width: 150 },
    shadow: 140,
  },
  palette: {
    draw: ({ body, colour }) =>
      box(140, 190, 320, 310, 20, body) +
      [0, 1, 2, 3, 4, 5]
        .map((at) =>
          box(164 + (at % 3) * 94, 322 + Math.floor(at / 3) * 82, 84, 72, 10, shade(colour, 0.45 - at * 0.17)),
        )
        .join(''),
    label: { x: 300, y: 248, width: 260 },
    shadow: 166,
  },
  polish: {
    draw: ({ body, cap, colour }) =>
      box(272, 116, 56, 196, 14, cap) +
      box(226, 300, 148, 200, 30, colour) +
      glow(244, 330, 12, 136) +
      box(252, 380, 96, 66, 4, body),
    label: { x: 300, y: 404, width: 90 },
    shadow: 84,
  },
  tint: {
    draw: ({ body, cap, colour }) =>
      box(256, 100, 72, 178, 12, cap) +
      box(248, 272, 88, 228, 16, colour) +
      glow(262, 300, 10, 170) +
      box(248, 340, 88, 96, 0, body) +
      box(408, 96, 44, 180, 10, cap) +
      box(426, 270, 8, 130, 3, '#C9CBD6') +
      path('M420 394 H440 L444 452 Q430 474 418 456 Z', shade(colour, -0.12)),
    label: { x: 292, y: 370, width: 84 },
    shadow: 120,
  },
  mascara: {
    draw: ({ body, cap }) =>
      box(272, 196, 44, 40, 6, '#C9CBD6') +
      box(250, 226, 88, 274, 18, cap) +
      glow(264, 254, 10, 220) +
      box(250, 330, 88, 106, 0, body) +
      box(406, 96, 48, 176, 14, cap) +
      box(426, 268, 8, 50, 3, '#C9CBD6') +
      box(413, 312, 34, 130, 16, '#2B2A33') +
      [0, 1, 2, 3, 4, 5, 6].map((at) => box(408, 324 + at * 16, 44, 4, 2, '#2B2A33')).join(''),
    label: { x: 294, y: 362, width: 84 },
    shadow: 120,
  },
  sachet: {
    draw: ({ body, cap }) =>
      box(180, 120, 240, 380, 8, body) +
      box(180, 120, 240, 26, 4, cap) +
      box(180, 474, 240, 26, 4, cap) +
      path('M200 330 Q300 270 400 350 V470 H200 Z', 'rgba(255,255,255,.28)'),
    label: { x: 300, y: 230, width: 200 },
    shadow: 126,
  },
  box: {
    draw: ({ body, cap }) => path('M396 150 L444 178 V488 L396 500 Z', cap) + box(176, 150, 222, 350, 4, body),
    label: { x: 286, y: 260, width: 190 },
    shadow: 146,
  },
  pack: {
    draw: ({ body, cap }) =>
      path('M158 210 Q300 176 442 210 L456 476 Q300 524 144 476 Z', body) +
      path('M158 210 Q300 176 442 210 L438 244 Q300 212 162 244 Z', cap) +
      `<ellipse cx="300" cy="446" rx="118" ry="26" fill="rgba(255,255,255,.3)"/>`,
    label: { x: 300, y: 310, width: 240 },
    shadow: 160,
  },
  pills: {
    draw: ({ body, cap }) =>
      box(214, 130, 172, 84, 12, cap) + box(202, 208, 196, 292, 30, body) + glow(220, 236, 12, 230),
    label: { x: 300, y: 300, width: 172 },
    shadow: 110,
  },
  brush: {
    draw: ({ body, cap, colour }) =>
      path('M256 110 Q300 60 344 110 L336 216 H264 Z', shade(colour, -0.35)) +
      box(266, 210, 68, 74, 6, cap) +
      path('M270 284 H330 L318 486 Q300 506 282 486 Z', body),
    label: { x: 440, y: 330, width: 150 },
    shadow: 52,
  },
  toothbrush: {
    draw: ({ body, cap, colour }) =>
      [0, 1, 2, 3, 4, 5].map((at) => box(316, 84 + at * 17, 44, 14, 4, shade(colour, at % 2 ? 0.7 : 0.35))).join('') +
      path(
        'M288 92 Q288 72 304 72 Q320 72 320 92 V190 Q320 204 314 214 L318 476 Q318 500 300 500 Q282 500 282 476 L294 214 Q288 204 288 190 Z',
        body,
      ) +
      box(291, 300, 18, 130, 9, cap),
    label: { x: 440, y: 330, width: 150 },
    shadow: 52,
  },
  razor: {
    draw: ({ body, cap, colour }) =>
      box(206, 92, 188, 62, 14, cap) +
      [0, 1, 2].map((row) => box(220, 104 + row * 14, 160, 6, 3, '#E9EDF2')).join('') +
      path('M284 152 H316 L326 214 H274 Z', shade(colour, -0.2)) +
      path('M274 210 H326 Q338 330 322 486 Q300 508 278 486 Q262 330 274 210 Z', body) +
      box(292, 300, 16, 130, 8, cap),
    label: { x: 448, y: 330, width: 150 },
    shadow: 56,
  },
  roller: {
    draw: ({ body, cap, colour }) =>
      `<rect x="222" y="84" width="156" height="70" rx="34" fill="${shade(colour, 0.35)}"/>` +
      box(240, 96, 110, 10, 5, 'rgba(255,255,255,.5)') +
      path(
        'M210 112 H222 V126 H218 V176 Q218 190 232 190 H290 V214 H310 V190 H368 Q382 190 382 176 V126 H378 V112 H390 V178 Q390 204 366 204 H234 Q210 204 210 178 Z',
        '#D9B56C',
      ) +
      box(278, 208, 44, 230, 18, body) +
      box(270, 440, 60, 60, 24, cap),
    label: { x: 448, y: 330, width: 150 },
    shadow: 60,
  },
  dryer: {
    draw: ({ body, cap, colour }) =>
      path('M268 250 H346 L362 476 Q364 500 340 500 H300 Q278 500 276 478 Z', body) +
      path('M150 130 L196 118 V262 L150 250 Z', cap) +
      path('M190 112 H360 Q446 112 446 190 Q446 268 360 268 H190 Z', body) +
      `<circle cx="372" cy="190" r="50" fill="${cap}"/><circle cx="372" cy="190" r="30" fill="${shade(colour, 0.4)}"/>` +
      box(298, 300, 18, 52, 9, cap),
    label: { x: 262, y: 176, width: 110 },
    shadow: 76,
  },
  straightener: {
    draw: ({ body, cap, colour }) =>
      `<g transform="rotate(-7 300 480)">${path('M258 480 L232 96 Q232 80 248 80 H266 L292 480 Z', body)}${box(254, 96, 12, 150, 5, shade(colour, 0.3))}</g>` +
      `<g transform="rotate(7 300 480)">${path('M308 480 L334 80 H352 Q368 80 368 96 L342 480 Z', body)}${box(334, 96, 12, 150, 5, shade(colour, 0.3))}</g>` +
      box(252, 446, 96, 54, 20, cap),
    label: { x: 470, y: 330, width: 140 },
    shadow: 70,
  },
  giftbox: {
    draw: ({ body, cap, colour }) =>
      path('M300 214 Q214 206 208 160 Q208 124 248 132 Q284 142 300 214 Z', shade(colour, -0.1)) +
      path('M300 214 Q386 206 392 160 Q392 124 352 132 Q316 142 300 214 Z', colour) +
      box(160, 272, 280, 228, 8, body) +
      box(146, 212, 308, 66, 8, cap) +
      box(282, 212, 36, 78, 0, colour) +
      box(282, 462, 36, 38, 0, colour),
    label: { x: 300, y: 330, width: 230 },
    shadow: 162,
  },
  device: {
    draw: ({ body, cap }) =>
      `<circle cx="300" cy="190" r="94" fill="${body}"/><circle cx="300" cy="190" r="62" fill="${cap}"/>` +
      `<circle cx="300" cy="190" r="34" fill="rgba(255,255,255,.4)"/>` +
      path('M262 270 H338 L350 470 Q350 500 320 500 H280 Q250 500 250 470 Z', body) +
      `<circle cx="300" cy="330" r="13" fill="${cap}"/>`,
    label: { x: 300, y: 400, width: 84 },
    shadow: 70,
  },
  flacon: {
    draw: ({ body, cap }) =>
      box(264, 120, 72, 82, 8, cap) +
      box(278, 196, 44, 26, 2, '#D9B56C') +
      box(196, 218, 208, 282, 18, body) +
      glow(214, 240, 10, 236) +
      box(212, 420, 176, 64, 8, 'rgba(255,255,255,.22)'),
    label: { x: 300, y: 320, width: 170 },
    shadow: 116,
  },
};
