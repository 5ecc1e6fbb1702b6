import type { CartWsDTO } from '@/records/cart';
import type { ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { PaymentActions } from '@/store/payment/actions';
import { loadBalance, pointsIn } from '../../points/requests';
import { refusalOf } from '../requests';
import { isInsufficient, pointsOf } from '../reward-rules';

async function redemptionCart(): Promise<CartWsDTO & { code: string }> {
  const reply = await ask((done, failed) => CartActions.createRedemptionCentreCart({}, done, failed));
  const cart = reply?.carts?.[0];
  if (!cart?.code) throw new Error('The backend made no redemption cart');
  return { ...cart, code: cart.code };
}

/** Products that an earlier attempt left in the cart would be ordered too, and cost points. */
async function emptyCart() {
  const cart = await redemptionCart();
  // Starting with the last one: entries are renumbered when a previous one is removed.
  const numbers = (cart.entries ?? []).map(({ entryNumber }) => Number(entryNumber)).sort((a, b) => b - a);
  const removals: boolean[] = [];
  for (const entryNumber of numbers) {
    const removal = ask((onSuccess, onFail) =>
      CartActions.deleteCartEntry({ cartId: cart.code, entryNumber, onSuccess, onFail }),
    );
    removals.push(await removal.then(() => true).catch(() => false));
  }
  if (removals.every(Boolean)) return cart;
  const again = await redemptionCart();
  if (again.entries?.length) throw new Error('The redemption cart could not be emptied');
  return again;
}

/** The backend accepts no order without a payment method, even when points pay everything. */
async function choosePaymentMode(cartId: string): Promise<void> {
  const reply = await ask<{ paymentModes?: { code?: string }[] }>((onSuccess, onFailure) =>
    PaymentActions.getPaymentModes({ memberCartId: cartId, onSuccess, onFailure }),
  );
  const paymentModeId = reply?.paymentModes?.[0]?.code;
  if (!paymentModeId) return;
  await ask((done, failed) => PaymentActions.setPaymentModes({ custCartId: cartId, paymentModeId }, done, failed));
}

/** Spends the member's points on one unit of the product. Rejects with the first step that fails. */
export async function redeem(product: ProductWsDTO): Promise<'redeemed' | 'insufficient'> {
  const before = pointsIn(await loadBalance());
  if (isInsufficient(product, before)) return 'insufficient';

  const cart = await emptyCart();
  const productCode = product.code ?? '';
  await ask((done, failed) => CartActions.addRedemptionProduct({ cartId: cart.code, productCode }, done, failed));
  if (cart.paymentMode === undefined) await choosePaymentMode(cart.code);
  try {
    await ask((done, failed) => PaymentActions.placeOrderCheckout({ custCartId: cart.code }, done, failed));
  } catch (failure) {
    // The order may exist though its answer was lost. If this were shown as a failure, the member would redeem a second
    // time.
    const cost = pointsOf(product);
    const isPaid = !refusalOf(failure) && cost && pointsIn(await loadBalance()) === before - cost;
    if (!isPaid) throw failure;
  }
  return 'redeemed';
}
