/*
 * Supplies requests for addresses, payment, bank offers and points, and for payments that cannot
 * succeed from a list. The first three lists are small journeys: they create or choose something,
 * use it and mostly undo it, so their order is part of their meaning. Later address requests find
 * the new address through the store's state at the moment they are built. The last list is made
 * almost wholly with `onlyFailures`; its order check spells out the same flag, because after a
 * failure it calls neither callback.
 */
import { AddressActions as Addresses } from '@/store/address/actions';
import { BankDayActions as BankDay } from '@/store/bank-day/actions';
import { BankPromotionActions as BankPromotion } from '@/store/bank-promotion/actions';
import { CitiPayWithPointActions as CardPoints } from '@/store/citi-pay-with-point/actions';
import { DeliveryActions } from '@/store/delivery/actions';
import { MemberPointsActions as Points } from '@/store/member-points/actions';
import { OneClickPayActions as OneClick } from '@/store/one-click-pay/actions';
import { PaymentActions as Payment } from '@/store/payment/actions';
import { PrepaidcardRechargeActions as Recharge } from '@/store/prepaidcard-recharge/actions';
import { type Given, onlyFailures, type Sample } from './sample';

/**
 * Creating and changing an address send this same body, so the change tests the request and not a
 * new value.
 */
const address = { firstName: 'Mei', lastName: 'Lam', mobileNumber: '61234500', addressLine1: '7 Station Avenue' };
/**
 * The id exists only once postAddresses has been answered and stored. Until then this gives
 * 'none', which also lets `ask.typeOf` build such an action before any address has been made;
 * reading the id without the fallback would pass undefined on.
 */
const newAddressId = ({ state }: Given) => state.address.address?.id ?? 'none';

/**
 * Creating the address has to come before the samples that use `newAddressId`, and deleting it has
 * to come after them. Those samples read, change, deliver to and finally remove the address made
 * here. Taking the delivery address off the cart names `addressId` instead, the address that the
 * member had from the start, and the list never deletes that one. A new sample that needs the
 * created address belongs above its deletion.
 */
export const addressSamples: Sample[] = [
  [(d, f) => Addresses.getAddresses(d, f), { kept: (s) => s.address.addressList?.addresses?.[0] }],
  [(d, f) => Addresses.postAddresses('FULL', address, undefined, d, f), { kept: (s) => s.address.address?.id }],
  (_d, _f, given) => Addresses.getAddressesAddressId('current', newAddressId(given), 'FULL'),
  (d, f, given) => Addresses.patchAddressesAddressId(newAddressId(given), address, d, f),
  (d, f, given) => Addresses.putAddressDelivery(newAddressId(given), d, f),
  (_d, _f, { cartId, addressId }) => Addresses.deleteAddressDelivery('current', cartId, addressId),
  (d, f, given) => Addresses.deleteAddressesAddressId('current', newAddressId(given), d, f),
  () => Addresses.getAddressesBilling('current', 'FULL'),
  [() => Addresses.getLastusedDeliveryaddress('current'), { kept: (s) => s.address.addressWsDTO?.id }],
  (d, f) => Addresses.getAddressSuggestions(' ', undefined, d, f),
  (d, f) => Addresses.getPlaceId({ latitude: 22.28, longitude: 114.18 }, d, f),
  (d, f) => Addresses.getAddressPlaceDetails('place-1001-0', '', d, f),
];

/**
 * `card(2)` gives `{ paymentDetailsId: 'member-1-card-2' }`. Calls with positional callbacks take
 * the object as it is, and the others spread it beside their named callbacks.
 */
const card = (at: number) => ({ paymentDetailsId: `member-1-card-${at}` });

/**
 * Each stored card has its own part: card 1 is chosen and then deleted, card 2 becomes the
 * default, and card 3 is deleted by the other call. Sharing one card would leave a later sample
 * with a card that is already gone. The search for a placed order runs before this list places
 * one. The delivery mode and then the payment mode are set just ahead of the checkout, after
 * removePaymentMode has cleared any earlier choice, so placing the order has to stay last.
 */
