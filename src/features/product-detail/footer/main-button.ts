import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import type { ButtonProps } from '@/ui/buttons/Button';
import { Images } from '@/ui/pictures/images';
import { Colors, Palette } from '@/ui/tokens/design-tokens';
import type { AbTestSettings } from '../page/ab-test-settings';
import type { ProductPage } from '../page/types';

export interface ButtonFacts {
  page: Pick<ProductPage, 'setting' | 'subscribeOption' | 'pendingVariantCode'>;
  market: string | undefined;
  isExpressLayout: boolean;
  /** The member has asked to be notified about the variant. */
  isNotify: boolean;
  look: AbTestSettings;
  onAdd: () => void;
  onNotifyMe: () => void;
}

function notifyMe({ market, isNotify, onNotifyMe }: ButtonFacts): ButtonProps {
  const isDone = isNotify && !marketFacts(market).keepsStockNotices;
  return {
    label: I18n.translate('pdp_button_notifyMe'),
    icon: Images.icon_shoppingbag(),
    disabled: isDone,
    inkColor: Palette.onBrand,
    style: !isDone && { backgroundColor: Palette.brand },
    onPress: onNotifyMe,
  };
}

function addToBag({ page: { setting, subscribeOption }, market, isExpressLayout, look, onAdd }: ButtonFacts) {
  const usualLabel = isExpressLayout ? 'express_layout_pdp_addToCart' : 'pdp_button_addToBag';
  const usualIcon = isExpressLayout ? Images.icon_express_bag() : Images.icon_shoppingbag();
  const usualGround = isExpressLayout ? Colors.expressLayoutThemeYellow : look.app_pdp_add_to_cart_bg_colour;
  const disabled =
    marketFacts(market).needsPrescription && setting.isPrescription && !isExpressLayout && !subscribeOption;
  return {
    label: I18n.translate(setting.isPreOrder ? 'pdp_button_preOrder' : usualLabel),
    icon: subscribeOption ? Images.subscription_add_icon() : usualIcon,
    disabled,
    inkColor: isExpressLayout ? Palette.text : look.app_pdp_add_to_cart_text_colour,
    style: !disabled && { backgroundColor: subscribeOption ? Palette.price : usualGround },
    onPress: onAdd,
  };
}

/** The button of the footer and of the variant sheet. It ignores presses while another variant is loading. */
export const mainButton = (facts: ButtonFacts): ButtonProps => ({
  ...(facts.page.setting.isSoldout ? notifyMe(facts) : addToBag(facts)),
  isBusy: Boolean(facts.page.pendingVariantCode),
});
