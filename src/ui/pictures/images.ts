import { I18n } from '@/config/language/i18n';
import { Colors } from '../tokens/colors';
import { beauty } from './beauty';
import { label } from './compose';
import { controls } from './controls';
import type { Drawing } from './drawing';
import { illustrations } from './illustrations';
import { orders } from './orders';
import { shop } from './shop';
import { startPages } from './start-pages';

type Getters<Pictures> = { readonly [Key in keyof Pictures]: () => Drawing };

export const getters = <const Pictures extends object>(pictures: Pictures) =>
  Object.fromEntries(
    Object.entries<Drawing>(pictures as Record<string, Drawing>).map(([key, drawing]) => [key, () => drawing]),
  ) as Getters<Pictures>;

/** The app's own pictures, each as a source for AppImage: `<AppImage source={Images.icon_close()} />`. */
export const Images = {
  ...getters({ ...controls, ...shop, ...illustrations, ...startPages, ...beauty }),
  // Labels with words are drawn on demand, in the shopper's language.
  icon_memberOnly: () => label(I18n.translate('productTile_sign_memberOnly'), Colors.purpleBlue),
  logo_standard_to_express_hk: () => label(I18n.translate('home_button_express'), Colors.deepBlue),
  icon_onlyTolvary: () => label(I18n.translate('productTile_sign_ownBrand'), Colors.tolvarGreen),
};

/** The pictures of the order pages, in the same way. */
export const OrderHistoryImages = getters(orders);
