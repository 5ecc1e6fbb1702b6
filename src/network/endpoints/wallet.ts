import { cart, commerce, json, site, user } from './calls';

const wallet = `${user}/eWallet`;
const walletCart = `${cart}/eWallet`;

/** The e-wallet: prepaid and e-gift cards, its vouchers and the transaction password that guards it. */
export const walletEndpoints = {
  getEWalletCardListAPI: commerce.get(`${wallet}/cards`),
  getEWalletTransactionHistoryAPI: commerce.get(`${wallet}/transactions`),
  getValidateTransactionHistory: commerce.get(`${wallet}/transactions/byPayCode/{payCode}`),
  validateEGiftCard: commerce.post(`${wallet}/eGiftCards/validate`, json),

  getEGiftCardAPI: commerce.get(`${wallet}/eGiftCards/{cardId}`),
  collectEGiftCard: commerce.post(`${wallet}/eGiftCards/collect`, json),
  postRedeemimgEGiftCardAPI: commerce.post(`${wallet}/eGiftCards/redeem`, json),
  deleteRemoveEGiftCardAPI: commerce.delete(`${wallet}/eGiftCards/{cardId}`),
  gettingAvailableEGiftCards: commerce.get(`${wallet}/eGiftCards/available`),
  sendEGiftCard: commerce.post(`${wallet}/eGiftCards/send`, json),
  addEGiftCardToCart: commerce.post(`${wallet}/eGiftCards/cart`, json),
  validateEGiftCardByToken: commerce.post(`${wallet}/eGiftCards/validateByToken`, json),
  validateEGiftCardByCheckCode: commerce.post(`${wallet}/eGiftCards/validateByCheckCode`, json),
  genEGiftCardCode: commerce.post(`${wallet}/eGiftCards/payCode/{cardId}`, json),
  postGiftCardDeduction: commerce.post(`${walletCart}/eGiftCards/{cardId}`),
  postGiftCardDeductionReverse: commerce.delete(`${walletCart}/eGiftCards/{cardId}`),

  activatingEPrepayCardAPI: commerce.post(`${wallet}/ePrepayCard`, json),
  addEPrepayCardToCart: commerce.post(`${wallet}/ePrepayCard/cart`, json),
  rechargeEPrepayAmountOption: commerce.get(`${walletCart}/ePrepayCard/rechargeAmounts`),
  genEPrepayCardCode: commerce.post(`${wallet}/ePrepayCard/payCode`, json),
  postEprepaidCardDeduction: commerce.post(`${walletCart}/ePrepayCard`),
  deleteEprepaidCardDeduction: commerce.delete(`${walletCart}/ePrepayCard`),

  getEdenredCouponsOfAUser: commerce.get(`${wallet}/coupons?voucherStatus={status}&fields={fields}`),
  getEdenredCouponsFromCart: commerce.get(`${walletCart}/coupons`),
  appliesEdenredCoupons: commerce.post(`${walletCart}/coupons`, json),
  removeAppliedEdenredCouponFromCart: commerce.delete(
    `${walletCart}/coupons?couponId={couponId}&sourceType={sourceType}`,
    json,
  ),
  getListOfEdenredVoucherOfAUser: commerce.get(`${wallet}/vouchers?voucherStatus={voucherStatus}&fields={fields}`),
  getAppliedEdenredVoucherFromCart: commerce.get(`${walletCart}/vouchers`),
  appliesEdenredVoucherBaseOnId: commerce.post(`${walletCart}/vouchers`, json),
  removeAppliedEdenredVoucherFromCart: commerce.delete(`${walletCart}/vouchers`, json),
  getListOfBothCouponAndVoucherOfAUser: commerce.get(
    `${wallet}/couponsAndVouchers?voucherStatus={voucherStatus}&validationUsage={validationUsage}`,
  ),
  getEdenredVoucherBarcodeOfAUser: commerce.post(`${wallet}/vouchers/barcode`, json),
  shareCouponOrVoucherToAnotherMember: commerce.post(`${walletCart}/share`, json),
  // The recipient follows as "&phoneNo=", "&email=" or "&inMemberId=".
  transferCouponOrVoucherToAnotherMember: commerce.post(
    `${wallet}/{transferCouponVoucher}?ticketNo={ticketNo}&type={type}`,
    json,
  ),

  getCheckTransactionPasswordIsSet: commerce.get(`${wallet}/transactionPassword`),
  creatingTransactionPassword: commerce.post(`${wallet}/transactionPassword`, json),
  changingTransactionPasswordAPI: commerce.put(`${wallet}/transactionPassword`, json),
  validateTransactionPassword: commerce.post(`${wallet}/transactionPassword/validate`, json),
  postSendingResetTransactionPasswordEmail: commerce.post(`${wallet}/transactionPassword/resetEmail`, json),
  postResetTransactionPassword: commerce.post(`${site}/transactionPassword/reset`, json),
};
