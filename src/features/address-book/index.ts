export { applyPlace, prepareFields } from './form/address-fields';
export { OpenExistingFormContext, OpenExistingFormWithSuggestionContext } from './form/contexts';
export { openEditAddress, openNewAddress } from './form/open-form';
export { forgetPostalCode } from './form/prefill';
export { addressName } from './list/address-name';
export { shouldShowUpdateReminder, UpdateReminder } from './list/UpdateReminder';
