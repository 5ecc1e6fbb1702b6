/*
 * Lists wallet, password and gift card requests as data in three exported arrays. An entry is
 * either a builder that returns an action, or a pair of a builder and a `kept` function that picks
 * a value out of the root state. Builders take two arguments to hand on to the action creator and,
 * where needed, a context with `state` and `cartId`. Since action creators are called inside arrow
 * functions, the cart and the state are read when a builder is called, not when the array is made.
 * The constants at the top tie entries together: several act on the same card, code or voucher.
 */
import { EGiftCardActions as Gifts } from '@/store/e-gift-card/actions';
import { EPrepayCardActions as Prepaid } from '@/store/e-prepay-card/actions';
import { EWalletActions as Wallet } from '@/store/e-wallet/actions';
import { GiftCardActions } from '@/store/gift-card/actions';
import type { RootState } from '@/store/root-reducer';
import { TransactionPasswordActions as Password } from '@/store/transaction-password/actions';
import { onlyFailures, type Sample } from './sample';

/**
 * The entries that send this as the current password stand before the one that changes it to
 * 246801. The entries after that send it as a new password.
 */
const password = '135790';
/**
 * Each number is appended to 15 fixed digits, so 1 gives 6280000000000001, with 16 digits; a
 * number above 9 would make the card number longer. `map` returns an array of unknown length, and
 * the cast to a tuple gives each of the four names the type string.
 */
const [ownCard, emptyCard, sentCard, printedCard] = [1, 2, 3, 4].map((at) => `628000000000000${at}`) as [
  string,
  string,
  string,
  string,
];
/**
 * Goes with `printedCard` when validating and redeeming, and with `sentCard` when collecting.
 */
const checkCode = '482913';
/**
 * One creator takes the e-mail and the token as separate arguments, another takes this object
 * whole, so the keys must keep these names.
 */
const gift = { email: 'mei@example.com', token: 'gift-for-mei' };
const ready = { voucherStatus: 'READY' };
/**
 * `as const` keeps the type of `type` as the literal 'email'; without it the property would widen
 * to string.
 */
const toArun = (ticketNo: string) => ({ type: 'email' as const, value: 'arun@example.com', ticketNo });
/**
 * Takes the code of the cart from the prepaid card state, or 'none' while there is no data or the
 * data has no code. The cast is needed because the code reads a field that the type of `data` does
 * not promise.
 */
const rechargeCart = ({ ePrepay }: RootState) => (ePrepay.data as { code?: string } | undefined)?.code ?? 'none';

/**
 * Deductions stand before the entries that undo them, and the prepaid card is put into a cart
 * before the recharge options are asked for with that cart's code. In the `kept` functions `||
 * undefined` turns a flag that is false, or an amount of 0, into undefined, so that an initial
 * value of that kind does not look like a result.
 */
export const walletSamples: Sample[] = [
  [(d, f) => Wallet.getEWalletCardList(d, f), { kept: (s) => s.eWallet.eWalletCardsWsDTO?.EPrepayCard?.balance }],
  [
    (d, f) => Wallet.getEWalletTransactionHistory('100', '0', ownCard, d, f),
    { kept: (s) => s.eWallet.eWalletTransactionHistoryWsDTO?.results?.[0] },
  ],
  [
    (d, f) => Password.getCheckTransactionPasswordIsSet(d, f),
    { kept: (s) => s.transactionPassword.isSetTransactionPassword || undefined },
  ],
  (d, f) => Password.postValidateTransactionPassword({ password }, d, f),
  (d, f) => Prepaid.getEPrepayCardGenCode({ password }, d, f),
  (d, f) => Gifts.getEGiftCardGenCode({ id: ownCard, password }, d, f),
  (d, f) =>
    Password.putChangingTransactionPassword({ password, newPassword: '246801', passwordConfirm: '246801' }, d, f),
  (d, f) => Password.postSendingResetTransactionPasswordEmail(d, f),

  (d, f) => Prepaid.postEPrepaidCardDeduction(5, d, f),
  (d, f) => Prepaid.deleteEPrepaidCardDeduction(d, f),
  (d, f) => Prepaid.postEPrepayCardToCart(d, f),
  (d, f, { state }) => Prepaid.getEPrepayCardRechargeAmountOption(rechargeCart(state), d, f),

  (d, f) => Wallet.postEWalletValidateEGiftCard(gift.email, gift.token, d, f),
  [
    (d, f) => Gifts.postValidateEGiftCardByToken(gift, d, f),
    { kept: (s) => s.eGiftCard.collectingEGiftcardDTO?.message },
  ],
  (d, f) => Gifts.postValidateEGiftCardByCheckCode({ cardId: printedCard, checkCode }, d, f),
  (d, f) => Gifts.postCollectEGiftCard(sentCard, checkCode, d, f),
  () => Gifts.redeemEGiftCard('tvyhk', 'current', { cardId: printedCard, checkCode }),
  () => Gifts.getEGiftCard('tvyhk', 'current', printedCard, 'FULL'),
  (d, f) => Gifts.removeEGiftCard(emptyCard, d, f),
  (d, f) => Gifts.gettingAvailableEGiftCards(d, f),
  (d, f) => Gifts.giftCardDeduction(ownCard, 5.5, d, f),
  (d, f) => Gifts.giftCardDeductionReverse(ownCard, d, f),
  [
    (d, f) => Gifts.postAddEGiftCardToCart({ couponId: 'GIFT100', message: 'For you' }, d, f),
    { kept: (s) => s.eGiftCard.eGiftCardCartData?.amountToPay?.value || undefined },
  ],
  (d) => Gifts.postSendEGiftCard({ cardId: printedCard, receiverEmail: 'arun@example.com' }, d),

  // services/wallet/wallet.test.ts shows how these succeed.
  ...onlyFailures(
    (d, f) => Password.postCreatingTransactionPassword({ newPassword: password, passwordConfirm: password }, d, f),
    () => Password.postResetTransactionPassword({ token: 't', newPassword: password, passwordConfirm: password }),
    (d, f) => Prepaid.postEPrepayCard(d, f),
    (d, f) => Wallet.getEWalletValidateTransactionHistory('9100', d, f),
  ),
];

