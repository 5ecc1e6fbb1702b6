export const escapeText = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign] ?? sign);

export const picture = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const font = "font-family=\"Arial,Roboto,'Noto Sans CJK TC','Noto Sans Thai',sans-serif\"";

interface Style {
  size: number;
  colour: string;
  weight?: number;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
}

export const text = (
  x: number,
  y: number,
  words: string,
  { size, colour, weight = 400, anchor = 'middle', spacing = 0 }: Style,
) =>
  `<text x="${x}" y="${y}" ${font} font-size="${size}" font-weight="${weight}" fill="${colour}" text-anchor="${anchor}" letter-spacing="${spacing}">${escapeText(words)}</text>`;

/** Breaks words into lines of at most so many characters. */
export function lines(words: string, length: number): string[] {
  const result: string[] = [];
  for (const word of words.split(' ')) {
    const last = result.at(-1);
    if (last !== undefined && `${last} ${word}`.length <= length) result[result.length - 1] = `${last} ${word}`;
    else result.push(word);
  }
  return result;
}

const channel = (value: number) =>
  Math.max(0, Math.min(255, Math.round(value)))
    .toString(16)
    .padStart(2, '0');

/** Lighter (above 0, up to 1) or darker (below 0, down to -1). */
export function shade(colour: string, amount: number): string {
  const target = amount > 0 ? 255 : 0;
  const parts = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
  return `#${parts.map((part) => channel(part + (target - part) * Math.abs(amount))).join('')}`;
}

/** From left to right, as light falls on something round. */
export const roundLight = (id: string, colour: string) =>
  `<linearGradient id="${id}" x1="0" x2="1" y1="0" y2="0">${[
    [0, -0.16],
    [0.18, 0.28],
    [0.34, 0.12],
    [0.7, -0.04],
    [1, -0.24],
  ]
    .map(([at, light]) => `<stop offset="${at}" stop-color="${shade(colour, light ?? 0)}"/>`)
    .join('')}</linearGradient>`;