export const paymentSamples: Sample[] = [
  [
    (onSuccess, onFailure) => Payment.getPaymentModes({ onSuccess, onFailure }),
    { kept: (s) => s.payment.paymentModeListWsDTO?.paymentModes?.[0] },
  ],
  [(d, f) => Payment.getPaymentImageList({}, d, f), { kept: (s) => s.payment.paymentImageList?.[0] }],
  [
    (onSuccess, onFailure) => Payment.getCVSModes({ onSuccess, onFailure }),
    { kept: (s) => s.payment.CVSModeListWsDTO },
  ],
  [() => Payment.getPaymentList({ type: 'ONLINE', isBankDay: false }), { kept: (s) => s.payment.paymentListResponse }],
  [(d, f) => Payment.getPaymentDetails({}, d, f), { kept: (s) => s.payment.paymentDetailsListWsDTO?.payments?.[0] }],
  (d, f) => Payment.setCreditCard(card(1), d, f),
  (d, f) => Payment.deleteSelectedCreditCard(card(1), d, f),
  (onSuccess) => Payment.setDefaultPaymentDetails({ ...card(2), onSuccess }),
  (onSuccess, onFailure) => Payment.deleteCreditCard({ ...card(3), onSuccess, onFailure }),
  (onSuccess) => Payment.removePaymentMode({ onSuccess }),
  (onSuccess, onFailure) => Payment.getMemberCardPurchase({ onSuccess, onFailure }),
  (onSuccess, onFailure) => Payment.getVerifiyOVOMobileNumber({ mobileNumber: '08123456789', onSuccess, onFailure }),

  (d, f) => Payment.findPlacedOrder({ placedAt: 0, contents: { quantities: { none: 1 }, amount: 1 } }, d, f),
  (d, f) => DeliveryActions.setDeliveryMode({ deliveryModeId: 'HomeDelivery', skipGetAllCart: true }, d, f),
  (d, f) => Payment.setPaymentModes({ paymentModeId: 'creditcard' }, d, f),
  [
    (d, f) => Payment.placeOrderCheckout({}, d, f),
    // The checkout's tests lose its answer.
    { leavesBehind: 'an unpaid order, cancelled in favour of the second' },
  ],
];

/**
 * This list sets the payment mode itself and so does not depend on `paymentSamples` having run.
 * Applying the bank day offer needs that mode, and removing the offer needs it to have been
 * applied, so these three stay in this order. The points follow the same pattern: 400 points are
 * priced, an amount of 5 is redeemed, and the last request takes the redemption off the cart
 * again. The bank day calls name their failure callback `onFail`, the points calls `onFailure`.
 */
export const bankAndPointSamples: Sample[] = [
  [
    (d, f) => BankDay.getBankDayPromotion({}, d, f),
    { kept: (s) => s.bankDay.bankDayPromotionWsDTO?.bankDayPromotions?.[0] },
  ],
  // The offer belongs to payments by card.
  (d, f) => Payment.setPaymentModes({ paymentModeId: 'creditcard' }, d, f),
  [
    (onSuccess, onFail) => BankDay.applyBankDayPromotion({ bankDayUid: 'harbourDay', onSuccess, onFail }),
    { kept: (s) => s.bankDay.cartWsDTO?.appliedBankDayPromotions?.[0] },
  ],
  (onSuccess, onFail) => BankDay.removeBankDayPromotion({ bankDayUid: 'harbourDay', onSuccess, onFail }),
  [
    (d, f) => BankDay.getCRMAccountBalance({ crmAccountInfoType: 'BANKPROMO_QX_HSBVP' }, d, f),
    { kept: (s) => s.bankDay.CRMAccountInfoTypeDTO?.entries?.[0] },
  ],
  (d, f) => BankDay.getCRMAccountBalance({ crmAccountInfoType: 'STAFF_DISCOUNT_BALANCE' }, d, f),
  (d, f) => BankPromotion.getBankPromotionLinkCard('QX_HSBVP', d, f),
  (d, f) => BankPromotion.requestPointroveCardPromotionOtp('QX_HSBVP', d, f),

  [
    (d, f) => Points.getUsersUserIdMemberPointTransactions({}, d, f),
    { kept: (s) => s.points.memberPointTransactionInformationWsDTO?.entries?.[0] },
  ],
  [() => Points.getPayWithPoints({ points: 400 }), { kept: (s) => s.points.payWithPointsPaymentModeWsDTO?.points }],
  (onSuccess, onFailure) => Points.redeemMemberPoints({ pointsMoney: 5, onSuccess, onFailure }),
  (onSuccess, onFailure) => Points.deleteUsersUserIdCartsCartIdPaywithpoints({ onSuccess, onFailure }),
];

/**
 * The same code travels under several names: as `payload` in the order check, as `checkoutId` in
 * the front-end return, and as `orderCode` in the transfer, card point and bind-after-payment
 * samples.
 */
const orderCode = '1000';
/**
 * Sent as `partnershipProgramName` for the payment details and as `program` for the one-time
 * password. The samples of `bankAndPointSamples` write the same value out, so a change has to
 * reach both.
 */
