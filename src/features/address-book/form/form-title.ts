import { I18n } from '@/config/language/i18n';

export const formTitle = (isChange: boolean): string =>
  I18n.translate(isChange ? 'checkout_updateDeliveryAddress_title' : 'checkout_newDeliveryAddress_title');
