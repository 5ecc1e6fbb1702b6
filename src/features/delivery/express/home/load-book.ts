import type { MemberAddress, PlaceDetails } from '@/records/address';
import { MemberSession } from '@/session/member-session';
import { AddressActions } from '@/store/address/actions';
import { ask } from '@/store/ask';
import { expressCart } from '@/store/current-cart';
import { DeliveryActions } from '@/store/delivery/actions';
import { openCarts } from '../express-bag';
import { firstChoice } from './address-rules';
import { readExpressData } from './express-data';

export interface Book {
  /** Missing for a guest. */
  addresses?: MemberAddress[];
  firstId?: string;
  /** Chosen earlier, perhaps as a guest: a first address begins with it. */
  place?: PlaceDetails;
}

const optional = <Value>(request: Promise<Value>) => request.catch(() => undefined);

/** The member's addresses, and which of them is ticked at first. */
export async function loadBook(): Promise<Book> {
  if (!MemberSession.isLogin()) return {};
  const [{ addresses = [] }] = await Promise.all([
    ask((done, failed) => AddressActions.getAddresses(done, failed)),
    optional(openCarts()),
  ]);
  const idOnCart = expressCart().deliveryAddress?.id;
  const needsLastUsed = addresses.length > 0 && !addresses.some(({ id }) => id === idOnCart);
  const lastUsed = needsLastUsed
    ? await optional(ask((done, failed) => DeliveryActions.getLastusedAddress('HOME_EXPRESS', done, failed)))
    : undefined;
  const { place } = (await readExpressData()) ?? {};
  return { addresses, firstId: firstChoice(addresses, idOnCart, lastUsed?.id), place };
}
