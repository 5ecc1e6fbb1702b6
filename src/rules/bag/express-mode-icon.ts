/*
 * Picks an icon name by where the icon is shown; an unknown place gives undefined, so callers must
 * cope with having no icon.
 */
import { shownLanguage } from '@/config/language/shown-language';
import { marketFacts } from '@/config/market-facts';
import type { PictureName } from './delivery-pictures';

function standardToExpress(): PictureName {
  // The pair holds the logo suffix for English first, then for any other language; without a pair
  // both are 'en'. An unknown shown language takes the second.
  const [english, own] = marketFacts().expressLogos ?? ['en', 'en'];
  return `logo_standard_to_express_${shownLanguage()?.plain === 'en' ? english : own}`;
}

/** The market's icon for express delivery. */
export function expressModeIcon(place: string): PictureName | undefined {
  const { hasLightningDelivery } = marketFacts();
  switch (place) {
    case 'stand_home_icon':
      return standardToExpress();
    case 'express_logo':
      return hasLightningDelivery ? 'logo_standard_to_express_tw' : 'icon_express_mode_hk';
    case 'pdp_delivery_method_logo':
      return hasLightningDelivery ? 'logo_Express_Delivery_tw' : 'icon_express_mode_hk';
    default:
      return undefined;
  }
}
