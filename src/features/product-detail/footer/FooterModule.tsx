import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { BlockProps } from '../page/types';
import { MembersOnlyBanner } from './MembersOnlyBanner';

interface Props extends BlockProps {
  isHeart: boolean;
  onPressHeart: () => void;
  stepper: ReactNode;
  button: ButtonProps;
}

/** Explains why a product cannot be bought. */
const Strip = ({ textKey }: { textKey: string }) => (
  <View style={styles.strip}>
    <CustomText variant="body" color="textSecondary" numberOfLines={2} style={styles.stripText}>
      {I18n.translate(textKey)}
    </CustomText>
  </View>
);

/** The bar under the blocks: the wish-list heart, the quantity and the main button. A free gift is not for sale. */
export function FooterModule({ page, isHeart, onPressHeart, stepper, button }: Props) {
  const { variant, product, setting } = page;
  const isGuest = useAppSelector(() => !MemberSession.isLogin());
  const isForStampsOnly = ProductUtils.isEstampRedemptionEnable(variant) && !ProductUtils.canBuyByOriginPrice(variant);
  // Of the products in stock, only one that needs a prescription cannot be added.
  const needsPrescription = !setting.isSoldout && button.disabled;
  if (product.isFreeGift) return <Strip textKey="pdp_label_freeGift" />;
  return (
    <>
      {needsPrescription && <Strip textKey="pdp_label_prescriptionOnly" />}
      {isGuest && marketFacts().preOrdersForMembers && ProductUtils.getIsPreOrder(product) && <MembersOnlyBanner />}
      {isForStampsOnly && setting.isSoldout ? (
        <Strip textKey="eStamp_pdp_label_oos" />
      ) : (
        <View testID="pdp-footer" style={styles.bar}>
          {!isForStampsOnly && (
            <IconButton
              icon={isHeart ? Images.icon_product_fav_() : Images.icon_product_fav()}
              tintColor={isHeart ? Palette.price : Palette.text}
              label={I18n.translate(isHeart ? 'productTile_button_unwish' : 'productTile_button_wish')}
              onPress={onPressHeart}
              style={styles.heart}
            />
          )}
          {!setting.isSoldout && stepper}
          <Button {...button} isLarge style={[styles.button, button.style]} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // On a page that is zoomed in, the button has a line of its own.
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.smaller },
  // Its icon, not its press area, is aligned with the page's margin.
  heart: { marginLeft: -10, marginRight: -Spacing.smallest },
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 120, paddingHorizontal: Spacing.smaller },
  strip: {
    minHeight: Spacing.touch,
    paddingHorizontal: Spacing.small,
    justifyContent: 'center',
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.fill,
  },
  stripText: { textAlign: 'center' },
});
