import { MarketHelper } from '@/config/market-helper';
import type { Images } from '@/ui/pictures/images';

/** A picture of the app by its name: `Images[name]()` draws it. */
export type PictureName = Exclude<keyof typeof Images, 'modiface' | 'hair_ar'>;
/** An animated picture of a delivery, rendered by `DeliveryAnimation`. */
export type DeliveryAnimationName = 'home' | 'locker' | 'convenienceStore' | 'store';

interface Pictures {
  /** Any of these in a mode's type or code; the first matching row counts. */
  kinds: string[];
  animation: DeliveryAnimationName;
  plain: PictureName;
  selected: PictureName;
  checkout?: PictureName;
  /** In the express layout of Hong Kong. */
  express?: PictureName;
}

const pictures: Pictures[] = [
  {
    kinds: ['CROSSBORDERHOMEDELIVERY', 'HOME_XBORDER'],
    animation: 'home',
    plain: 'icon_home_delivery',
    selected: 'icon_home_delivery_selected',
  },
  {
    kinds: ['CROSSBORDER3PL', 'THREEPL'],
    animation: 'locker',
    plain: 'icon_sf_delivery',
    selected: 'icon_sf_locker_selected',
  },
  {
    kinds: ['HOME', 'XBORDER'],
    animation: 'home',
    plain: 'icon_home_delivery',
    selected: 'icon_home_delivery_selected',
    checkout: 'icon_checkout_home_delivery',
    express: 'icon_express_HDE_hk',
  },
  {
    kinds: ['CVS'],
    animation: 'convenienceStore',
    plain: 'icon_cvs_store',
    selected: 'icon_cvs_store_selected',
    express: 'icon_express_CCE_hk',
  },
  {
    kinds: ['PICKUP'],
    animation: 'store',
    plain: 'icon_cnc_store',
    selected: 'icon_cnc_store_selected',
    express: 'icon_express_CCE_hk',
  },
  // The mode's code, not its type, which is SF_LOCKER.
  { kinds: ['SFLOCKER'], animation: 'locker', plain: 'icon_sf_locker', selected: 'icon_sf_locker_selected' },
];

function picturesOf(kind: string | null | undefined): Pictures | undefined {
  const name = String(kind ?? '').toUpperCase();
  return pictures.find(({ kinds }) => kinds.some((part) => name.includes(part)));
}

/** The icon of a delivery mode by its type or code. */
export function getDeliveryMethodIcon(
  kind: string | null | undefined,
  inCheckout = false,
  _unused?: unknown,
  isSelected = false,
): PictureName {
  const row = picturesOf(kind);
  if (!row) return 'icon_default_square';
  if (row.express && MarketHelper.isShowHKExpressLayout()) return row.express;
  if (row.checkout && inCheckout) return row.checkout;
  return isSelected ? row.selected : row.plain;
}

export const getDeliveryMethodAnimatedIcon = (
  kind: string | null | undefined,
): DeliveryAnimationName | 'icon_default_square' => picturesOf(kind)?.animation ?? 'icon_default_square';
