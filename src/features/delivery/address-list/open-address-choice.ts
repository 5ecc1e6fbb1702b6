import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { MarketHelper } from '@/config/market-helper';
import type { CheckoutActions, CheckoutPage } from '@/features/checkout';
import { NavigationService } from '@/navigation/navigation-service';
import type { MemberAddress } from '@/records/address';
import { loadAddresses, putAddressOnCart } from './requests';

/** Opens the page on which the cart gets another address. `openNewAddress` is for a member without any. */
export async function openAddressChoice(page: CheckoutPage, isBillingAddress: boolean, openNewAddress: () => void) {
  const { cart, actions } = page;
  let addresses: MemberAddress[];
  try {
    addresses = await actions.whileBusy(loadAddresses);
  } catch (error) {
    actions.showFailure(error);
    return;
  }
  const [first] = addresses;
  if (MarketHelper.getLoyaltyCardProductInfo(cart).isInCart && !page.enableNewMemberFlow) {
    const formId = first
      ? BuConfigFlags.getExtendedHomeDeliveryAddressEditFormId()
      : BuConfigFlags.getExtendedHomeDeliveryAddressCreateFormId();
    NavigationService.navigate('ExtendedAddressDetailPage', { formId, selectedAddress: first ?? {} });
  } else if (first) {
    NavigationService.navigate('CheckoutAddressList', {
      isBillingAddress,
      comeFrom: 'CheckoutMain',
      skipGetAddress: true,
      setRefreshDeliveryOption: actions.setRefreshDeliveryOption,
    });
  } else {
    openNewAddress();
  }
}

/** Puts an address that was just saved on the cart, and reloads the cart. Resolves with whether the cart has it. */
export async function applyNewAddress(actions: CheckoutActions, { id = '' }: MemberAddress, isBillingAddress: boolean) {
  try {
    await actions.whileBusy(() => putAddressOnCart(id, isBillingAddress));
  } catch (error) {
    actions.showFailure(error);
    return false;
  }
  // The billing address does not affect the delivery speed.
  if (!isBillingAddress) actions.setRefreshDeliveryOption(true);
  await actions.refreshCart();
  return true;
}
