import type { Shopper } from '../call';
import type { Text } from '../shop/languages';
import type { Market } from '../shop/markets';
import { rewardText } from '../shop/reward-texts';
import { day, type Voucher } from './holdings';

export interface CardTransaction {
  type: 'RECHARGE' | 'ISSUE' | 'PAYMENT' | 'REFUND';
  /** In the market's money; below zero for a payment. */
  amount: number;
  at: number;
  /** A payment without an order was made at a till. */
  orderCode?: string;
}

/** A card that holds money. Its balance is the sum of its transactions. */
export interface Card {
  id: string;
  kind: 'prepaid' | 'gift';
  status: 'ACTIVE' | 'DISABLE' | 'CANCEL';
  /** A member's uid; undefined for a gift card that was not claimed yet. */
  owner?: string;
  /** Needed, with the id, to claim a gift card. */
  checkCode?: string;
  /** A gift card that was sent: the token gives its recipient the id and the check code. */
  gift?: { email: string; token: string; senderName: string; message: Text | string };
  transactions: CardTransaction[];
}

/** A code that a till accepts once, for a card or for vouchers. */
export interface TillCode {
  expires: number;
  card?: Card;
  vouchers?: Voucher[];
  isUsed?: boolean;
}

export interface TransactionPassword {
  digits: string;
  wrongTries: number;
  lockedUntil?: number;
  reset?: { token: string; expires: number };
}

/** The wallets of all members of one market. */
export interface Wallets {
  cards: Card[];
  /** By the member's uid. */
  passwords: Map<string, TransactionPassword>;
}

export const balanceOf = ({ transactions }: Card) =>
  Math.round(transactions.reduce((sum, { amount }) => sum + amount, 0) * 100) / 100;

/** Mei's wallet is in use; all others are not set up yet. */
function createWallets(market: Market, now: Date): Wallets {
  const mei = 'member-1';
  const moved = (type: CardTransaction['type'], hkd: number, daysAgo: number) => ({
    type,
    amount: Math.round(hkd * market.rate),
    at: now.getTime() - daysAgo * day,
  });
  const gift = (id: string, hkd: number, more: Partial<Card>): Card => ({
    id,
    kind: 'gift',
    status: 'ACTIVE',
    checkCode: '482913',
    transactions: [moved('ISSUE', hkd, 30)],
    ...more,
  });
  return {
    passwords: new Map([[mei, { digits: '135790', wrongTries: 0 }]]),
    cards: [
      {
        id: '6270000000001001',
        kind: 'prepaid',
        status: 'ACTIVE',
        owner: mei,
        transactions: [moved('RECHARGE', 500, 40), moved('PAYMENT', -130, 26), moved('PAYMENT', -70, 9)],
      },
      gift('6280000000000001', 100, { owner: mei }),
      gift('6280000000000002', 50, { owner: mei, transactions: [moved('ISSUE', 50, 70), moved('PAYMENT', -50, 52)] }),
      gift('6280000000000003', 200, {
        gift: {
          email: 'mei@example.com',
          token: 'gift-for-mei',
          senderName: 'Arun',
          message: rewardText('giftMessage'),
        },
      }),
      gift('6280000000000004', 50, {}),
      gift('6280000000000005', 50, { status: 'DISABLE' }),
    ],
  };
}

/** Created on first access. */
export function walletsOf({ shop, market }: Shopper): Wallets {
  const wallets = shop.wallets.get(market.id) ?? createWallets(market, shop.now());
  shop.wallets.set(market.id, wallets);
  return wallets;
}
