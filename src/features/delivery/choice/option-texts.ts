import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import type { ZoneDeliveryModeValue as Option } from '@/records/cart';
import { lower } from '@/rules/bag/amounts';
import { getTranslationDeliveryMethodDispaly } from '@/rules/bag/delivery-names';

/** Next to the member's addresses, home delivery means a new one. */
export function optionName(option: Option): string {
  const code = option.deliveryMode?.code ?? '';
  const display = getTranslationDeliveryMethodDispaly(option, true);
  const newAddress = I18n.translate('mybag_standardDelivery_add_new_delivery_address_label');
  if (code === 'HomeDelivery-tvyhk') return newAddress;
  if (code === 'PickupDelivery-tvyhk') return I18n.translate('mybag_cvs_label');
  if (['HomeDelivery', 'PickupDelivery'].includes(code) && marketFacts().hasHomeZones) return display;
  return display === I18n.translate('mybag_home_delivery_label') ? newAddress : display;
}

function reminderKind({ deliveryMode, zone }: Option): string | undefined {
  const has = (part: string) => lower(deliveryMode?.type).includes(part);
  if (has('home')) return has('xborder') ? 'hdxborder' : 'hd';
  // Must be tested before "pickup", which the type of the convenience stores contains too.
  if (has('cvs')) return 'cvs';
  if (has('pickup')) return lower(zone?.code) === 'mo' ? 'mocc' : 'cc';
  return has('sf') ? 'sf' : undefined;
}

/** The small line under an option's name. */
export function optionReminder(option: Option): string {
  const kind = reminderKind(option);
  return kind ? MessageCatalogue.getMessage(`mybag.deliveryMethod.reminderMessage.${kind}`) : '';
}
