import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { getAmountToPay } from '@/rules/bag/totals';
import { formatCount, formatMoney, priceText } from '@/rules/product/currency';
import { ask } from '@/store/ask';
import { EPrepayCardActions } from '@/store/e-prepay-card/actions';
import { MemberPointsActions } from '@/store/member-points/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Images } from '@/ui/pictures/images';
import { offersWalletCards } from '../page/facts';
import type { CheckoutActions, RowProps } from '../page/types';
import { removeVoucher } from '../vouchers/voucher-requests';
import { appliedVouchers, codesOf, remainingForVouchers, usableVouchers, usedAmount } from '../vouchers/voucher-rules';
import { cardLimit, isUsableCard, pointLimit } from './amounts';
import { CheckoutRedeem } from './CheckoutRedeem';
import { CheckoutRedeemWithInput } from './CheckoutRedeemWithInput';
import { setGiftAmount } from './gift-card-requests';

/** Sends a change of the cart, and reloads it even after a failure: only the answer may have been lost. */
const useCartChange = (actions: CheckoutActions) =>
  useOneAtATime((request: () => Promise<unknown>) =>
    actions.whileBusy(async () => {
      await request().catch(actions.showFailure);
      await actions.refreshCart();
    }),
  );

const t = I18n.translate;

function useWallet() {
  const cards = useAppSelector(({ eWallet }) => eWallet.eWalletCardsWsDTO);
  return offersWalletCards() ? cards : undefined;
}

/** The backend converts points; the app only uses amounts of money. */
export function PointRedemption({ page: { cart, actions } }: RowProps) {
  const balance = useAppSelector(({ points }) => points.userWsDTO?.pointBalanceInformation);
  const most = cart.maxAllowedPayWithPointAmount;
  const change = useCartChange(actions);
  const { redeemMemberPoints, deleteUsersUserIdCartsCartIdPaywithpoints: takeBack } = MemberPointsActions;
  return (
    <CheckoutRedeemWithInput
      hasSlider
      icon={Images.icon_point_redemption()}
      title={t('checkout_main_label_pointRedemption')}
      hint={
        balance
          ? t('checkout_main_label_pointRedemptionHint', {
              R1: formatCount(balance.overallPointsBalance ?? 0),
              R2: priceText(balance.overallAllowRedeemMoney) ?? formatMoney(0),
              // Only whole amounts are taken.
              R3: formatMoney(Math.floor(most?.value ?? 0), most?.formattedValue),
            })
          : ''
      }
      limit={pointLimit(cart)}
      model={cart.amountToPay?.formattedValue}
      applied={cart.payWithPointsMoneyValue}
      onApply={(pointsMoney) =>
        change(() => ask((onSuccess, onFailure) => redeemMemberPoints({ pointsMoney, onSuccess, onFailure })))
      }
      onRemove={() => change(() => ask((onSuccess, onFailure) => takeBack({ onSuccess, onFailure })))}
    />
  );
}

/** A card's payment is shown even when the wallet could not be loaded. */
export function PrepayCardRedemption({ page: { cart, actions } }: RowProps) {
  const card = useWallet()?.EPrepayCard ?? {};
  const change = useCartChange(actions);
  if (!isUsableCard(card) && !cart.prepayCardPaidAmount?.value) return null;
  const amounts = { R1: priceText(card.balance) ?? '', R2: getAmountToPay(cart) };
  return (
    <CheckoutRedeemWithInput
      icon={Images.icon_prepay_card()}
      title={t('checkout_main_label_prepayCard')}
      hint={card.cardId ? t('checkout_main_label_prepayCardHint_withAmountToPay', amounts) : ''}
      limit={cardLimit(card, cart.amountToPay?.value ?? 0)}
      model={cart.amountToPay?.formattedValue}
      applied={cart.prepayCardPaidAmount}
      onApply={(amount) =>
        change(() => ask((done, failed) => EPrepayCardActions.postEPrepaidCardDeduction(amount, done, failed)))
      }
      onRemove={() => change(() => ask((done, failed) => EPrepayCardActions.deleteEPrepaidCardDeduction(done, failed)))}
    />
  );
}

export function GiftCardRedemption({ page: { cart, actions } }: RowProps) {
  const cards = useWallet()?.EGiftCards;
  const change = useCartChange(actions);
  const payments = cart.giftCardPaidAmount?.payments ?? [];
  const isApplied = (id: string | undefined) => payments.some(({ cardId }) => cardId === id);
  if (!offersWalletCards() && payments.length === 0) return null;
  return (
    <CheckoutRedeem
      icon={Images.icon_checkout_gift_card()}
      title={t('checkout_main_label_giftCard')}
      available={cards?.filter((card) => isUsableCard(card) && card.balance?.value && !isApplied(card.cardId)).length}
      applied={payments.map(({ cardId = '', amount }) => ({
        id: cardId,
        label: `•••• ${cardId.slice(-4)}  ${priceText(amount) ?? ''}`,
        onRemove: () => change(() => setGiftAmount(cardId, 0)),
      }))}
      onChoose={() => NavigationService.navigate('SelectEgift')}
    />
  );
}

export function VoucherRedemption({ page: { cart, actions } }: RowProps) {
  const list = useAppSelector(({ ecouponvouchers }) => ecouponvouchers.checkoutVoucherListWsDTO);
  const change = useCartChange(actions);
  const ready = usableVouchers(list);
  const applied = appliedVouchers(cart);
  const lost = usedAmount(ready, codesOf(applied)) - remainingForVouchers(cart, 0);
  return (
    <CheckoutRedeem
      icon={Images.icon_checkout_ecoupon()}
      title={t('checkout_eVoucher_title')}
      available={list && ready.filter(({ voucherCode = '' }) => !codesOf(applied).includes(voucherCode)).length}
      applied={applied.map(({ voucherCode = '', description, voucherSourceType }) => {
        const known = ready.find((voucher) => voucher.voucherCode === voucherCode);
        return {
          id: voucherCode,
          label: [known?.valueFormatted, known?.name || description || voucherCode].filter(Boolean).join(' '),
          onRemove: () => change(() => removeVoucher(voucherCode, known ?? { voucherSourceType })),
        };
      })}
      warning={lost > 0 && t('checkout_eVoucher_label_lost', { R1: formatMoney(lost, ready[0]?.valueFormatted) })}
      onChoose={() => NavigationService.navigate('CheckoutEVoucher')}
    />
  );
}
