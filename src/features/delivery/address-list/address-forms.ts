import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ParamsOf } from '@/navigation/routes';

/** The forms that add and change an address. Without suggestions in the market, each id is that of the plain form. */
export function formIdsOf(params?: ParamsOf<'CheckoutAddressList'>): { create: string; edit: string } {
  if (params?.isBillingAddress) {
    return {
      create: BuConfigFlags.getBillingAddressCreateFormWithSuggestionId(),
      edit: BuConfigFlags.getBillingAddressEditFormWithSuggestionId(),
    };
  }
  const edit = BuConfigFlags.getAddressEditFormWithSuggestionId();
  if (params?.comeFrom !== 'CheckoutMain')
    return { create: BuConfigFlags.getAddressCreateFormWithSuggestionId(), edit };
  return {
    create: BuConfigFlags.getCheckoutHomeAddressCreateFormWithSuggestionId(),
    edit: BuConfigFlags.smartAddressEnabled() ? edit : BuConfigFlags.getCheckoutHomeAddressEditFormId(),
  };
}
