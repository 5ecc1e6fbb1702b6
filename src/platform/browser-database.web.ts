import { createStore, type UseStore } from 'idb-keyval';
import { isSafari } from './is-safari.web';

const connect = () => createStore('keyval-store', 'keyval');

/**
 * Safari freezes a page that is left, together with its open transactions, and every other page of the shop would wait
 * for their end. So they are aborted, and run again once the page is shown again. Safari also closes connections in the
 * background, and does not always tell.
 */
function connectInSafari(): UseStore {
  let store = connect();
  const open = new Set<IDBTransaction>();
  /** Resolves when the page that was left last is shown again. */
  let returned: Promise<unknown> | undefined;

  addEventListener('pagehide', ({ persisted }) => {
    if (!persisted) return;
    returned = new Promise((resolve) => addEventListener('pageshow', resolve, { once: true }));
    for (const transaction of open) {
      try {
        transaction.abort();
      } catch {
        // It has just been committed.
      }
    }
  });

  async function run<Result>(
    mode: IDBTransactionMode,
    work: (objects: IDBObjectStore) => Result | PromiseLike<Result>,
    isReconnected = false,
  ): Promise<Result> {
    const before = returned;
    await before;
    let transaction: IDBTransaction | undefined;
    try {
      return await store(mode, (objects) => {
        transaction = objects.transaction;
        open.add(transaction);
        return work(objects);
      });
    } catch (error) {
      if (returned !== before) return run(mode, work);
      if (isReconnected || (error as DOMException | null)?.name !== 'InvalidStateError') throw error;
      store = connect();
      return run(mode, work, true);
    } finally {
      if (transaction) open.delete(transaction);
    }
  }
  return run;
}

/** For the functions of idb-keyval. All pages of the shop share it. */
export const browserDatabase: UseStore = isSafari ? connectInSafari() : connect();
