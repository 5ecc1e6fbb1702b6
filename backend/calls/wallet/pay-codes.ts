import type { PayCode } from '@/records/wallet';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { notFound } from '../../refusal';
import { isoTime } from '../../shop/prices';
import { serialNumber, statusOf } from '../../state/holdings';
import type { Shop } from '../../state/shop';
import type { Card, TillCode } from '../../state/wallets';
import { active, ownCard } from './cards';
import { freeBalance } from './deductions';
import { checkProof } from './transaction-password';

/**
 * A code that a till accepts for a while. A card's is valid longer than the app's countdown, whose refresh shows the
 * same code again.
 */
export function issueTillCode({ shop }: Call, standsFor: Pick<TillCode, 'card' | 'vouchers'>) {
  const code = `88${serialNumber()}`;
  const expires = shop.now().getTime() + (standsFor.card ? 15 : 5) * 60_000;
  shop.tillCodes.set(code, { ...standsFor, expires });
  return { code, expires };
}

function payCode(call: Call, card: Card): PayCode {
  checkProof(call);
  const { code, expires } = issueTillCode(call, { card: active(card) });
  return { barCode: code, barCodeExpDate: isoTime(expires) };
}

/** A coupon or voucher of the wallet is itself a code. The tills are Taiwan's, where the app shows them. */
function ownCode(shop: Shop, code: string): TillCode | undefined {
  const voucher = [...shop.holdings]
    .flatMap(([key, { vouchers }]) => (key.endsWith(' tvytw') ? vouchers : []))
    .find((one) => one.code === code && one.promotion.source === 'E_WALLET');
  return voucher && { vouchers: [voucher], expires: voucher.ends };
}

/** Simulates a store's till with a code, by default the newest one. Returns the reason for a refusal, or undefined. */
export function scanAtTill(
  shop: Shop,
  { code = [...shop.tillCodes.keys()].at(-1) ?? '', amount = 10, isTopUp = false },
) {
  const shown = shop.tillCodes.get(code) ?? ownCode(shop, code);
  const at = shop.now().getTime();
  if (!shown || shown.isUsed || shown.expires < at) return 'The code is unknown, used or too old';
  const { card, vouchers = [] } = shown;
  if (isTopUp && !(card?.kind === 'prepaid' && amount > 0)) return 'Only the prepaid card is topped up, by an amount';
  if (card && !isTopUp && !(amount > 0 && amount <= freeBalance(shop, card))) return 'The card cannot pay this amount';
  const isTaken = shop.carts.some((cart) => cart.vouchers.some((voucher) => vouchers.includes(voucher)));
  if (isTaken || vouchers.some((voucher) => statusOf(voucher, shop.now()) !== 'READY')) return 'A voucher is not free';
  card?.transactions.push(isTopUp ? { type: 'RECHARGE', amount, at } : { type: 'PAYMENT', amount: -amount, at });
  for (const voucher of vouchers) voucher.used = { at };
  shown.isUsed = true;
  return undefined;
}

export const payCodeCalls = {
  genEPrepayCardCode: (call) => payCode(call, ownCard(call, 'prepaid')),
  genEGiftCardCode: (call) => payCode(call, ownCard(call, 'gift', call.path.cardId)),
  getValidateTransactionHistory(call) {
    const { uid } = signedIn(call);
    const shown = call.shop.tillCodes.get(call.path.payCode ?? '');
    if (!shown?.isUsed || shown.card?.owner !== uid) throw notFound('A payment with this code');
    return { cardId: shown.card.id };
  },
} satisfies Calls;