/**
 * Voucher EV-1001-6 is applied before it is removed, and both entries must name the same id.
 */
export const walletVoucherSamples: Sample[] = [
  [
    (d, f) => Wallet.getEdenredCouponsOfAUser(ready, d, f),
    { kept: (s) => s.eWallet.eWalletEdenredVoucherWsDTO?.vouchers?.[0] },
  ],
  (d, f) => Wallet.getListOfEdenredVoucherOfAUser(ready, d, f),
  (d, f) => Wallet.getListOfBothCouponAndVoucherOfAUser({}, d, f),
  (d, f) => Wallet.appliesEdenredCoupons({}, d, f),
  (d, f) => Wallet.getEdenredCouponsFromCart({}, d, f),
  (d, f) => Wallet.removeAppliedEdenredCouponFromCart({ couponId: 'EV-1001-7', sourceType: 'E_WALLET' }, d, f),
  (d, f) => Wallet.appliesEdenredVoucherBaseOnId({ voucherId: 'EV-1001-6', type: 'E_WALLET' }, d, f),
  (d, f) => Wallet.getAppliedEdenredVoucherFromCart({}, d, f),
  (d, f) => Wallet.removeAppliedEdenredVoucherFromCart({ voucherId: 'EV-1001-6', sourceType: 'E_WALLET' }, d, f),
  (d, f) => Wallet.getEdenredVoucherBarcodeOfAUser({ jsonRequest: [{ code: 'CASH25', qty: 2 }] }, d, f),
  (d, f) => Wallet.shareCouponOrVoucherToAnotherMember(toArun('EV-1001-4'), d, f),
  [
    (d, f) => Wallet.transferCouponOrVoucherToAnotherMember(toArun('EV-1001-7'), d, f),
    { kept: (s) => s.eWallet.CouponVoucherTransferWsDTO },
  ],
];

/**
 * The order of arguments differs between these creators: some take the cart id first, others take
 * 'current' first and the cart id second. Check the creator before copying a line. The card is
 * added to the cart before it is deleted from it.
 */
export const giftCardSamples: Sample[] = [
  [() => GiftCardActions.getGiftcardsCardNumber('FULL', 'current', ownCard), { kept: (s) => s.giftCard.giftCardWsDTO }],
  () => GiftCardActions.getGiftcardtransactions('current', 'FULL'),
  (_d, _f, { cartId }) => GiftCardActions.postGiftcardsCardNumber(cartId, 'FULL', 'current', ownCard),
  (_d, _f, { cartId }) => GiftCardActions.getCartsCartIdGiftcards('current', cartId, 'FULL'),
  (_d, _f, { cartId }) => GiftCardActions.deleteGiftcardsCardNumber(cartId, 'FULL', 'current', ownCard),
  (_d, _f, { cartId }) => GiftCardActions.postCardNumberRedeem('current', cartId, 'FULL', ownCard, 5),
  (_d, _f, { cartId }) => GiftCardActions.postCartsCartIdGiftcards('current', cartId, 'FULL'),
  (_d, _f, { cartId }) => GiftCardActions.deleteCartsCartIdGiftcards('current', cartId, 'FULL'),
  (_d, _f, { cartId }) => GiftCardActions.postCardNumberSendToOthers('current', cartId, ownCard),
];
