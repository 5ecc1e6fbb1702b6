import { currentStore } from '@/store/current-store';
import { LocalStorage } from '@/store/local-storage';

const key = () => `MEMBER_CARD_ORDERS_${currentStore.region()}`;

/**
 * The orders that a sign-up has placed for its member card, until the card is the member's. Any of them may have been
 * paid without the app hearing of it, so they outlast a restart.
 */
export const cardOrders = {
  all: async (): Promise<string[]> => (await LocalStorage.getItem(key()))?.split(',').filter(Boolean) ?? [],
  async add(orderNumber: string): Promise<void> {
    await LocalStorage.saveItem(key(), [...(await cardOrders.all()), orderNumber].join());
  },
  forget: (): Promise<void> => LocalStorage.saveItem(key(), ''),
};
