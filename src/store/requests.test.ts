import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { CartModification } from '@/records/cart';
import { ask } from './ask';
import { CartActions } from './cart/actions';
import type { AppAction } from './create-actions';
import { currentStore } from './current-store';
import { DeliveryActions } from './delivery/actions';

const nothing = () => undefined;

/** Never run: `npm run typecheck` fails when one of these begins to compile. */
function _slips(): void {
  const callbacks = { onSuccess: nothing, onFailure: nothing };
  // @ts-expect-error: this request calls `onFail`
  CartActions.getCartsEntries({ code: '1', qty: 1, onFailure: nothing });
  // @ts-expect-error: also when the callback comes from a spread
  CartActions.deleteCartEntry({ entryNumber: 0, ...callbacks });
  // @ts-expect-error: its callbacks stand beside the payload
  DeliveryActions.setDeliveryMode({ deliveryModeId: 'HomeDelivery', onSuccess: nothing });
  // @ts-expect-error: the line is not named
  CartActions.updateEntryDetail({ qty: 2 });
  // @ts-expect-error: the answer is an address
  void ask((done, failed) => DeliveryActions.getLastusedAddress('', done, failed)).then(({ entries }) => entries);
}

describe('ask', () => {
  const add = () => ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '1', qty: 1, onSuccess, onFail }));
  const answering = (answer: (action: AppAction) => void) => currentStore.keep({ dispatch: answer } as never);
  afterEach(() => jest.useRealTimers());

  test('resolves with the arguments of either callback', async () => {
    answering(({ payload }) => payload.onSuccess({ quantity: 1 }));
    const { quantity } = (await add()) satisfies CartModification;
    expect(quantity).toBe(1);
    answering(({ payload }) => payload.onFail('refused'));
    await expect(add()).rejects.toBe('refused');
  });

  test('waits as long as the request runs, and rejects as soon as it has ended without an answer', async () => {
    jest.useFakeTimers();
    let end = nothing;
    answering(({ onEnd }) => {
      end = onEnd;
    });
    const told = jest.fn();
    const answer = add().catch(told);
    await jest.advanceTimersByTimeAsync(600_000);
    expect(told).not.toHaveBeenCalled();
    end();
    await answer;
    expect(told).toHaveBeenCalledTimes(1);
  });
});

/** Equal names in two tables are one type, so one dispatch reaches every slice named here. */
const sharedTypes = {
  SET_IS_EXPRESS_MODE: ['cart', 'home'],
  SET_LOADING: ['app-config', 'live-chat', 'pdp'],
  UPDATE_NORMAL_DATA: ['brand', 'category', 'country', 'modiface'],
  UPDATE_REDUX_DATA: ['address', 'forget-password', 'home'],
};

test('no two tables share an action name by accident', () => {
  const tablesOf: Record<string, string[]> = {};
  for (const table of readdirSync(__dirname)) {
    const file = join(__dirname, table, 'actions.ts');
    if (!existsSync(file)) continue;
    const creators = Object.entries<object>(require(file))
      .filter(([name]) => name.endsWith('Actions'))
      .flatMap(([, actions]) => Object.values(actions));
    for (const type of new Set<string>(creators.map((create) => create().type))) {
      tablesOf[type] = [...(tablesOf[type] ?? []), table];
    }
  }
  const shared = Object.entries(tablesOf).filter(([, tables]) => tables.length > 1);
  expect(Object.fromEntries(shared)).toEqual(sharedTypes);
});
