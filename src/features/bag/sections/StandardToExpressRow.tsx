/*
 * Asks the store for the movable lines whenever `useIsInFront` turns true, and shows a row that
 * opens the move screen if there is at least one. The answer comes through a callback into local
 * state, so nothing is drawn before it arrives. Three overlapping pictures preview the first
 * lines.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartModification } from '@/records/cart';
import { ProductUtils } from '@/rules/product/product-utils';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/**
 * Places for pictures, not lines: three circles are drawn even for a single line.
 */
const PLACES = [0, 1, 2];

/**
 * With one movable line, the first place shows its product and the other two show the group icon.
 * A line without a product gets the square icon.
 */
function pictureOf(modification?: CartModification) {
  if (!modification) return Images.icon_default_group();
  const product = modification.entry?.product;
  return product ? { uri: ProductUtils.getPDPProductCoverImage(product) } : Images.icon_default_square();
}

/** In the express bag: opens the lines of the standard bag that could be delivered by express too. */
export function StandardToExpressRow() {
  const [movable, setMovable] = useState<CartModification[]>([]);
  const isInFront = useIsInFront();
  // Lines may have been moved in the meantime, so they are asked for again on each return. The
  // previous row stays visible until the new answer replaces it.
  useEffect(() => {
    if (!isInFront) return;
    let isWanted = true;
    // The answer is untyped. Null, or an object without `cartModifications`, counts as an empty
    // list and hides the row.
    const onAnswer = (answer: unknown) =>
      isWanted && setMovable((answer as { cartModifications?: CartModification[] })?.cartModifications ?? []);
    dispatch(CartActions.validateEntriesCanMove({}, onAnswer));
    // An answer that arrives after this point is dropped, so a slow one can't overwrite that of a
    // later request.
    return () => {
      isWanted = false;
    };
  }, [isInFront]);

  if (movable.length === 0) return null;
  return (
    <CustomTouchableOpacity onPress={() => NavigationService.push('StandardToExpressBag')} style={styles.row}>
      <View style={styles.pictures}>
        {PLACES.map((at) => (
          <AppImage
            key={at}
            source={pictureOf(movable[at])}
            style={[styles.picture, { left: STEP * at, zIndex: -at }]}
          />
        ))}
      </View>
      <CustomText variant="body" style={styles.text}>
        {I18n.translate('cart_express_move_item_from_standard')}
      </CustomText>
      <AppImage source={Images.icon_arrow_gray()} style={styles.chevron} />
    </CustomTouchableOpacity>
  );
}

/**
 * With a step of 20, neighbouring circles of 36 overlap by 16, and the negative zIndex keeps the
 * earlier one on top. The container is 36 + 2 * 20 = 76 wide, just enough for three places, so a
 * change to PLACES needs a change there too.
 */
const SIDE = 36;
const STEP = 20;
const styles = StyleSheet.create({
  row: {
    paddingVertical: Spacing.small,
    paddingHorizontal: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  pictures: { width: SIDE + 2 * STEP, height: SIDE },
  picture: {
    position: 'absolute',
    width: SIDE,
    height: SIDE,
    borderWidth: Spacing.hairline,
    borderColor: Palette.divider,
    borderRadius: SIDE / 2,
    backgroundColor: Palette.surface,
  },
  text: { flex: 1 },
  chevron: { width: 16, height: 16 },
});
