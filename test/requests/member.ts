/*
 * Gathers the sample lists of this folder and makes their requests as one signed-in member of the
 * test shop. Loading it requires each sibling module but not itself, and flattens their exports
 * into name and value pairs. `member` fills the bags, looks up real codes and ids, and returns
 * `ask`. Calls to `ask` share one store, so each must be awaited before the next.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { testShop } from '@test/shop';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import type { AppAction } from '@/store/create-actions';
import { PdpActions } from '@/store/pdp/actions';
import { tagServiceToken } from '../../backend/calls/tag-service';
import type { Given, Sample } from './sample';

// Samples need no registration: every `…Samples` export of this folder is tried.
export const exported = readdirSync(__dirname)
  .filter((file) => file !== 'member.ts')
  .flatMap((file) => Object.entries(require(join(__dirname, file))));
/**
 * The cast is unchecked: an export with this suffix has to be an array of samples.
 */
export const lists = exported.filter(([name]) => name.endsWith('Samples')) as [string, Sample[]][];

const buConfig = {
  AWOO: { AWOO_ID: 'tvyhk', AWOO_TOKEN: tagServiceToken },
  PDP: { SHOW_WHY_NOT_TRY: true, SHOW_RELATED_TAGS: true },
};
const [code, otherCode] = ['400020', '400040'];

/**
 * Searches nested values by identity, so `{ payload: { onSuccess: done } }` holds `done`. Null
 * counts as empty. A value that contains itself would recurse without end unless a match came
 * first.
 */
const holds = (value: unknown, wanted: unknown): boolean =>
  value === wanted || (typeof value === 'object' && Object.values(value ?? {}).some((part) => holds(part, wanted)));

/** A member with a product page open and two products in the bag. */
export async function member() {
  const { store, actions, settled, token } = await testShop.enter({ member: true, buConfig });
  const look = (path: string) => testShop.look(`/tvyhk${path}`, token);
  store.dispatch(CartActions.getAllCarts());
  store.dispatch(PdpActions.getProductDetail({ productCode: code }));
  await settled();
  for (const one of [code, otherCode]) store.dispatch(CartActions.getCartsEntries({ code: one, qty: 1 }));
  await settled();

  const orders: { code: string; status: string }[] = (await look('/users/current/orders?pageSize=20')).orders;
  // Without a matching order this gives '', and `returnCode` would then be just 'R'.
  const orderThatIs = (wanted: string) => orders.find(({ status }) => status === wanted)?.code ?? '';
  const { products } = await look('/products/search?pageSize=0');
  // Read once, after the bags have settled; `state` is left out because each request needs the
  // current one.
  const given: Omit<Given, 'state'> = {
    code,
    otherCode,
    cartId: CartSelectors.cartId(store.getState()),
    expressCartId: CartSelectors.getExpressCartResponse(store.getState()).code ?? '',
    addressId: (await look('/users/current/addresses')).addresses[0].id,
    openOrder: orderThatIs('CREATED'),
    finishedOrder: orderThatIs('COMPLETED'),
    returnCode: `R${orderThatIs('IN_RETURN_PROGRESS')}`,
    boughtCode: (await look(`/users/current/orders/${orderThatIs('COMPLETED')}`)).entries[0].product.code,
    brand: products[0].masterBrand,
    supplierCode: products.find((product: { supplierCode?: string }) => product.supplierCode).supplierCode,
  };

  /** Makes a request, and returns its outcome once everything has settled. */
  async function ask(sample: Sample) {
    const [request, particulars = {}] = Array.isArray(sample) ? sample : [sample];
    const heard: string[] = [];
    const done = () => heard.push('done');
    const failed = () => heard.push('failed');
    const action: AppAction = request(done, failed, { ...given, state: store.getState() });
    // Emptied in place, since the shop records into this same array; `told` then leaves out the
    // set-up and earlier samples.
    actions.length = 0;
    store.dispatch(action);
    await settled();
    // A callback is wanted only if the action carries it: a sample that passes on `done` alone
    // gives `{ done: ['done'], failed: [] }`.
    return {
      ...particulars,
      type: action.type,
      heard,
      wantsToHear: { done: holds(action, done) ? ['done'] : [], failed: holds(action, failed) ? ['failed'] : [] },
      told: actions.map(({ type }) => type),
      state: store.getState(),
    };
  }
  /** The type of the action that a sample sends. */
  ask.typeOf = (sample: Sample): string => {
    const nobody = () => undefined;
    return (Array.isArray(sample) ? sample[0] : sample)(nobody, nobody, { ...given, state: store.getState() }).type;
  };
  return ask;
}
