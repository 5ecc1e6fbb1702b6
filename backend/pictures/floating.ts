import { drawQuickLink } from './quick-link';
import { picture, text } from './svg';
import { setIn } from './wrap';

/** A small advertisement that floats over a page: an icon and words on a pill, at the lower edge of its place. */
export function drawFloating(icon: string, { title = '', line = '' }: Record<string, string>): string {
  const words = (y: number, row: string, most: number, colour: string, weight: number) =>
    text(100, y, row, { size: setIn(row, most, 216, 1).size, colour, weight, anchor: 'start' });
  return picture(
    340,
    150,
    '<rect x="4" y="58" width="332" height="92" rx="46" fill="#0C333A" opacity=".14"/>' +
      '<rect x="4" y="52" width="332" height="92" rx="46" fill="#063F47"/>' +
      `<g transform="translate(24 66) scale(1.34)">${drawQuickLink(icon) ?? ''}</g>` +
      words(95, title, 32, '#FFFFFF', 700) +
      words(124, line, 22, '#A8EDE6', 500),
  );
}
