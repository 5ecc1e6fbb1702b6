import type { ReturnRequest } from '@/records/order';
import { isoTime } from '../shop/prices';
import type { Order } from '../state/orders';

const day = 86_400_000;
/** As the products' pages promise. */
const DAYS_TO_RETURN = 14;

/** Nobody takes back what was free, had for points or sent by e-mail. */
const isTakenBack = ({ cart }: Order, line: number): boolean => {
  const { isSample, isGift, isVirtual, isMemberCard } = cart.lines[line]?.variant.product.traits ?? {};
  return cart.usage !== 'REDEMPTION' && !isSample && !isGift && !isVirtual && !isMemberCard;
};

/** The numbers of the lines with a unit that can be returned now. A draft has to be confirmed before the next request. */
export function returnableLines(order: Order, completeDate: string | undefined, now: Date): number[] {
  const { cart, steps, returns = [] } = order;
  const isInTime = steps === 5 && now.getTime() - Date.parse(completeDate ?? '') < DAYS_TO_RETURN * day;
  if (!isInTime || returns.some(({ status }) => status === 'DRAFT')) return [];
  const unitsLeft = (line: number) =>
    (cart.lines[line]?.quantity ?? 0) - returns.filter(({ lines }) => lines.includes(line)).length;
  return [...cart.lines.keys()].filter((line) => isTakenBack(order, line) && unitsLeft(line) > 0);
}

/** The member still has a unit of the line: a refused return leaves it with them. */
export const isKept = ({ cart, returns = [] }: Order, line: number): boolean =>
  (cart.lines[line]?.quantity ?? 0) >
  returns.filter(({ status, lines }) => status !== 'REJECTED' && lines.includes(line)).length;

export const returnCode = ({ cart }: Order, at: number): string => `R${cart.code}${at > 0 ? `-${at + 1}` : ''}`;

export const returnRequests = (order: Order): ReturnRequest[] =>
  (order.returns ?? []).map(({ status, lines, at }, index) => ({
    status,
    creationTime: isoTime(at ?? order.placed.getTime() + 6 * day),
    trimmedCode: returnCode(order, index),
    returnEntries: lines.map((entryNumber) => ({ orderEntry: { entryNumber } })),
  }));
