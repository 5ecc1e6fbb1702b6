import { lookup } from '../lookup';
import { picture } from './svg';

/** Signs on a grid of 24, as strokes. */
const signs = lookup<Record<string, string>>({
  HOME: 'M2.5 6h11v10h-11zM13.5 9.5h4.5l3.5 3.5v3h-8M5 18a2 2 0 0 0 4 0M15.5 18a2 2 0 0 0 4 0',
  PICKUP_IN_STORE: 'M5 12v8h14v-8M10 20v-5h4v5M5 4h14l2 5a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0z',
  HOME_EXPRESS: 'M13.5 2.5 5 13.5h6l-.5 8 8.5-11h-6z',
});

/** The icon of a delivery method. */
export function drawDeliveryIcon(name: string): string | undefined {
  const strokes = signs[name];
  const look = 'fill="none" stroke="#00756D" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"';
  return strokes && picture(24, 24, `<path d="${strokes}" ${look}/>`);
}
