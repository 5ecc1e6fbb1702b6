import { AddressActions as Addresses } from '@/store/address/actions';
import { BankDayActions as BankDay } from '@/store/bank-day/actions';
import { BankPromotionActions as BankPromotion } from '@/store/bank-promotion/actions';
import { DeliveryActions } from '@/store/delivery/actions';
import { MemberPointsActions as Points } from '@/store/member-points/actions';
import { PaymentActions as Payment } from '@/store/payment/actions';
import type { Given, Sample, WithoutSample } from './sample';

const address = { firstName: 'Mei', lastName: 'Lam', mobileNumber: '61234500', addressLine1: '7 Station Avenue' };
const newAddressId = ({ state }: Given) => state.address.address?.id ?? 'none';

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

const card = (at: number) => ({ paymentDetailsId: `member-1-card-${at}` });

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
  (onSuccess) => Payment.deleteCreditCard({ ...card(3), onSuccess }),
  (onSuccess) => Payment.removePaymentMode({ onSuccess }),
  (onSuccess, onFailure) => Payment.getMemberCardPurchase({ onSuccess, onFailure }),
  (onSuccess, onFailure) => Payment.getVerifiyOVOMobileNumber({ mobileNumber: '08123456789', onSuccess, onFailure }),

  (d, f) => DeliveryActions.setDeliveryMode({ deliveryModeId: 'HomeDelivery', skipGetAllCart: true }, d, f),
  (d, f) => Payment.setPaymentModes({ paymentModeId: 'creditcard' }, d, f),
  (d, f) => Payment.placeOrderCheckout({}, d, f),
];

export const bankAndPointSamples: Sample[] = [
  [
    (d, f) => BankDay.getBankDayPromotion({}, d, f),
    { kept: (s) => s.bankDay.bankDayPromotionWsDTO?.bankDayPromotions?.[0] },
  ],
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
    () => Points.getUsersUserIdMemberPointTransactions(),
    { kept: (s) => s.points.memberPointTransactionInformationWsDTO?.entries?.[0] },
  ],
  [() => Points.getPayWithPoints({ points: 400 }), { kept: (s) => s.points.payWithPointsPaymentModeWsDTO?.points }],
  (onSuccess, onFailure) => Points.redeemMemberPoints({ pointsMoney: 5, onSuccess, onFailure }),
  (onSuccess, onFailure) => Points.deleteUsersUserIdCartsCartIdPaywithpoints({ onSuccess, onFailure }),
];

const because = (reason: string, names: string) =>
  Object.fromEntries(names.split(/\s+/).map((name) => [name, `${reason}: see services/payment/paying.test.ts`]));

export const withoutSample: WithoutSample = {
  ...because(
    'it needs what an earlier call told its caller alone',
    `postNotifyFromPayment getOrderPaySuccess verifyBackEndReturn verifyFrontEndReturn postUpdatePointroveBindCardInfo
     verifyPointroveCardPromotionOtp cityPayWithPointIsFirstTimeUser cityPayWithPointGetOtp cityPayWithPointVerifyOtp
     cityPayWithPointRedemptionInfo cityPayWithPointRedeem`,
  ),
  ...because(
    'it is for members without a card',
    'postMemberCardForPurchase postAddMemberCardPurchase postMemberTransfer',
  ),
  ...because(
    'it belongs to another market',
    `getPrefilledAddress getOVOPaymentPush postPrepaidcardRecharge postOneClickPayInit postOneClickPayBindCard
     postOneClickPayVerifyOTP postOneClickPayResendOTP postOneClickBindCardAfterPayment getOneClickPayCards
     postOneClickPaySyncData postOneClickPayUpdateCard postOneClickPaySetDefaultCard postOneClickPayRemoveCard
     postOneClickPayChargeApp postOneClickPayChargeAppStatus postOneClickPayVerifyOtherBankCard
     getOneClickPayIsTransactionPasswordSet postOneClickPaySetTransactionPassword
     postOneClickPayForgetTransactionPassword postOneClickPayValidateTransactionPassword`,
  ),
};
