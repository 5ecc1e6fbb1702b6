import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { WalletCard } from '@/records/wallet';
import { getAmountToPay } from '@/rules/bag/totals';
import { ask } from '@/store/ask';
import { currentCart } from '@/store/current-cart';
import { EWalletActions } from '@/store/e-wallet/actions';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { cardLimit, giftAmountsOn, giftChanges, isUsableCard } from '../redeem/amounts';
import { GiftCardChoice } from '../redeem/GiftCardChoice';
import { setGiftAmount } from '../redeem/gift-card-requests';
import { sendChanges } from '../vouchers/send-changes';

async function loadGiftCards(): Promise<WalletCard[]> {
  const wallet = await ask((done, failed) => EWalletActions.getEWalletCardList(done, failed));
  return (wallet?.EGiftCards ?? []).filter((card) => isUsableCard(card) && card.balance?.value);
}

const sum = (amounts: number[]) => amounts.reduce((all, amount) => all + amount, 0);

/** Which gift cards of the wallet pay how much of the cart. */
export default function SelectEgift({ navigation }: ScreenProps<'SelectEgift'>) {
  const t = I18n.translate;
  const load = useLoad(loadGiftCards);
  const cards = load.data ?? [];
  const [cart] = useState(currentCart);
  const before = giftAmountsOn(cart);
  const [typed, setTyped] = useState<Record<string, string | undefined>>(() =>
    Object.fromEntries(Object.entries(before).map(([id, amount]) => [id, String(amount)])),
  );

  const after = Object.fromEntries(Object.entries(typed).map(([id, text]) => [id, Number(text ?? 0)]));
  const left = (cart.amountToPay?.value ?? 0) + sum(Object.values(before)) - sum(Object.values(after));
  const amountOf = ({ cardId = '' }: WalletCard) => after[cardId] ?? 0;
  const limitOf = (card: WalletCard) => cardLimit(card, left + amountOf(card));

  const apply = useOneAtATime(() =>
    sendChanges(
      giftChanges(before, after).map(
        ([cardId, amount]) =>
          () =>
            setGiftAmount(cardId, amount),
      ),
      () => navigation.isFocused() && NavigationService.navigate('CheckoutMain', { isSelectEgift: true }),
    ),
  );

  return (
    <Screen
      title={t('checkout_main_label_giftCard')}
      testID="checkout-choice"
      ground="page"
      isPadded
      load={load}
      isEmpty={cards.length === 0}
      empty={{
        title: t('eWallet_selectEgift_empty'),
        button: { label: t('checkout_button_backToCheckout'), onPress: NavigationService.goBack },
      }}
      button={{
        label: t('checkout_eCoupon_button_apply'),
        onPress: apply,
        disabled: cards.some((card) => amountOf(card) > limitOf(card)),
      }}
    >
      <CustomText variant="body">{t('eWallet_selectEgift_priceHint', { R1: getAmountToPay(cart) })}</CustomText>
      {cards.map((card) => (
        <GiftCardChoice
          key={card.cardId}
          card={card}
          typed={typed[card.cardId ?? '']}
          limit={limitOf(card)}
          onChange={(text) => setTyped({ ...typed, [card.cardId ?? '']: text })}
        />
      ))}
    </Screen>
  );
}
