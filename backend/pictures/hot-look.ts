import { MODEL_GROUND, modelLayers } from '@/platform/try-on/face';
import { hotLooks } from '../shop/hot-looks';
import { picture } from './svg';

/** The try-on's drawn face with a hot look. */
export function drawHotLook(id: string): string | undefined {
  const shades = hotLooks.find((look) => look.id === id)?.shades;
  if (!shades) return undefined;
  const look = Object.fromEntries(Object.entries(shades).map(([part, color]) => [part, { color, strength: 0.9 }]));
  const paths = [...MODEL_GROUND, ...modelLayers(look)].map(({ d, color, opacity, width }) => {
    const paint = width ? `fill="none" stroke="${color}" stroke-width="${width}"` : `fill="${color}"`;
    return `<path d="${d}" opacity="${opacity}" ${paint}/>`;
  });
  return picture(300, 300, `<g transform="translate(-30 -80)">${paths.join('')}</g>`);
}
