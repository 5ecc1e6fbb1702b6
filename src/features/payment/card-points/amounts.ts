import { clamp } from '@/basics/geometry';
import type { CardPointLimits } from '@/records/bank-offers';

// The bank redeems in tenths of a dollar.

export interface Bounds {
  min: number;
  max: number;
}

/** The amount, and while it is being typed the text in the field. */
export interface AmountEntry {
  amount: number;
  text?: string;
}

/** The precision removes floating-point errors: 1.1 * 3 is a little more than 3.3. */
const toTenth = (amount: number, round: (tenths: number) => number) =>
  round(Number((amount * 10).toPrecision(15))) / 10;

/** Rounded inwards, so that no amount is outside the bank's limits. Undefined when there is nothing to redeem. */
export function boundsOf(limits: CardPointLimits | undefined): Bounds | undefined {
  const min = toTenth(limits?.minimumMoneyToRedeem ?? 0, Math.ceil);
  const max = toTenth(limits?.maximumMoneyToRedeem ?? 0, Math.floor);
  return max > 0 && min <= max ? { min, max } : undefined;
}

/** The nearest amount that the bank accepts. It is both shown and sent. */
export const redeemable = (amount: number, { min, max }: Bounds): number =>
  clamp(toTenth(amount, Math.round), min, max);

/** The limits do not apply while typing: 15 begins with a 1. */
export function afterTyping(entry: AmountEntry, typed: string): AmountEntry {
  const cleaned = typed.replace(/[^\d.]/g, '').replace(/^0+(?=\d)/, '') || '0';
  if (cleaned.split('.').length > 2) return entry;
  if (cleaned.endsWith('.')) return { amount: entry.amount, text: cleaned };
  const text = cleaned.replace(/(\.\d)\d+$/, '$1');
  return { amount: Number(text), text };
}

const STEPS = 100;
const onBar = (position: number) => clamp(position, 0, 1);

/** The position of an amount on the seek bar, from 0 to 1. */
export const positionOf = (amount: number, { min, max }: Bounds): number =>
  max > min ? onBar((amount - min) / (max - min)) : 0;

export const amountAt = (position: number, bounds: Bounds): number =>
  redeemable(bounds.min + ((bounds.max - bounds.min) * Math.round(onBar(position) * STEPS)) / STEPS, bounds);

/** One step up or down, for keys and screen readers: at least a tenth, or a short bar would never move. */
export const stepFrom = (amount: number, direction: 1 | -1, bounds: Bounds): number =>
  redeemable(amount + direction * Math.max(0.1, (bounds.max - bounds.min) / STEPS), bounds);
