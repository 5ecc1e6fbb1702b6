import { I18n } from '@/config/language/i18n';
import { CustomText } from '@/ui/text/CustomText';

export const shouldShowUpdateReminder = (
  smartAddressEnabled: boolean | undefined,
  showUpdateReminder?: boolean,
): boolean => smartAddressEnabled === true && showUpdateReminder === true;

/** Shown under an address from before the suggestions. */
export const UpdateReminder = () => (
  <CustomText variant="caption" color="warning">
    {I18n.translate('account_address_book_migrate_address_hint')}
  </CustomText>
);
