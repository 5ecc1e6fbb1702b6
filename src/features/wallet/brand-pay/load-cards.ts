import { loadTolvaryPayManager } from '@/features/payment';

/** Brings the bound cards into the store, and ends with their manager, which has told of a failure. */
export async function loadCards() {
  const manager = await loadTolvaryPayManager();
  await new Promise((resolve, reject) => manager.getTolvaryPayCards(resolve, reject));
  return manager;
}
