import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import { getCurrentDeliveryMode, isMacauCCE } from '@/rules/bag/delivery-class';
import type { DeliverySectionType } from '@/rules/bag/delivery-groups';

export function sectionTitle(type: DeliverySectionType, cart: CartWsDTO, supplierName?: string): string {
  const t = I18n.translate;
  if (type === 'TYPE_SUPPLIER_DIRECT_DELIVERY') {
    return supplierName || t('checkout_main_sectionTitle_supplierDirectDelivery');
  }
  if (type === 'TYPE_VIRTUAL_PRODUCT_DELIVERY') return t('checkout_main_sectionTitle_redeemBySupplier');
  if (isMacauCCE(cart)) return t('checkout_main_sectionTitle_macauCCE');
  const isPickup = getCurrentDeliveryMode(cart) === 'CC';
  return t(isPickup ? 'checkout_main_sectionTitle_cc' : 'checkout_main_sectionTitle_tolvaryDelivery');
}
