/*
 * Draws a two-position sheet with the voucher's title and value in a pressable header, and its
 * conditions, details and terms link in a scrolling body. The sheet itself owns the position: a
 * header press asks it to snap, a pull moves it directly, and both report back through onChange,
 * which updates the expanded state. That state in turn decides where the next press goes and what
 * assistive technology is told.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { useBottomInset } from '@/ui/layout/use-insets';
import { Sheet, type SheetHandle, SheetScrollView } from '@/ui/overlays/Sheet';
import { SheetGrip } from '@/ui/overlays/SheetGrip';
import { CustomText } from '@/ui/text/CustomText';
import { HighlightTextWithAction } from '@/ui/text/HighlightTextWithAction';
import { Palette, Spacing, TextStyles, Theme } from '@/ui/tokens/design-tokens';
import { openCouponTerms } from './open-terms';
import type { VoucherInfo } from './wording';

/** The height of the part that the sheet always covers. */
export const COLLAPSED_HEIGHT = Theme.zeplinSize(150);

/** At the foot of a code's page; it never closes. A pull, or a press on its header, shows the conditions. */
export function EWalletCouponQRCodeBottomSheet({ item }: { item: VoucherInfo }) {
  // Used by the header press to move the sheet without setting the state itself.
  const sheet = useRef<SheetHandle>(null);
  const [isExpanded, setExpanded] = useState(false);
  // Caps the open sheet at 85% of the window, so 680 for a window height of 800. Longer content
  // scrolls in the body.
  const tallest = useWindowDimensions().height * 0.85;
  // An item with details gets the taller design size, 655 instead of 225. The bottom inset is
  // added before the cap applies, so the sum can't exceed it.
  const expandedHeight = Math.min(tallest, Theme.zeplinSize(item.details ? 655 : 225) + useBottomInset());
  // This exact string both ends the text below and is the key that marks the link in it. If the
  // two differed, no matching words would be left to press.
  const terms = I18n.translate('ewallet_coupon_redeem_desc_url');
  // The order of the snap points matters: index 0 is collapsed and index 1 expanded, and both
  // onChange and the header press rely on that.
  return (
    <Sheet
      ref={sheet}
      snapPoints={[COLLAPSED_HEIGHT, expandedHeight]}
      enablePanDownToClose={false}
      backdropComponent={undefined}
      onChange={(index) => setExpanded(index === 1)}
    >
      <CustomTouchableOpacity
        aria-expanded={isExpanded}
        onPress={() => sheet.current?.snapToIndex(isExpanded ? 0 : 1)}
        style={styles.head}
      >
        <SheetGrip />
        {!!item.title && (
          <CustomText variant="heading" numberOfLines={2} style={styles.centred}>
            {item.title}
          </CustomText>
        )}
        <CustomText variant="headline" color="price" style={styles.centred}>
          {item.value}
        </CustomText>
      </CustomTouchableOpacity>
      <SheetScrollView contentContainerStyle={styles.body}>
        <CustomText variant="body" color="textSecondary" style={styles.centred}>
          {item.conditions}
        </CustomText>
        {item.details && (
          <View style={styles.details}>
            <LabelValueRow label={I18n.translate('eWallet_EWalletCR_label_couponDate')} value={item.details.validity} />
            <LabelValueRow label={I18n.translate('ewallet_coupon_redeem_desc_store')} value={item.details.stores} />
          </View>
        )}
        <HighlightTextWithAction
          textToHighlight={I18n.translate('ewallet_coupon_redeem_desc') + terms}
          arrKeywordWithAction={{ [terms]: openCouponTerms }}
          textStyle={styles.terms}
          linkStyle={styles.link}
        />
      </SheetScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: Spacing.smaller, paddingBottom: Spacing.small, paddingHorizontal: Spacing.small },
  centred: { textAlign: 'center' },
  body: { gap: Spacing.base, paddingHorizontal: Spacing.base, paddingBottom: Spacing.larger },
  details: {
    gap: Spacing.smaller,
    padding: Spacing.base,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.page,
  },
  terms: { ...TextStyles.caption, color: Palette.textSecondary, textAlign: 'center' },
  link: { color: Palette.accent },
});
