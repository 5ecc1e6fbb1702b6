import type { DateSlot, DeliverySlot, SlotStatus } from '@/store/timeslot/slice';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Market } from '../shop/markets';
import { dayIn, hourOn } from '../shop/prices';
import type { Cart } from '../state/carts';
import { chosenDelivery } from './totals';

export const hasTimeSlots = ({ id }: Market) => id === 'tvyhk' || id === 'tvysg';

const daysAhead = [1, 2, 3, 4, 5, 6, 7];
const startHours = [10, 14, 18];
const ordersPerSlot = 5;

/** What other shoppers have booked: tomorrow afternoon is full, and one place is left in the evening. */
const bookedTomorrow: Record<number, number> = { 14: ordersPerSlot, 18: ordersPerSlot - 1 };

/** An order keeps its slot until its payment fails. An unpaid order of the same bag is about to be replaced. */
const bookings = ({ shop, market }: Call, slotId: string, bag: Cart) =>
  [...shop.orders.values()].flat().filter(({ cart, payment, cancelReason }) => {
    const isReplaced = payment?.state === 'pending' && payment.bag === bag.code;
    const isOff = payment?.state === 'failed' || cancelReason !== undefined || isReplaced;
    return cart.market === market.id && cart.notes.timeslot === slotId && !isOff;
  }).length;

const dayAfter = ({ shop, market }: Call, days: number) => dayIn(market, shop.now().getTime() + days * 86_400_000);

/** From the first slot of one day to the last of another. */
export const deliveryHours = (call: Call, fromDays: number, toDays: number) => ({
  startDate: hourOn(call.market, dayAfter(call, fromDays), 10),
  endDate: hourOn(call.market, dayAfter(call, toDays), 22),
});

function slotsOfDay(call: Call, bag: Cart, ahead: number): DateSlot {
  const day = dayAfter(call, ahead);
  const slots = startHours.map((from): DeliverySlot => {
    const id = `${day}-${from}`;
    const booked = bookings(call, id, bag) + ((ahead === 1 && bookedTomorrow[from]) || 0);
    let status: SlotStatus = booked < ordersPerSlot ? 'AVAILABLE' : 'FULL';
    // Nothing is packed by tomorrow morning.
    if (ahead === 1 && from < 12) status = 'UNAVAILABLE';
    return { id, startDate: hourOn(call.market, day, from), endDate: hourOn(call.market, day, from + 4), status };
  });
  return { key: day, value: { slots } };
}

/** Only the standard delivery, to a home or a locker, has time slots. */
export function timeSlotsOf(call: Call, bag: Cart): DateSlot[] {
  const isOffered = hasTimeSlots(call.market) && chosenDelivery(bag, call.market)?.type === 'HOME';
  return isOffered ? daysAhead.map((ahead) => slotsOfDay(call, bag, ahead)) : [];
}

/** Returns the id if the slot is available for the bag. */
export function freeSlot(call: Call, bag: Cart, slotId: string): string {
  const slots = timeSlotsOf(call, bag).flatMap(({ value }) => value?.slots ?? []);
  if (slots.some(({ id, status }) => id === slotId && status === 'AVAILABLE')) return slotId;
  throw new Refusal('E170040', 'The time slot cannot be booked');
}
