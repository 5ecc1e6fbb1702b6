import { Suspense, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { CheckoutFooter, FOOTER_TYPE_CHECKOUT_MAIN } from '@/features/bag';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { CartWsDTO } from '@/records/cart';
import { Screen } from '@/ui/layout/Screen';
import { checkoutBar } from '../page/checkout-bar';
import { DeliveryNotice } from '../page/DeliveryNotice';
import { OutdatedBand } from '../page/OutdatedBand';
import { sheets } from '../page/sheets';
import type { CheckoutProgress } from '../page/types';
import { useCheckoutPage } from '../page/use-checkout-page';
import { CheckoutRows, type RowOffsets } from '../rows/CheckoutRows';

/** The cart from the bag is shown at once, and stays during reloads: the rows contain typed texts. */
function statusOf(cart: CartWsDTO, { cartLoad, isBusy }: CheckoutProgress) {
  const lines = cart.entries ?? [];
  if (lines.length > 0 ? !lines.some(({ isMini }) => isMini) : cartLoad === 'arrived') return 'ready';
  return cartLoad === 'failed' && !isBusy ? 'failed' : 'loading';
}

const offersBankPromotion = (cart: CartWsDTO) =>
  BuConfigFlags.isEnableSCANDPWD()
    ? !cart.customerGroupDiscountType
    : Boolean(BuConfigFlags._getBuConfigList().CARTS?.SHOW_BANK_PROMOTION);

/** The cart with its delivery, redemptions and payment, and the button that orders it. */
export default function CheckoutMain({ route, navigation }: ScreenProps<'CheckoutMain'>) {
  const list = useRef<ScrollView>(null);
  const rowOffsets = useRef<RowOffsets>(new Map()).current;
  const { page, progress } = useCheckoutPage({
    isFocused: () => navigation.isFocused(),
    isSelectEgift: () => Boolean(route.params?.isSelectEgift),
    scrollToContact: () => list.current?.scrollTo({ y: rowOffsets.get('deliveryMethod') ?? 0 }),
  });
  const { cart, actions } = page;
  const status = statusOf(cart, progress);
  const isOpening = progress.cartLoad === undefined;
  const isSettled = !progress.isBusy && !isOpening;

  return (
    <Screen
      {...checkoutBar(actions, progress.isBusy)}
      testID="checkout"
      ground="page"
      load={{ status, reload: actions.refreshCart }}
      isEmpty={!cart.entries?.length}
      empty={{
        title: I18n.translate('checkout_main_empty_title'),
        text: I18n.translate('checkout_main_empty_text'),
        button: { label: I18n.translate('checkout_main_empty_button'), onPress: NavigationService.goBack },
      }}
      header={progress.cartLoad === 'failed' && status === 'ready' && <OutdatedBand onRetry={actions.refreshCart} />}
      onRefresh={actions.refreshCart}
      scrollProps={{ ref: list }}
      footer={
        <>
          <DeliveryNotice page={page} />
          <CheckoutFooter
            footerType={FOOTER_TYPE_CHECKOUT_MAIN}
            data={cart}
            onClickButton={actions.placeOrder}
            isLoading={!isSettled}
            onClickPromotionArrow={actions.openPromotionSheet}
            isEnableBankPromotion={offersBankPromotion(cart)}
            passBinCodeCheck={page.payment.binCodeCheck}
          />
        </>
      }
      overlay={Object.entries(sheets).map(([name, Sheet]) => (
        <Suspense key={name}>
          <Sheet page={page} />
        </Suspense>
      ))}
    >
      <CheckoutRows page={page} isSettled={isSettled} isOpening={isOpening} offsets={rowOffsets} />
    </Screen>
  );
}
