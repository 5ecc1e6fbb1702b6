import { useEffect, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { CheckoutPaymentBottomSheet, fetchPayment, loadPaymentSheetData, type PaymentChoice } from '@/features/payment';
import type { CartWsDTO } from '@/records/cart';
import type { WalletCard } from '@/records/wallet';
import { formatMoney } from '@/rules/product/currency';
import { ask } from '@/store/ask';
import { EPrepayCardActions as Actions } from '@/store/e-prepay-card/actions';
import { underOverlay } from '@/store/under-overlay';
import { openPayCode } from '../cards/card-actions';
import { payPurchase } from './purchase';

export interface Recharge {
  card: WalletCard;
  cart: CartWsDTO;
  amounts: string[];
}

/** Everything that must be loaded before the sheet opens. */
export const prepareRecharge = (card: WalletCard): Promise<Recharge> =>
  underOverlay(async () => {
    const cart = await ask((done, failed) => Actions.postEPrepayCardToCart(done, failed));
    const [amounts] = await Promise.all([
      ask((done, failed) => Actions.getEPrepayCardRechargeAmountOption(cart.code ?? '', done, failed)),
      loadPaymentSheetData(cart),
    ]);
    return { card, cart, amounts: amounts.map(String) };
  });

/** An amount and its payment method, or the card's code for a top-up at a till. Open for as long as it is rendered. */
export function EWalletRechargeBottomSheet({ card, cart, amounts, onClose }: Recharge & { onClose(): void }) {
  const [rechargeAmount, setRechargeAmount] = useState<string>();
  const [choice, setChoice] = useState<PaymentChoice & { isOfflineRecharge?: boolean }>({});

  useEffect(() => void fetchPayment('OffineRecharge'), []);

  function confirm(): void {
    // The password's sheet may open next, and iOS shows one sheet at a time.
    onClose();
    if (choice.isOfflineRecharge) {
      openPayCode(card, 'prepaid');
      return;
    }
    payPurchase(cart, choice, {
      orderPayload: { isRecharge: true, rechargeAmount, checkoutType: 'CheckoutEPrepayRecharge' },
      thankYouPageNavigate: 'OffineRecharge',
      thankYouPageNavigatePayload: { isPayment: true, rechargeAmount },
    });
  }

  function label(): string {
    if (choice.isOfflineRecharge) return I18n.translate('eWallet_Rechagre_button_atTill');
    if (!rechargeAmount) return I18n.translate('eWallet_cards_button_recharge');
    return I18n.translate('eWallet_purchase_button_pay', { R1: formatMoney(Number(rechargeAmount)) });
  }

  return (
    <CheckoutPaymentBottomSheet
      isPrepayRecharge
      cart={cart}
      recharge={{
        rechargeAmountOption: amounts,
        selectedRechargeAmount: rechargeAmount,
        onSelectRechargeAmount: setRechargeAmount,
      }}
      onSelectPaymentMethod={setChoice}
      onCancel={onClose}
      bottomButton={{ label: label(), disabled: !rechargeAmount && !choice.isOfflineRecharge, onPress: confirm }}
    />
  );
}
