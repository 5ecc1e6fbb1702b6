import type { CheckoutActions } from '@/features/checkout';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { ask } from '@/store/ask';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';

type Page = Pick<CheckoutActions, 'refreshCart' | 'whileBusy'>;

/** The member's addresses in the country that the order goes to. */
function addressBook() {
  const to = currentCart().orderCountry?.isocode;
  const addresses = storeState().delivery.deliveryAddressList?.addresses ?? [];
  return addresses.filter(({ country }) => !to || !country?.isocode || country.isocode === to);
}

/**
 * Gives a cart without an address or a store the one that the member used last. It runs after every reload of the cart
 * and causes reloads itself, so each part is tried once: the sequence ends even if the backend stores nothing.
 */
export class LastUsedLookup {
  private readonly takesStore = getCurrentDeliveryMode(currentCart()) === 'CC';
  private hasAskedAddress = false;
  private hasAskedStore = false;
  private underWay?: Promise<void>;

  constructor(private readonly page: Page) {}

  get isNeeded(): boolean {
    return this.needsAddress() || this.needsStore();
  }

  /** Never rejects: after a failure the row asks the shopper to choose. */
  run(): Promise<void> {
    this.underWay ??= this.fill().finally(() => {
      this.underWay = undefined;
    });
    return this.underWay;
  }

  private async fill(): Promise<void> {
    if (!this.isNeeded) return;
    // No order may be placed while its destination is being determined.
    const hasChanged = await this.page.whileBusy(async () => {
      const gotAddress = this.needsAddress() && (await this.takeAddress().catch(() => false));
      const gotStore = this.needsStore() && (await this.takeStore().catch(() => false));
      return gotAddress || gotStore;
    });
    if (hasChanged) await this.page.refreshCart();
  }

  private needsAddress(): boolean {
    const cart = currentCart();
    if (this.hasAskedAddress || !cart.code || cart.deliveryAddress) return false;
    // For a pickup the address is only read: it contains the person who collects the order.
    if (['CC', 'cvs', 'SF_LOCKER'].includes(getCurrentDeliveryMode(cart))) return true;
    return addressBook().length > 0 && !storeState().cart.isExpressMode;
  }

  private needsStore(): boolean {
    const cart = currentCart();
    return this.takesStore && !this.hasAskedStore && !cart.pickupStore && getCurrentDeliveryMode(cart) === 'CC';
  }

  /** Resolves with whether the cart was changed. */
  private async takeAddress(): Promise<boolean> {
    this.hasAskedAddress = true;
    const type = currentCart().deliveryMode?.type ?? '';
    const last = await ask((done, failed) => DeliveryActions.getLastusedAddress(type, done, failed));
    // The shopper may have chosen meanwhile.
    if (currentCart().deliveryAddress || getCurrentDeliveryMode(currentCart()) !== 'HD') return false;
    const book = addressBook();
    const addressId = (book.find(({ id }) => id === last?.id) ?? book.find((one) => one.isDefaultShippingAddress))?.id;
    if (!addressId) return false;
    await ask((done, failed) => DeliveryActions.setDeliveryAddress({ addressId }, done, failed));
    return true;
  }

  private async takeStore(): Promise<boolean> {
    this.hasAskedStore = true;
    const store = await ask((done, failed) => DeliveryActions.getLastusedStore(done, failed));
    if (!store?.name) return false;
    const choice = { deliveryModeId: currentCart().deliveryMode?.code ?? '', storeId: store.name };
    await ask((done, failed) => DeliveryActions.setDeliveryMode(choice, done, failed));
    return true;
  }
}
