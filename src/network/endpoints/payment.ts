import type { PaymentImageEntry, PaymentModeList } from '@/records/payment';
import { cart, commerce, json, middleware, site, user } from './calls';

const oneClickPay = `${user}/oneClickPay`;
const cardPoints = `${user}/cardPoints`;
const bankPromotion = `${site}/users/current/bankPromotions/{program}`;

/** Payment methods, saved cards, bank offers, gift and prepaid cards. */
export const paymentEndpoints = {
  getPaymentModesApi: commerce.get<PaymentModeList>(`${cart}/paymentModes`),
  setPaymentModesApi: commerce.put(`${cart}/paymentMode`),
  removePaymentModeApi: commerce.delete(`${cart}/paymentMode`),
  paymentListAPI: middleware.get('/payment/list/{type}'),
  paymentImageListAPI: middleware.get<PaymentImageEntry[]>('/payment/images'),
  // The service adds "&partnershipProgramName=".
  getPaymentDetailsApi: commerce.get(`${user}/paymentdetails?fields=FULL`),
  setDefaultPaymentDetailsApi: commerce.put(`${user}/paymentdetails/{paymentDetailsId}/default`),
  deleteCreditCardApi: commerce.delete(`${user}/paymentdetails/{paymentDetailsId}`),
  setCreditCardApi: commerce.put(`${cart}/paymentdetails`),
  deleteSelectedCreditCardApi: commerce.delete(`${cart}/paymentdetails`),
  getOVOPaymentPush: commerce.get(`${site}/payments/OVO/push/{payId}`),
  verifiyOVOMobileNumber: commerce.get(`${site}/users/current/carts/{cartId}/ovoMobile/{mobileNumber}`),

  getBankDayPromotionApi: commerce.get(`${cart}/bankDayPromotions`),
  applyBankDayPromotionApi: commerce.post(`${cart}/bankDayPromotions`),
  removeBankDayPromotionApi: commerce.delete(`${cart}/bankDayPromotions`),
  getCRMAccountBalance: commerce.get(`${user}/accountBalance/{CrmAccountInfoType}`),
  getBankPromotionLinkCard: commerce.get(`${bankPromotion}/linkCard`),
  postUpdatePointroveBindCardInfo: commerce.post(`${bankPromotion}/card`, json),
  requestPointroveCardPromotionOtp: commerce.post(`${bankPromotion}/otp`, json),
  validatePointroveCardPromotion: commerce.post(`${bankPromotion}/otp/validate`, json),

  postCityPayWithPointsIsFirstTimeUserApi: commerce.post(`${cardPoints}/firstTimeUser`),
  postCityPayWithPointsGetOTPApi: commerce.post(`${cardPoints}/otp`, json),
  postCityPayWithPointsVerifyOTPApi: commerce.post(`${cardPoints}/otp/verify`, json),
  postCityPayWithPointsRedemptionInfoApi: commerce.post(`${cardPoints}/redemptionInfo`),
  postCityPayWithPointsRedeemApi: commerce.post(`${cardPoints}/redeem`, json),

  postCathayBankOneClickPayInit: commerce.post(`${oneClickPay}/init`, json),
  getCathayBankOneClickPayGetCards: commerce.get(`${oneClickPay}/cards`),
  postCathayBankOneClickPayBindCard: commerce.post(`${oneClickPay}/cards`, json),
  postCathayBankOneClickPayUpdateCard: commerce.post(`${oneClickPay}/cards/update`, json),
  postCathayBankOneClickPayRemoveCard: commerce.post(`${oneClickPay}/cards/remove`, json),
  postCathayBankOneClickPaySetDefaultCard: commerce.post(`${oneClickPay}/cards/default`, json),
  postCathayBankOneClickPayVerifyOtp: commerce.post(`${oneClickPay}/otp/verify`, json),
  postCathayBankOneClickPayResendOtp: commerce.post(`${oneClickPay}/otp/resend`, json),
  postCathayBankOneClickPaySyncData: commerce.post(`${oneClickPay}/sync`, json),
  postCathayBankOneClickPayChargeApp: commerce.post(`${oneClickPay}/charge`, json),
  postCathayBankOneClickPayChargeAppStatus: commerce.post(`${oneClickPay}/charge/status`, json),
  postCathayBankOneClickPayVerifyOtherBankCard: commerce.post(`${oneClickPay}/otherBankCard`, json),
  postCathayBankOneClickPaySetTransactionPassword: commerce.post(`${oneClickPay}/password`, json),
  postCathayBankOneClickPayForgetTransactionPw: commerce.post(`${oneClickPay}/password/forgotten?email={email}`, json),
  getCathayBankOneClickPayIsTransactionPasswordSet: commerce.get(`${oneClickPay}/password`),
  postCathayBankOneClickPayValidateTransactionPassword: commerce.post(`${oneClickPay}/password/validate`, json),
  postCathayBankOneClickBindCardAfterPayment: commerce.post(
    `${oneClickPay}/bindAfterPayment?paymentMethod={paymentMethod}`,
    json,
  ),

  giftcardsCardNumberAPI: commerce.get(`${user}/giftcards/{cardNumber}`),
  giftcardtransactionsAPI: commerce.get(`${user}/giftcardtransactions`),
  getCartsCartIdGiftcardsAPI: commerce.get(`${cart}/giftcards`),
  postCartsCartIdGiftcardsAPI: commerce.post(`${cart}/giftcards`, json),
  deleteCartsCartIdGiftcardsAPI: commerce.delete(`${cart}/giftcards`, json),
  postGiftcardsCardNumberAPI: commerce.post(`${cart}/giftcards/{cardNumber}`, json),
  deleteGiftcardsCardNumberAPI: commerce.delete(`${cart}/giftcards/{cardNumber}`, json),
  cardNumberSendToOthersAPI: commerce.post(`${cart}/giftcards/{cardNumber}/sendToOthers`, json),
  cardNumberRedeemAPI: commerce.post(`${cart}/giftcards/{cardNumber}/redeem?cardNumber={cardNumber}`, json),
  prepaidcardRechargeApi: commerce.post(`${cart}/prepaidcard/recharge`, json),
};
