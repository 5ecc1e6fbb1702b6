import { lookup } from '../lookup';
import { packs } from './shapes';
import { picture, roundLight, shade } from './svg';

/** The background and the sun of each market with its own greeting picture. */
const moods = lookup<Record<string, [ground: string, sun: string]>>({
  MY: ['#D5F5F1', '#FFE08A'],
  PH: ['#FFF3D1', '#FFC2A8'],
  TH: ['#FFE6EE', '#FFC2D6'],
});

const shelf = [
  { pack: packs.tube, colour: '#35CCC0', x: 92, scale: 0.56 },
  { pack: packs.polish, colour: '#CF1F66', x: 290, scale: 0.46 },
  { pack: packs.dropper, colour: '#F58FB0', x: 192, scale: 0.7 },
];

/** A full-page picture for the market choice: products on a round stage, with space for the greeting above. */
export function drawGreeting(country: string): string | undefined {
  if (!moods[country]) return undefined;
  const [ground, sun] = moods[country];
  const goods = shelf.map(({ pack, colour, x, scale }, at) => {
    const drawn = pack.draw({ body: `url(#body${at})`, cap: 'url(#cap)', ink: '#0C333A', colour: '#CF1F66' });
    // Packs are placed at the point 300, 500 of their own coordinate system.
    const place = `translate(${x} ${618 + at * 8}) scale(${scale}) translate(-300 -500)`;
    return `<defs>${roundLight(`body${at}`, colour)}</defs><g transform="${place}">${drawn}</g>`;
  });
  return picture(
    375,
    812,
    `<defs>${roundLight('cap', '#E6C27A')}</defs><rect width="375" height="812" fill="${ground}"/>
<circle cx="188" cy="470" r="178" fill="${sun}"/><circle cx="338" cy="300" r="20" fill="#FFF" opacity=".7"/>
<circle cx="34" cy="336" r="11" fill="#FFF" opacity=".8"/><rect y="620" width="375" height="192" fill="${shade(sun, 0.3)}"/>
<path d="M22 626v34a166 34 0 0 0 332 0v-34z" fill="${shade(ground, 0.3)}"/><ellipse cx="188" cy="626" rx="166" ry="34" fill="#FFF"/>
${goods.join('')}`,
  );
}
