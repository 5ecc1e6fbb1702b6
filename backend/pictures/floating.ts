import { fitText } from './fit-text';
import { drawQuickLink } from './quick-link';
import { picture, text } from './svg';

/** A small advertisement that floats over a page: an icon and words on a card that fills its place. */
export function drawFloating(icon: string, { title = '', line = '' }: Record<string, string>): string {
  const words = (y: number, row: string, most: number, colour: string, weight: number) =>
    text(108, y, row, { size: fitText(row, most, 208, 1).size, colour, weight, anchor: 'start' });
  return picture(
    340,
    150,
    '<rect x="2" y="6" width="336" height="144" rx="48" fill="#0C333A" opacity=".14"/>' +
      '<rect x="2" y="0" width="336" height="144" rx="48" fill="#063F47"/>' +
      `<g transform="translate(24 37) scale(1.46)">${drawQuickLink(icon) ?? ''}</g>` +
      words(68, title, 34, '#FFFFFF', 700) +
      words(102, line, 24, '#A8EDE6', 500),
  );
}
