import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { MemberAddress } from '@/records/address';
import type { AddressDetailParams } from '../routes';
import {
  CannotFindYourAddressContext,
  CreateFormContext,
  CreateFormWithSuggestionContext,
  MigratingFormToFormWithSuggestionContext,
  OpenExistingFormContext,
  OpenExistingFormWithSuggestionContext,
} from './contexts';

/** Opens the market's form for a new address. */
export function openNewAddress(params: AddressDetailParams = {}): void {
  NavigationService.navigate('AddressDetailPage', {
    formId: BuConfigFlags.getAddressCreateFormWithSuggestionId(),
    context: BuConfigFlags.smartAddressEnabled() ? new CreateFormWithSuggestionContext() : new CreateFormContext(),
    ...params,
  });
}

function editContext({ showUpdateReminder }: MemberAddress) {
  if (!BuConfigFlags.smartAddressEnabled()) return new OpenExistingFormContext();
  return showUpdateReminder
    ? new MigratingFormToFormWithSuggestionContext()
    : new OpenExistingFormWithSuggestionContext();
}

/** Opens a saved address in the market's form. */
export function openEditAddress(address: MemberAddress, params: AddressDetailParams = {}): void {
  NavigationService.navigate('AddressDetailPage', {
    formId: BuConfigFlags.getAddressEditFormWithSuggestionId(),
    context: editContext(address),
    selectedAddress: address,
    ...params,
  });
}

interface Fallback {
  wasCreatingNew: boolean;
  address?: MemberAddress;
  typedRecipient?: AddressDetailParams['typedRecipient'];
  refreshAddressList?: AddressDetailParams['onAddAddressSuccess'];
}

/** Opens the plain form, for an address that the suggestions do not know. */
export function onCannotFindYourAddress(fallback: Fallback): void {
  const { wasCreatingNew, address, typedRecipient, refreshAddressList } = fallback;
  NavigationService.push('AddressDetailPage', {
    context: new CannotFindYourAddressContext(),
    formId: wasCreatingNew ? BuConfigFlags.getAddressCreateFormId() : BuConfigFlags.getAddressEditFormId(),
    selectedAddress: address,
    typedRecipient,
    onAddAddressSuccess: refreshAddressList,
  });
}
