import type { BankOtpToken, CardPointLimits, CardPointRedemption, CRMAccountBalance } from '@/records/bank-offers';
import type { BankDayPromotion, CartWsDTO } from '@/records/cart';
import type {
  OneClickCharge,
  OneClickReply,
  PaymentImageEntry,
  PaymentModeList,
  SavedPaymentCards,
  TolvaryPayCard,
} from '@/records/payment';
import type { PriceRecord } from '@/records/product';
import type { GiftCardsInCart, WalletCard, WalletTransaction } from '@/records/wallet';
import type { Empty } from '../endpoint-record';
import { cart, commerce, json, middleware, site, user } from './calls';

const oneClickPay = `${user}/oneClickPay`;
const cardPoints = `${user}/cardPoints`;
const bankPromotion = `${site}/users/current/bankPromotions/{program}`;

/** Payment methods, saved cards, bank offers, gift and prepaid cards. */
export const paymentEndpoints = {
  getPaymentModesApi: commerce.get<PaymentModeList>(`${cart}/paymentModes`),
  setPaymentModesApi: commerce.put<Empty>(`${cart}/paymentMode`),
  removePaymentModeApi: commerce.delete<Empty>(`${cart}/paymentMode`),
  paymentListAPI: middleware.get<PaymentImageEntry[]>('/payment/list/{type}'),
  paymentImageListAPI: middleware.get<PaymentImageEntry[]>('/payment/images'),
  // The service adds "&partnershipProgramName=".
  getPaymentDetailsApi: commerce.get<SavedPaymentCards>(`${user}/paymentdetails?fields=FULL`),
  setDefaultPaymentDetailsApi: commerce.put<Empty>(`${user}/paymentdetails/{paymentDetailsId}/default`),
  deleteCreditCardApi: commerce.delete<Empty>(`${user}/paymentdetails/{paymentDetailsId}`),
  setCreditCardApi: commerce.put<Empty>(`${cart}/paymentdetails`),
  deleteSelectedCreditCardApi: commerce.delete<Empty>(`${cart}/paymentdetails`),
  getOVOPaymentPush: commerce.get<Empty>(`${site}/payments/OVO/push/{payId}`),
  verifiyOVOMobileNumber: commerce.get<Empty>(`${site}/users/current/carts/{cartId}/ovoMobile/{mobileNumber}`),

  getBankDayPromotionApi: commerce.get<{ bankDayPromotions?: BankDayPromotion[] }>(`${cart}/bankDayPromotions`),
  applyBankDayPromotionApi: commerce.post<CartWsDTO>(`${cart}/bankDayPromotions`),
  removeBankDayPromotionApi: commerce.delete<CartWsDTO>(`${cart}/bankDayPromotions`),
  getCRMAccountBalance: commerce.get<CRMAccountBalance>(`${user}/accountBalance/{CrmAccountInfoType}`),
  getBankPromotionLinkCard: commerce.get<{ url?: string }>(`${bankPromotion}/linkCard`),
  postUpdatePointroveBindCardInfo: commerce.post<Empty>(`${bankPromotion}/card`, json),
  requestPointroveCardPromotionOtp: commerce.post<BankOtpToken>(`${bankPromotion}/otp`, json),
  validatePointroveCardPromotion: commerce.post<Empty>(`${bankPromotion}/otp/validate`, json),

  postCityPayWithPointsIsFirstTimeUserApi: commerce.post<{ isFirstTimeUser?: boolean }>(`${cardPoints}/firstTimeUser`),
  postCityPayWithPointsGetOTPApi: commerce.post<Empty>(`${cardPoints}/otp`, json),
  postCityPayWithPointsVerifyOTPApi: commerce.post<Empty>(`${cardPoints}/otp/verify`, json),
  postCityPayWithPointsRedemptionInfoApi: commerce.post<CardPointLimits>(`${cardPoints}/redemptionInfo`),
  postCityPayWithPointsRedeemApi: commerce.post<CardPointRedemption>(`${cardPoints}/redeem`, json),

  postCathayBankOneClickPayInit: commerce.post<OneClickReply>(`${oneClickPay}/init`, json),
  getCathayBankOneClickPayGetCards: commerce.get<TolvaryPayCard[]>(`${oneClickPay}/cards`),
  postCathayBankOneClickPayBindCard: commerce.post<OneClickReply>(`${oneClickPay}/cards`, json),
  postCathayBankOneClickPayUpdateCard: commerce.post<OneClickReply>(`${oneClickPay}/cards/update`, json),
  postCathayBankOneClickPayRemoveCard: commerce.post<OneClickReply>(`${oneClickPay}/cards/remove`, json),
  postCathayBankOneClickPaySetDefaultCard: commerce.post<OneClickReply>(`${oneClickPay}/cards/default`, json),
  postCathayBankOneClickPayVerifyOtp: commerce.post<OneClickReply>(`${oneClickPay}/otp/verify`, json),
  postCathayBankOneClickPayResendOtp: commerce.post<OneClickReply>(`${oneClickPay}/otp/resend`, json),
  postCathayBankOneClickPaySyncData: commerce.post<OneClickReply>(`${oneClickPay}/sync`, json),
  postCathayBankOneClickPayChargeApp: commerce.post<OneClickCharge>(`${oneClickPay}/charge`, json),
  postCathayBankOneClickPayChargeAppStatus: commerce.post<OneClickCharge>(`${oneClickPay}/charge/status`, json),
  postCathayBankOneClickPayVerifyOtherBankCard: commerce.post<{ isAllowed?: boolean }>(
    `${oneClickPay}/otherBankCard`,
    json,
  ),
  postCathayBankOneClickPaySetTransactionPassword: commerce.post<Empty>(`${oneClickPay}/password`, json),
  postCathayBankOneClickPayForgetTransactionPw: commerce.post<Empty>(
    `${oneClickPay}/password/forgotten?email={email}`,
    json,
  ),
  getCathayBankOneClickPayIsTransactionPasswordSet: commerce.get<{ isSet?: boolean }>(`${oneClickPay}/password`),
  postCathayBankOneClickPayValidateTransactionPassword: commerce.post<{ isSet?: boolean }>(
    `${oneClickPay}/password/validate`,
    json,
  ),
  postCathayBankOneClickBindCardAfterPayment: commerce.post<{ message?: string }>(
    `${oneClickPay}/bindAfterPayment?paymentMethod={paymentMethod}`,
    json,
  ),

  giftcardsCardNumberAPI: commerce.get<WalletCard>(`${user}/giftcards/{cardNumber}`),
  giftcardtransactionsAPI: commerce.get<{ transactions?: WalletTransaction[] }>(`${user}/giftcardtransactions`),
  getCartsCartIdGiftcardsAPI: commerce.get<GiftCardsInCart>(`${cart}/giftcards`),
  postCartsCartIdGiftcardsAPI: commerce.post<GiftCardsInCart>(`${cart}/giftcards`, json),
  deleteCartsCartIdGiftcardsAPI: commerce.delete<GiftCardsInCart>(`${cart}/giftcards`, json),
  postGiftcardsCardNumberAPI: commerce.post<GiftCardsInCart>(`${cart}/giftcards/{cardNumber}`, json),
  deleteGiftcardsCardNumberAPI: commerce.delete<GiftCardsInCart>(`${cart}/giftcards/{cardNumber}`, json),
  cardNumberSendToOthersAPI: commerce.post<Empty>(`${cart}/giftcards/{cardNumber}/sendToOthers`, json),
  cardNumberRedeemAPI: commerce.post<GiftCardsInCart>(
    `${cart}/giftcards/{cardNumber}/redeem?cardNumber={cardNumber}`,
    json,
  ),
  prepaidcardRechargeApi: commerce.post<{ amount?: PriceRecord }>(`${cart}/prepaidcard/recharge`, json),
};
