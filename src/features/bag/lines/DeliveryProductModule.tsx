import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLang, type SocialProofReply } from '@/analytics/social-proof';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { BatchDeliverView, useSaleClock } from '@/features/product-lists';
import { getEntryPromotion } from '@/rules/bag/entry-prices';
import { ProductUtils } from '@/rules/product/product-utils';
import { dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CheckMark } from '@/ui/inputs/Checkbox';
import { NoticeButton } from '@/ui/overlays/NoticeButton';
import { SocialProofMessageModule } from '@/ui/social-proof/SocialProofMessageModule';
import { Spacing, TextStyles } from '@/ui/tokens/design-tokens';
import { useCartFacts } from './cart-facts';
import { LineSchedule, LineWarnings } from './LineNotes';
import { LineProduct } from './LineProduct';
import { LinePromotions } from './LinePromotions';
import { LineQuantity } from './LineQuantity';
import { LineSwipe } from './LineSwipe';
import type { LineProps } from './line-props';
import { lineState } from './line-rules';

/** How many other shoppers bought the product. Requested once. Its place is kept: the next lines' buttons are below. */
function LineSocialProof({ productCode }: { productCode: string }) {
  const [reply, setReply] = useState<SocialProofReply>();
  useEffect(() => {
    const request = { pageType: 'MyBag', productCode, lang: getLang() || 'en', isCart: true };
    dispatch(PdpActions.getSocialProofMessaging(request, setReply));
  }, [productCode]);
  const message = reply?.socialMessages?.[0];
  return (
    <View style={styles.socialProof}>
      {message && <SocialProofMessageModule socialProofMessage={message} latencyTime={0} isCart />}
    </View>
  );
}

/** One line of a bag, of the saved list or of the checkout. */
export const DeliveryProductModule = memo(function DeliveryProductModule(line: LineProps) {
  const { item, isEditMode = false, isSelected = false } = line;
  useSaleClock(item.product?.flashSalePrice);
  const facts = useCartFacts();
  const state = lineState(line, facts.canBeEdited || line.isSaveForLater === true);
  const freeItem = item.appliedPromotions?.find(({ isFreeItemReward, longMessage }) => isFreeItemReward && longMessage);
  const isOnSale = !(line.isOutOfStockProducts || item.freeSample || state.isShortGift || line.isErrorEntrie);
  const hasSocialProof = isOnSale && Boolean(BuConfigFlags.isShowCartsSocialProofMessaging());

  const content = (
    <View style={[styles.content, isEditMode ? styles.rest : styles.padded]}>
      <View style={[styles.top, state.hasActions && styles.besideButton]}>
        <LineProduct line={line} state={state} facts={facts} />
        {!!freeItem?.longMessage && !isEditMode && <NoticeButton text={freeItem.longMessage} position="bottom" />}
      </View>
      <LinePromotions texts={getEntryPromotion(item)} canExpand={!isEditMode} />
      <LineSchedule item={item} preOrderDate={facts.preOrderDeliveryDate} />
      <LineQuantity line={line} state={state} />
      {facts.hasSeveralShipments && !line.isErrorEntrie && (
        <BatchDeliverView entry={item} shipment={line.batchDeliveryOrder} />
      )}
      {hasSocialProof && <LineSocialProof productCode={item.product?.code ?? ''} />}
      <LineWarnings item={item} available={state.available} />
    </View>
  );

  if (isEditMode) {
    const canBeChosen = Boolean(line.onClickEvent) && !state.obstacle;
    return (
      <CustomTouchableOpacity
        testID="bag-line"
        role="checkbox"
        aria-label={ProductUtils.getBoughtName(item.product)}
        aria-checked={isSelected}
        disabled={!canBeChosen}
        onPress={() => line.onClickEvent?.(item)}
        style={[styles.choice, styles.padded]}
      >
        <View style={[styles.mark, !canBeChosen && styles.hidden]}>
          <CheckMark isChecked={isSelected} />
        </View>
        {content}
      </CustomTouchableOpacity>
    );
  }
  return (
    <View testID="bag-line">
      {state.hasActions ? (
        <LineSwipe line={line} canBeKept={state.canBeKept}>
          {content}
        </LineSwipe>
      ) : (
        content
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  socialProof: { minHeight: TextStyles.caption.lineHeight },
  content: { gap: Spacing.smaller },
  padded: { padding: Spacing.base },
  rest: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.smaller },
  besideButton: { paddingRight: Spacing.touch - Spacing.base },
  choice: { flexDirection: 'row', gap: Spacing.small },
  mark: { paddingTop: Spacing.larger },
  hidden: { opacity: 0 },
});
