import type { CartWsDTO } from '@/records/cart';
import type {
  EdenredVoucherList,
  PayCode,
  ReceivedGiftCard,
  VoucherBarcode,
  WalletCard,
  WalletCards,
  WalletHistory,
} from '@/records/wallet';
import type { Empty } from '../endpoint-record';
import { cart, commerce, json, site, user } from './calls';

const wallet = `${user}/eWallet`;
const walletCart = `${cart}/eWallet`;

/** The e-wallet: prepaid and e-gift cards, its vouchers and the transaction password that guards it. */
export const walletEndpoints = {
  getEWalletCardListAPI: commerce.get<WalletCards>(`${wallet}/cards`),
  getEWalletTransactionHistoryAPI: commerce.get<WalletHistory>(`${wallet}/transactions`),
  getValidateTransactionHistory: commerce.get<{ cardId?: string }>(`${wallet}/transactions/byPayCode/{payCode}`),
  validateEGiftCard: commerce.post<ReceivedGiftCard>(`${wallet}/eGiftCards/validate`, json),

  getEGiftCardAPI: commerce.get<WalletCard>(`${wallet}/eGiftCards/{cardId}`),
  collectEGiftCard: commerce.post<WalletCard>(`${wallet}/eGiftCards/collect`, json),
  postRedeemimgEGiftCardAPI: commerce.post<WalletCard>(`${wallet}/eGiftCards/redeem`, json),
  deleteRemoveEGiftCardAPI: commerce.delete<WalletCard>(`${wallet}/eGiftCards/{cardId}`),
  gettingAvailableEGiftCards: commerce.get<Pick<WalletCards, 'EGiftCards'>>(`${wallet}/eGiftCards/available`),
  sendEGiftCard: commerce.post<Empty>(`${wallet}/eGiftCards/send`, json),
  addEGiftCardToCart: commerce.post<CartWsDTO>(`${wallet}/eGiftCards/cart`, json),
  validateEGiftCardByToken: commerce.post<ReceivedGiftCard>(`${wallet}/eGiftCards/validateByToken`, json),
  validateEGiftCardByCheckCode: commerce.post<ReceivedGiftCard>(`${wallet}/eGiftCards/validateByCheckCode`, json),
  genEGiftCardCode: commerce.post<PayCode>(`${wallet}/eGiftCards/payCode/{cardId}`, json),
  postGiftCardDeduction: commerce.post<CartWsDTO>(`${walletCart}/eGiftCards/{cardId}`),
  postGiftCardDeductionReverse: commerce.delete<CartWsDTO>(`${walletCart}/eGiftCards/{cardId}`),

  activatingEPrepayCardAPI: commerce.post<WalletCard>(`${wallet}/ePrepayCard`, json),
  addEPrepayCardToCart: commerce.post<CartWsDTO>(`${wallet}/ePrepayCard/cart`, json),
  rechargeEPrepayAmountOption: commerce.get<(number | string)[]>(`${walletCart}/ePrepayCard/rechargeAmounts`),
  genEPrepayCardCode: commerce.post<PayCode>(`${wallet}/ePrepayCard/payCode`, json),
  postEprepaidCardDeduction: commerce.post<CartWsDTO>(`${walletCart}/ePrepayCard`),
  deleteEprepaidCardDeduction: commerce.delete<CartWsDTO>(`${walletCart}/ePrepayCard`),

  getEdenredCouponsOfAUser: commerce.get<EdenredVoucherList>(
    `${wallet}/coupons?voucherStatus={status}&fields={fields}`,
  ),
  getEdenredCouponsFromCart: commerce.get<EdenredVoucherList>(`${walletCart}/coupons`),
  appliesEdenredCoupons: commerce.post<EdenredVoucherList>(`${walletCart}/coupons`, json),
  removeAppliedEdenredCouponFromCart: commerce.delete<Empty>(
    `${walletCart}/coupons?couponId={couponId}&sourceType={sourceType}`,
    json,
  ),
  getListOfEdenredVoucherOfAUser: commerce.get<EdenredVoucherList>(
    `${wallet}/vouchers?voucherStatus={voucherStatus}&fields={fields}`,
  ),
  getAppliedEdenredVoucherFromCart: commerce.get<EdenredVoucherList>(`${walletCart}/vouchers`),
  appliesEdenredVoucherBaseOnId: commerce.post<Empty>(`${walletCart}/vouchers`, json),
  removeAppliedEdenredVoucherFromCart: commerce.delete<Empty>(`${walletCart}/vouchers`, json),
  getListOfBothCouponAndVoucherOfAUser: commerce.get<EdenredVoucherList>(
    `${wallet}/couponsAndVouchers?voucherStatus={voucherStatus}&validationUsage={validationUsage}`,
  ),
  getEdenredVoucherBarcodeOfAUser: commerce.post<VoucherBarcode>(`${wallet}/vouchers/barcode`, json),
  shareCouponOrVoucherToAnotherMember: commerce.post<{ ticketNo?: string; success?: boolean }>(
    `${walletCart}/share`,
    json,
  ),
  // The recipient follows as "&phoneNo=", "&email=" or "&inMemberId=".
  transferCouponOrVoucherToAnotherMember: commerce.post<{ ticketNo?: string; success?: boolean }>(
    `${wallet}/{transferCouponVoucher}?ticketNo={ticketNo}&type={type}`,
    json,
  ),

  getCheckTransactionPasswordIsSet: commerce.get<Empty>(`${wallet}/transactionPassword`),
  creatingTransactionPassword: commerce.post<Empty>(`${wallet}/transactionPassword`, json),
  changingTransactionPasswordAPI: commerce.put<Empty>(`${wallet}/transactionPassword`, json),
  validateTransactionPassword: commerce.post<Empty>(`${wallet}/transactionPassword/validate`, json),
  postSendingResetTransactionPasswordEmail: commerce.post<Empty>(`${wallet}/transactionPassword/resetEmail`, json),
  postResetTransactionPassword: commerce.post<Empty>(`${site}/transactionPassword/reset`, json),
};
