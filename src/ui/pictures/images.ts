import { I18n } from '@/config/language/i18n';
import { Colors } from '../tokens/colors';
import { label } from './compose';
import { controls } from './controls';
import { getters } from './getters';
import { shop } from './shop';
import { startPages } from './start-pages';

/**
 * The app's own pictures, each as a source for AppImage: `<AppImage source={Images.icon_close()} />`. Those of single
 * pages, orders and beauty services are apart, as `PageImages`, `OrderHistoryImages` and `BeautyImages`: the start does
 * not load them.
 */
export const Images = {
  ...getters({ ...controls, ...shop, ...startPages }),
  // Labels with words are drawn on demand, in the shopper's language.
  icon_memberOnly: () => label(I18n.translate('productTile_sign_memberOnly'), Colors.purpleBlue),
  logo_standard_to_express_hk: () => label(I18n.translate('home_button_express'), Colors.deepBlue),
  icon_onlyTolvary: () => label(I18n.translate('productTile_sign_ownBrand'), Colors.tolvarGreen),
};