const program = 'QX_HSBVP';
/**
 * A placeholder for what the payment kit would hand to the app. Since only failures are tried with
 * it, its content never has to be valid.
 */
const kit = { payload: 'from the kit' };
/**
 * Spreads to `{ payload: 'from the kit', merchantTradeNo: 'PAY1000' }`. The number is 'PAY'
 * followed by the order code 1000, and the samples with a `payId` write it out too, so all of them
 * change together.
 */
const trade = { ...kit, merchantTradeNo: 'PAY1000' };

/** services/payment/paying.test.ts shows how these succeed. */
export const payingSamples: Sample[] = [
  (d, f) => Payment.getPaymentDetails({ partnershipProgramName: program }, d, f),
  [
    (onSuccess, onFailure) => Payment.getOrderPaySuccess({ payload: orderCode, onSuccess, onFailure }),
    { onlyFailures: true, afterFailure: [], mayStaySilent: true },
  ],
  ...onlyFailures(
    (onSuccess, onFailure) =>
      Payment.postNotifyFromPayment({ pspCode: 'OVO', linkData: '?payId=PAY1000', onSuccess, onFailure }),
    (onSuccess, onFailure) => Payment.getOVOPaymentPush({ payId: 'PAY1000', onSuccess, onFailure }),
    () => Payment.verifyBackEndReturn({ pspCode: 'OVO', message: 'payId=PAY1000' }),
    () => Payment.verifyFrontEndReturn({ checkoutId: orderCode }),
    (d, f) => Payment.postMemberCardForPurchase({}, d, f),
    (d, f) => Payment.postAddMemberCardPurchase({}, d, f),
    (d, f) => Payment.postMemberTransfer({ orderCode }, d, f),
    (_d, _f, { cartId }) => Recharge.postPrepaidcardRecharge('tvyhk', cartId, 'current', 'FULL', 500),
    (onSuccess, onFailure) => Addresses.getPrefilledAddress({ postalCode: '018956', onSuccess, onFailure }),

    (d, f) => BankPromotion.verifyPointroveCardPromotionOtp({ program, token: 't', passphrase: '123456' }, d, f),
    (d, f) => BankPromotion.postUpdatePointroveBindCardInfo({ token: 't' }, d, f),
    (d, f) => CardPoints.cityPayWithPointIsFirstTimeUser({ orderCode }, d, f),
    (d, f) => CardPoints.cityPayWithPointGetOtp({ orderCode, mobileCountryCode: '852', mobile: '61234500' }, d, f),
    (d, f) => CardPoints.cityPayWithPointVerifyOtp({ orderCode, otpCode: '123456' }, d, f),
    (d, f) => CardPoints.cityPayWithPointRedemptionInfo({ orderCode }, d, f),
    (d, f) => CardPoints.cityPayWithPointRedeem({ orderCode, transactionAmount: 10 }, d, f),

    (d, f) => OneClick.postOneClickPayInit('start', d, f),
    (d, f) => OneClick.postOneClickPayBindCard(kit, d, f),
    (d, f) => OneClick.postOneClickPayVerifyOTP(kit, d, f),
    (d, f) => OneClick.postOneClickPayResendOTP(kit, d, f),
    (d, f) => OneClick.postOneClickBindCardAfterPayment({ orderCode }, d, f),
    (d, f) => OneClick.getOneClickPayCards({}, d, f),
    (d, f) => OneClick.postOneClickPaySyncData(kit, d, f),
    (d, f) => OneClick.postOneClickPayUpdateCard({ token: 'c1', cardNumber: '424242******4242' }, d, f),
    (d, f) => OneClick.postOneClickPaySetDefaultCard('c1', d, f),
    (d, f) => OneClick.postOneClickPayRemoveCard({ ...kit, cardId: 'c1' }, d, f),
    (d, f) => OneClick.postOneClickPayChargeApp({ ...trade, orderCode }, d, f),
    (d, f) => OneClick.postOneClickPayChargeAppStatus({ ...trade, orderCode }, d, f),
    () => OneClick.postOneClickPayVerifyOtherBankCard(),
    (d, f) => OneClick.getOneClickPayIsTransactionPasswordSet({}, d, f),
    () => OneClick.postOneClickPaySetTransactionPassword({ newPassword: '246810' }),
    () => OneClick.postOneClickPayForgetTransactionPassword({ email: 'mei@example.com' }),
    () => OneClick.postOneClickPayValidateTransactionPassword(),
  ),
];
