import { useRef, useState } from 'react';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { type CheckoutPage, useCheckoutEvent } from '@/features/checkout';
import { isExpressDeliveryMethod, isMacauCCE } from '@/rules/bag/delivery-class';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import {
  automaticChoice,
  destinationOf,
  EXPRESS,
  type OptionIndex,
  optionName,
  priceOf,
  STANDARD,
} from './option-rules';

// Events arrive before React has rendered the cart that they are about.
const currentCart = () => CartSelectors.getCartResponse(storeState());
const passesForExpress = () =>
  !currentCart().subscriptionTimeTableList && !storeState().cart.cartVaildateResponse?.errors?.length;

const optionOnCart = () => (isExpressDeliveryMethod(currentCart().deliveryMode) ? EXPRESS : STANDARD);

/** The shopper has asked for another address, not for another price. */
function showChangeNotice(): void {
  const option = optionOnCart();
  const price = priceOf(option, currentCart(), storeState().delivery.allDeliveryModes);
  const text = I18n.translate('checkout_option_changed', { R1: optionName(option, currentCart()), R2: price });
  Toast.show(text, { duration: 4000 });
}

/** Which option is selected and which can be chosen. After a check of the cart the row may choose automatically. */
export function useOptionChoice({ cart, deliverySlotId, actions }: CheckoutPage) {
  const [isExpressAvailable, setExpressAvailable] = useState(passesForExpress);
  const [pending, setPending] = useState<OptionIndex>();
  const choice = useRef<{ option?: OptionIndex; destination?: string; isUnderWay?: boolean }>({}).current;

  async function choose(option: OptionIndex): Promise<void> {
    // Macau has express pickup only.
    const inMacau = isMacauCCE(currentCart());
    if (choice.isUnderWay || (inMacau && option === STANDARD)) return;
    Object.assign(choice, { option, destination: destinationOf(currentCart()), isUnderWay: true });
    setPending(option);
    const isSet = await actions.selectDeliveryOption(option);
    choice.isUnderWay = false;
    setPending(undefined);
    if (!isSet && option === EXPRESS && !inMacau) await choose(STANDARD);
  }

  useCheckoutEvent('updateDeliveryOption', ({ refreshDeliveryOption, isDisableExpress }) => {
    const isAvailable = !isDisableExpress && passesForExpress();
    setExpressAvailable(isAvailable);
    const option = automaticChoice({
      refreshDeliveryOption,
      hasTimeSlot: Boolean(deliverySlotId),
      canChooseExpress: isAvailable || isMacauCCE(currentCart()),
      chosen: choice.destination === destinationOf(currentCart()) ? choice.option : undefined,
    });
    if (option === undefined) return;
    const before = optionOnCart();
    void choose(option).then(() => optionOnCart() !== before && showChangeNotice());
  });

  return {
    selected: pending ?? (isExpressDeliveryMethod(cart.deliveryMode) ? EXPRESS : STANDARD),
    canChooseStandard: !isMacauCCE(cart),
    canChooseExpress: isExpressAvailable || isMacauCCE(cart),
    choose,
  };
}
