import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { OpenExistingFormContext } from '@/features/address-book';
import type { ParamsOf } from '@/navigation/routes';

interface Forms {
  create: string;
  edit: ParamsOf<'AddressDetailPage'>;
}

/** The forms that add and change an address. Without suggestions in the market, each id is that of the plain form. */
export function formsOf(params?: ParamsOf<'CheckoutAddressList'>): Forms {
  if (params?.isBillingAddress) {
    return {
      create: BuConfigFlags.getBillingAddressCreateFormWithSuggestionId(),
      edit: { formId: BuConfigFlags.getBillingAddressEditFormWithSuggestionId() },
    };
  }
  if (params?.comeFrom !== 'CheckoutMain') {
    return {
      create: BuConfigFlags.getAddressCreateFormWithSuggestionId(),
      edit: { formId: BuConfigFlags.getAddressEditFormWithSuggestionId() },
    };
  }
  // The checkout changes every saved address in the plain form, also one whose street is to be updated.
  return {
    create: BuConfigFlags.getCheckoutHomeAddressCreateFormWithSuggestionId(),
    edit: { formId: BuConfigFlags.getCheckoutHomeAddressEditFormId(), context: new OpenExistingFormContext() },
  };
}
