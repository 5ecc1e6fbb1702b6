import { marketFacts } from '@/config/market-facts';
import type { MarketFacts } from '@/config/markets';
import { dot, type Hue, type Icon, line, scene } from '@/ui/pictures/compose';
import type { Drawing } from '@/ui/pictures/drawing';
import * as icons from '@/ui/pictures/page-icons';

const guestPictures: Record<MarketFacts['guestPicture'], [Icon, Hue]> = {
  bag: [icons.shoppingBag, 'aqua'],
  flower: [icons.flower, 'pink'],
  sparkles: [icons.sparkles, 'sky'],
  gift: [icons.gift, 'yellow'],
  sun: [icons.sun, 'yellow'],
  ticket: [icons.ticketPercent, 'pink'],
  leaf: [icons.leaf, 'aqua'],
  droplets: [icons.droplets, 'sky'],
};

/** Each market has its own picture for guests. */
export const welcomePicture = (market: string): Drawing => scene(...guestPictures[marketFacts(market).guestPicture]);

export const faceIcon = line(icons.scanFace);

const apple =
  'M25 19.5c1.5 0 2.6-1.2 4.8-1.2 1.7 0 3.3.9 4.3 2.4-3.5 2.1-3 7 .7 8.5-1.3 3.2-3.3 6.3-5.5 6.3-1.6 0-2.4-1-4.3-1s-2.8 1-4.3 1c-2.7 0-5.9-5.7-5.9-10.2 0-4.4 2.8-7 5.8-7 2 0 3 1.2 4.4 1.2zM25 18c-.2-2.7 1.9-5.3 4.7-5.5.3 2.8-2.1 5.5-4.7 5.5z';

/** Apple allows its logo in black and white only. */
export const appleButton = (isInverted = false): Drawing => ({
  width: 50,
  height: 50,
  shapes: [
    dot(25, 25, 25, isInverted ? 'white' : 'black'),
    ['path', { d: apple, fill: isInverted ? 'black' : 'white' }],
  ],
});
