import { randomUUID } from 'node:crypto';
import { price } from '../shop/markets';
import { isoTime } from '../shop/prices';
import { accountIn, type SavedCard } from '../state/payments';
import { bookPoints } from '../state/point-lots';
import type { ScanShopper, StorePayment } from '../state/scan-and-go';
import type { Shop } from '../state/shop';
import { Problem, totalOf } from './basket';

/** The same cards as at the online checkout. */
const savedCardsOf = (shop: Shop, { member, market }: ScanShopper): SavedCard[] =>
  member ? accountIn(market, member, shop.paymentAccounts).cards : [];

const kinds: Record<string, string[]> = {
  tvyhk: ['WIRECARD', 'ALIPAY_APP', 'ENETS', 'MASTERCARD', 'APPLE', 'GOOGLE'],
  tvysg: ['CYBERSOURCE', 'CYBERSOURCE_AE', 'APPLE', 'GOOGLE'],
};

/** Their addresses come encoded, as that of a parameter. */
const encodedGateways = ['WIRECARD', 'MASTERCARD'];

export interface PaymentWish {
  kind?: string;
  xToken?: string;
  cardId?: string | null;
  isSaveCard?: boolean;
}

/** Replaces a payment that has not ended. Returns the configuration for the app. */
export function beginPayment(shop: Shop, shopper: ScanShopper, wish: PaymentWish, origin: string, langId: string) {
  const { kind = '', cardId, isSaveCard } = wish;
  const { store, lines, market } = shopper;
  if (!store || lines.length === 0) throw new Problem('empty');
  const card = savedCardsOf(shop, shopper).find(({ id }) => id === cardId);
  const isCardRefused = cardId && (!card || card.isExpired || wish.xToken !== shopper.xToken);
  if (!kinds[market.id]?.includes(kind) || isCardRefused) throw new Problem('refused');
  const id = randomUUID();
  shopper.payment = {
    id,
    kind,
    store,
    lines,
    state: 'pending',
    card: card?.number,
    isCardToBeSaved: isSaveCard === true,
  };

  const amount = totalOf(lines, market).toFixed(2);
  const { currency: currencyCode, country: countryCode } = market;
  const url = `${origin}/SAG/gateway/pay`;
  const wallets: Record<string, Record<string, string>> = {
    APPLE: {
      currencyCode,
      countryCode,
      merchantIdentifier: 'merchant.tolvary.go',
      PkPaymentNetwork: 'visa,master',
      amount,
    },
    GOOGLE: {
      paymentOptionList: 'VisaAndroidPay,MasterAndroidPay',
      totalPrice: amount,
      currencyCode,
      gateway: 'example',
      gatewayMerchantId: 'tolvary-go',
    },
    ALIPAY_APP: {
      out_trade_no: id,
      total_fee: amount,
      currency: currencyCode,
      notify_url: `${origin}/SAG/gateway/alipay/${id}`,
    },
  };
  const params = wallets[kind] ?? {
    url: encodedGateways.includes(kind) ? encodeURIComponent(url) : url,
    payId: id,
    amount,
    langId,
  };
  return { params: Object.entries(params).map(([key, value]) => ({ key, value })) };
}

/** A payment that has ended stays as it is. What was scanned after it began stays in the basket. */
export function settle(shop: Shop, shopper: ScanShopper, state: StorePayment['state']): void {
  const { payment, member, market } = shopper;
  if (payment?.state !== 'pending') return;
  payment.state = state;
  if (state !== 'paid') return;
  const { store, lines, card } = payment;
  const points = member?.number ? Math.floor(totalOf(lines, market) / market.rate) : 0;
  if (member && points > 0) {
    bookPoints(member, shop.now(), { earned: points, spent: 0 });
    accountIn(market, member, shop.paymentAccounts).pointMovements.unshift({
      transactionDate: isoTime(shop.now()),
      storeName: store.name,
      supplier: 'Tolvary',
      paymentAmount: price(market, totalOf(lines, market)),
      earnPoint: points,
      redeemPoint: 0,
    });
  }
  shop.scanAndGo.ordersBooked += 1;
  shopper.receipts.unshift({
    orderId: `SG${700_000 + shop.scanAndGo.ordersBooked}`,
    date: shop.now(),
    store,
    lines,
    points,
  });
  shopper.lines = shopper.lines
    .map((line) => ({
      ...line,
      quantity: line.quantity - (lines.find(({ variant }) => variant === line.variant)?.quantity ?? 0),
    }))
    .filter(({ quantity }) => quantity > 0);
  const cards = savedCardsOf(shop, shopper);
  if (card && payment.isCardToBeSaved && !cards.some(({ number }) => number === card))
    cards.push({ id: payment.id, number: card });
}

const fromBase64 = (text: string) => Buffer.from(text, 'base64').toString();

function walletToken(kind: string, result: string): string {
  try {
    const data = JSON.parse(fromBase64(result));
    return kind === 'APPLE' ? String(data) : fromBase64(data.paymentInfoData.encryptedPaymentData);
  } catch {
    return '';
  }
}

/**
 * The payment's result; undefined while it is open, and once it is reported. A wallet's token is charged here. For
 * Alipay and the card gateway only their own notification counts, never the app's.
 */
export function takeResult(shop: Shop, shopper: ScanShopper, result: string | undefined) {
  const { payment } = shopper;
  if (!payment || payment.isReported) return undefined;
  if (result && ['APPLE', 'GOOGLE'].includes(payment.kind)) {
    const token = walletToken(payment.kind, result);
    settle(shop, shopper, token && !token.startsWith('declined') ? 'paid' : 'declined');
  }
  return payment.state === 'pending' ? undefined : payment.state;
}
