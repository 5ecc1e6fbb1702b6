import { marketFacts } from '@/config/market-facts';
import type { CartWsDTO, ZoneDeliveryModeValue as Option } from '@/records/cart';
import { lower } from '@/rules/bag/amounts';
import { isExpressDeliveryMethod } from '@/rules/bag/delivery-class';

/** What the standard bag's delivery options depend on. */
export interface Situation {
  cart: CartWsDTO;
  market: string;
  hasLockers: boolean;
}

const isExpress = ({ deliveryMode }: Option) => ['PICKUP_EXPRESS', 'HOME_EXPRESS'].includes(deliveryMode?.type ?? '');

/** Pickup is one option for all zones; all others have one option for each zone. */
export const optionKey = ({ deliveryMode, zone }: Option): string =>
  deliveryMode?.type === 'PICKUP_IN_STORE'
    ? deliveryMode.type
    : `${zone?.code?.replaceAll('-', '') ?? ''}${deliveryMode?.type ?? ''}`;

const order = ['home', 'pickup', 'convenienceStore', 'locker', 'crossBorder'] as const;

export function kindOf(option: Option, { market, hasLockers }: Situation): (typeof order)[number] | undefined {
  const has = (part: string) => lower(option.deliveryMode?.code).includes(part);
  const { deliversToMacau } = marketFacts(market);
  if (has('cvs')) return 'convenienceStore';
  if (deliversToMacau && has('macau')) return undefined;
  if (has('pickup')) return 'pickup';
  if ((has('xborder') && (has('home') || has('threepl'))) || has('crossborder')) return 'crossBorder';
  if (marketFacts(market).hasLockers && hasLockers && has('sf')) return 'locker';
  return 'home';
}

/** Without express modes, except Macau's. Of two with the same key the later one replaces the first. */
export function filterZoneDeliveryMode(offered: Option[]): Option[] {
  const standard = offered.filter((option) => option.zone?.code === 'mo' || !isExpress(option));
  return [...new Map(standard.map((option) => [optionKey(option), option])).values()];
}

/** The options of the standard bag in their order. */
export function sortedOptions(offered: Option[], situation: Situation, { withInactive = false } = {}): Option[] {
  const options = filterZoneDeliveryMode(offered).filter((option) => option.active || withInactive);
  // While the cart has an express mode, lockers stand among the home deliveries.
  const hasLockers = situation.hasLockers && !isExpressDeliveryMethod(situation.cart.deliveryMode);
  return order.flatMap((kind) => options.filter((option) => kindOf(option, { ...situation, hasLockers }) === kind));
}

/** The option has the cart's mode and zone: the strip opens at it. */
export function isCartsOption({ deliveryMode, zone }: Option, { cart, hasLockers }: Situation): boolean {
  const isSameMode = deliveryMode?.code === cart.deliveryMode?.code;
  if (isSameMode && lower(cart.deliveryMode?.type).includes('pickup')) return true;
  if (isSameMode && zone?.code === cart.deliveryZone?.code) return true;
  return hasLockers && cart.deliveryZone?.code === 'sf' && deliveryMode?.code === 'SFLOCKER';
}

/** Whether an option is highlighted. Malaysia distinguishes home deliveries by zone, Indonesia never does. */
export function isHighlighted(option: Option, situation: Situation): boolean {
  const { cart, market } = situation;
  const code = option.deliveryMode?.code ?? '';
  const cartCode = cart.deliveryMode?.code ?? '';
  const isHome = code.includes('HomeDelivery');
  if (marketFacts(market).hasHomeZones && isHome && cartCode.includes('HomeDelivery')) {
    return cart.selectedZone?.code === option.zone?.code;
  }
  if (marketFacts(market).narrowsDeliveryModes && code === cartCode) return true;
  return isCartsOption(option, situation) || (isHome && cartCode.includes('HomeExpressDelivery'));
}
