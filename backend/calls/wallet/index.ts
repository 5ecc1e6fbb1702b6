import type { Calls } from '../../call';
import { cardCalls } from './cards';
import { eGiftCardCalls } from './e-gift-cards';
import { giftCardCalls } from './gift-cards';
import { payCodeCalls } from './pay-codes';
import { prepaidCardCalls } from './prepaid-card';
import { providerVoucherCalls } from './provider-vouchers';
import { transactionPasswordCalls } from './transaction-password';

/** The e-wallet. */
export const walletCalls = {
  ...transactionPasswordCalls,
  ...cardCalls,
  ...prepaidCardCalls,
  ...eGiftCardCalls,
  ...giftCardCalls,
  ...payCodeCalls,
  ...providerVoucherCalls,
} satisfies Calls;
