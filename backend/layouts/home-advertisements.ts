import type { Advertisement } from '@/records/advertisement';
import type { Call } from '../call';
import type { Shop } from '../state/shop';
import { campaigns } from './campaigns';
import { words } from './home-texts';
import { appLink, banner } from './layout';

const type = 'FULL_SCREEN_AD';

function picture(call: Call): Advertisement[] {
  return campaigns.slice(0, 1).map(({ code, path, id, title, line }) => ({
    type,
    ladingTarget: appLink(call, path, id),
    image: call.origin + banner(call, code, title, line, 1000),
    title: call.text(title),
  }));
}

function coupon(call: Call): Advertisement {
  const [title, description, buttonText] = ['gift', 'giftLine', 'giftButton'].map((name) => call.text(words(name)));
  return { type, ladingTarget: appLink(call, 'REMCOUP', 'WELCOME10'), title, description, buttonText };
}

function floating(call: Call): Advertisement {
  const [title, description] = [call.text(words('skinCheck')), call.text(words('skinCheckLine'))];
  const image = `${call.origin}/medias/floating/face.svg?${new URLSearchParams({ title, line: description })}`;
  return { type: 'FLOATING_POPUP_AD', ladingTarget: appLink(call, 'SKIN_ANALYZER'), image, title, description };
}

/** Members and guests who have seen their pop-up since the shop was last reset. */
const greeted = new WeakMap<Shop, Set<string>>();

function isFirstVisit({ shop, market, member }: Call): boolean {
  const visitors = greeted.get(shop) ?? new Set();
  const visitor = `${market.id} ${member?.uid}`;
  const isFirst = !visitors.has(visitor);
  greeted.set(shop, visitors.add(visitor));
  return isFirst;
}

/**
 * Overlays on the home, for a few shoppers only: elite members in every market get a picture and the floating
 * advertisement, guests in the Philippines a coupon. Pop-ups only appear on the first visit. Elite members in the
 * Philippines get the coupon instead of the picture, and at every visit: the app knows when they have it.
 */
export function advertisements(call: Call): Advertisement[] {
  const hasCoupon = call.market.id === 'tvyph';
  if (call.member?.group !== 'elite') return !call.member && hasCoupon && isFirstVisit(call) ? [coupon(call)] : [];
  if (hasCoupon) return [floating(call), coupon(call)];
  return [floating(call), ...(isFirstVisit(call) ? picture(call) : [])];
}
