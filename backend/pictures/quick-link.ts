import { lookup } from '../lookup';
import { picture, shade } from './svg';

/** Icons on a grid of 24, as strokes, each with its background colour. */
const signs = lookup<Record<string, [colour: string, strokes: string]>>({
  flash: ['#F0326E', 'M13.5 2.5 5 13.5h6l-.5 8 8.5-11h-6z'],
  coupon: ['#F58A1F', 'M3 6.5h18V10a2 2 0 0 0 0 4v3.5H3V14a2 2 0 0 0 0-4zM14.5 9.5l-5 5M9.6 9.6h.1M14.4 14.4h.1'],
  new: ['#8B5CF0', 'M10.5 5l2 6 6 2-6 2-2 6-2-6-6-2 6-2zM19 3v4M17 5h4'],
  best: ['#E9A800', 'M8 4h8v6a4 4 0 0 1-8 0zM8 6H4.5c0 3 1 4.5 3.6 5M16 6h3.5c0 3-1 4.5-3.6 5M12 14v5.5M8.5 20h7'],
  store: ['#12A89D', 'M5 12v8h14v-8M10 20v-5h4v5M5 4h14l2 5a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0z'],
  face: ['#EE6A9B', 'M3 8V3h5M16 3h5v5M21 16v5h-5M8 21H3v-5M9 9.5v1M15 9.5v1M8.5 14.5a4.5 4.5 0 0 0 7 0'],
  gift: ['#E5484D', 'M3.5 8h17v4h-17zM5 12v8.5h14V12M12 8v12.5M12 8C10 2 5 4 7.5 8M12 8c2-6 7-4 4.5 0'],
  lipstick: ['#C23FB5', 'M7.5 14h9v7h-9zM9 14v-3.5h6V14M10 10.5V6l4-3v7.5'],
  chat: ['#2F8FEA', 'M4 4.5h16v12h-9l-4.5 4v-4H4zM8.5 10.5h.1M12 10.5h.1M15.5 10.5h.1'],
  pharmacy: ['#2E9E5B', 'M9.5 4h5v5.5H20v5h-5.5V20h-5v-5.5H4v-5h5.5z'],
  parcel: ['#F58A1F', 'M12 3l8 4.5v9L12 21l-8-4.5v-9zM4 7.5l8 4.5 8-4.5M12 12v9'],
  leaf: ['#2E9E5B', 'M7 17C3 9 11 4 20 4c0 9-4 16-13 13zM4 20l10-10'],
  live: ['#5661E8', 'M3 6.5h12.5v11H3zM15.5 10.5 21 7.5v9l-5.5-3'],
});

/** The icon of a quick link: a white symbol on its own background colour. */
export function drawQuickLink(name: string): string | undefined {
  const [colour, strokes] = signs[name] ?? [];
  if (!colour) return undefined;
  const ground = `<linearGradient id="ground" x2=".6" y2="1"><stop stop-color="${shade(colour, 0.3)}"/><stop offset="1" stop-color="${colour}"/></linearGradient>`;
  return picture(
    48,
    48,
    `<defs>${ground}</defs><rect x="1" y="1" width="46" height="46" rx="17" fill="url(#ground)"/>` +
      `<path transform="translate(10.2 10.2) scale(1.15)" d="${strokes}" fill="none" stroke="#fff" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`,
  );
}

const smallSigns = lookup<Record<string, string>>({
  van: 'M2.5 6h11v10.5h-11zM13.5 9.5H18l3.5 3.5v3.5h-8M5 17.5a2 2 0 0 0 4 0M15 17.5a2 2 0 0 0 4 0',
  clock: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 7v5l3.5 2',
  parcel: 'M12 3l8 4.5v9L12 21l-8-4.5v-9zM4 7.5l8 4.5 8-4.5M12 12v9',
  place: 'M12 21c-4-4-7-7.5-7-11a7 7 0 0 1 14 0c0 3.5-3 7-7 11zM12 8a2 2 0 1 0 0 4 2 2 0 0 0 0-4z',
  card: 'M3 5.5h18v13H3zM3 10h18M6.5 15h4',
});

/** A single icon, which the app may tint: a delivery method or a payment method. */
export function drawSign(name: string): string | undefined {
  const strokes = smallSigns[name] ?? signs[name]?.[1];
  const look = 'fill="none" stroke="#0B7A75" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"';
  return strokes && picture(24, 24, `<path d="${strokes}" ${look}/>`);
}

/** The tile of a chat room: an icon on the right, over the colour that the app draws behind it. */
export function drawChatRoom(name: string): string | undefined {
  const strokes = signs[name]?.[1];
  const look = 'fill="none" stroke="#fff" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"';
  const rounds = '<g fill="#fff" opacity=".14"><circle cx="296" cy="60" r="78"/><circle cx="296" cy="60" r="48"/></g>';
  return (
    strokes && picture(360, 120, `${rounds}<path transform="translate(266 30) scale(2.5)" d="${strokes}" ${look}/>`)
  );
}
