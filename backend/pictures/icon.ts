import { categories } from '../shop/categories';
import { kinds } from '../shop/kinds';
import { packs } from './shapes';
import { picture } from './svg';

const tints = ['#E5F2EE', '#FBEDE0', '#F3E9F5', '#E6EFF8', '#FCE9EC', '#F1F3DD'];
const brandColour = '#2F6F62';

/** A category as the outline of one of its products, on a soft ground. */
export function drawIcon(code: string, query: Record<string, string>): string {
  const category = categories.get(code);
  const kind = kinds.find(
    (one) => one.category === category || one.category.parent === category || one.category.parent?.parent === category,
  );
  const place = [...categories.keys()].indexOf(code);
  const tint = tints[Math.max(0, place) % tints.length] ?? '#E5F2EE';
  const selected = query.selected !== undefined;
  const [body, cap] = selected ? ['#FFFFFF', '#CFE3DD'] : [brandColour, '#7FB0A4'];
  const pack = packs[kind?.shape ?? 'box'];
  return picture(
    160,
    160,
    `<circle cx="80" cy="80" r="78" fill="${selected ? brandColour : tint}"/>` +
      `<g transform="translate(20 16) scale(.2)">${pack.draw({ body, cap, ink: cap, colour: selected ? '#F2B84B' : '#F2B84B' })}</g>`,
  );
}
