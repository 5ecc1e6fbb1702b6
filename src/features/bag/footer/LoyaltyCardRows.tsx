import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { reportAddedToBag } from '@/analytics/bag-additions';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import { MarketHelper } from '@/config/market-helper';
import { showFailure } from '@/flows/show-failure';
import type { CartWsDTO } from '@/records/cart';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession, MemberType } from '@/session/member-session';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

export interface LoyaltyCardOffer {
  /** The member card is on offer with this order. */
  showBuyLoyaltyCardButtonRow?: boolean;
  hasLoyaltyCardInCart?: boolean;
  /** The member card comes free with this order. */
  showFreeLoyaltyCardTextRow?: boolean;
}

/** An online account can buy its card with a standard order, in markets that sell one. */
export function loyaltyCardOffer(cart: CartWsDTO): LoyaltyCardOffer {
  const isSold = Boolean(currentStore.state()?.store.baseStores?.loyaltyCardProductCode);
  const isStandard = cart.cartUsage === 'STANDARD' && !cart.eprescriptionCode;
  return {
    showBuyLoyaltyCardButtonRow: isSold && isStandard && MemberSession.getMemberType() === MemberType.eshopper,
    hasLoyaltyCardInCart: MarketHelper.getLoyaltyCardProductInfo(cart).isInCart,
  };
}

/** Adds nothing when the member has already paid for a card, or while that is unknown. */
async function addLoyaltyCard(): Promise<void> {
  const code = currentStore.state()?.store.baseStores?.loyaltyCardProductCode;
  if (!code) return;
  await underOverlay(async () => {
    const { claimCard } = await import('@/features/payment');
    if (await claimCard()) {
      // With card holders' prices, and without this offer.
      dispatch(CartActions.setNeedReloadMyBag(true));
      return Dialogs.showLocal('thank_you_page_membership_label2');
    }
    const answer = await ask((onSuccess, onFail) =>
      CartActions.getCartsEntries({ code, qty: 1, callGetACart: true, onSuccess, onFail }),
    );
    reportAddedToBag({ item: { productId: code }, quantity: answer?.quantityAdded ?? 1 });
  }).catch(showFailure);
}

/** A picture, a sentence and optionally a button, above the main button. */
export const OfferRow = ({ icon, text, children }: { icon: ImageSource; text: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <AppImage source={icon} resizeMode="contain" style={styles.icon} />
    <CustomText variant="caption" style={styles.text}>
      {text}
    </CustomText>
    {children}
  </View>
);

/** The card's price, once it is known. */
function useCardPrice(isOffered: boolean): string | undefined {
  const productCode = useAppSelector(({ store }) => store.baseStores?.loyaltyCardProductCode);
  const [price, setPrice] = useState<string>();
  useEffect(() => {
    if (!isOffered || !productCode) return;
    ask((onSuccess, onFailure) =>
      PdpActions.getProductDetail({ productCode, isRecommendation: true, onSuccess, onFailure }),
    ).then(
      (card) => setPrice(String(ProductUtils.getPDPCurrentPrice(card) ?? '')),
      () => undefined,
    );
  }, [isOffered, productCode]);
  return price;
}

const messageOrText = (code: string, key: string) => MessageCatalogue.getMessage(code) || I18n.translate(key);

export function LoyaltyCardRows(offer: LoyaltyCardOffer) {
  const canAdd = Boolean(offer.showBuyLoyaltyCardButtonRow) && !offer.hasLoyaltyCardInCart;
  const price = useCardPrice(canAdd);
  return (
    <>
      {offer.showBuyLoyaltyCardButtonRow && (
        <OfferRow
          icon={marketFacts().hasPointrove ? Images.buy_loyalty_member_card() : Images.buy_loyalty_member_card_new()}
          text={messageOrText('LOYALTY_CARD_DISCOUNT_OFFER_TEXT', 'checkout_buy_loyalty_card_discount_offer_text')}
        >
          {canAdd && (
            <>
              <CustomText variant="captionStrong" color="price">
                {price}
              </CustomText>
              <Button
                isSmall
                kind="secondary"
                testId={TestIds.myBagBtnPurchaseMemberCard}
                label={I18n.translate('checkout_buy_loyalty_card_add_button_text')}
                onPress={addLoyaltyCard}
              />
            </>
          )}
        </OfferRow>
      )}
      {offer.showFreeLoyaltyCardTextRow && (
        <OfferRow
          icon={Images.buy_loyalty_member_card()}
          text={messageOrText('LOYALTY_CARD_FREE_OFFER_TEXT', 'checkout_buy_loyalty_card_free_offer_text')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  icon: { width: 36, height: 24 },
  text: { flex: 1 },
});
