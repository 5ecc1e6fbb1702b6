/*
 * Sorts out how lines of a bag are grouped and what a group of failed lines may offer. An error
 * code, the lines under it and the prescription flag go into errorGroup, which merges the texts
 * from errorTexts with the way out chosen by remedyOf; nothing is kept between calls. The table at
 * the end pairs message keys with a test that picks out the lines of one kind.
 */
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { DeliveryBatchType, type OrderEntryWsDTO } from '@/records/cart';
import type { ProductWsDTO } from '@/records/product';
import { lineAllows, lineKind } from '@/rules/kinds';
import { ProductUtils } from '@/rules/product/product-utils';

/** The kinds of shipments among some lines, in the order in which they are numbered. */
export function getBatchDeliveryTypeOrderList(entries: OrderEntryWsDTO[]): DeliveryBatchType[] {
  // Filtering the enum's values, not the lines, fixes the order and removes duplicates: lines of
  // types B, A, B give [A, B] if the enum declares A first.
  const types = Object.values(DeliveryBatchType).filter((type) =>
    entries.some(({ deliveryBatchType }) => deliveryBatchType === type),
  );
  // A lone type is reported only while the batch flag is on; two or more are returned whatever the
  // flag says.
  return types.length <= 1 && !BuConfigFlags.isBatchDeliveryEnable() ? [] : types;
}

// Error groups

const MIXED_KINDS = 'RC_E191109';
const withoutDelete = ['RC_E191104', MIXED_KINDS];
const withoutRemedy = ['RC_E170001', 'RC_E170002', 'RC_E170003', 'RC_E191104'];

/** Lowering the quantity fixes this error, so its lines keep their steppers. */
export const isShortOfStock = (errorCode = ''): boolean => errorCode.includes('E110023');

export interface ErrorGroup {
  title: string;
  description: string;
  canDelete: boolean;
  remedy?: 'saveForLater' | 'removeOneKind' | 'newConsultation';
}

function errorTexts(errorCode: string, entries: OrderEntryWsDTO[]) {
  const heading = MessageCatalogue.getHeader(errorCode);
  const message = MessageCatalogue.getMessage(errorCode);
  // With neither heading nor message the bare code is the title, so RC_E170001 shows as E170001.
  // With only a message it stays empty here, and the return below moves the text up into the
  // title.
  const title = heading || (message ? '' : errorCode.replace('RC_', ''));
  const subtext = entries.some(({ isZarnel2 }) => isZarnel2) ? MessageCatalogue.getMessage('ZARNEL2_PRODUCT') : message;
  return title ? { title, description: subtext } : { title: subtext, description: '' };
}

function remedyOf(errorCode: string, entries: OrderEntryWsDTO[], isEPrescription: boolean): ErrorGroup['remedy'] {
  // The test for gifts is also true for an empty list, so a group without lines gets no remedy.
  if (withoutRemedy.includes(errorCode) || entries.every(({ isGwp }) => isGwp)) return undefined;
  if (errorCode === MIXED_KINDS) return 'removeOneKind';
  if (isEPrescription) return 'newConsultation';
  return entries.some((entry) => lineAllows(entry, 'saveForLater')) ? 'saveForLater' : undefined;
}

/** The message of an error group, and the actions that it offers. */
export const errorGroup = (errorCode: string, entries: OrderEntryWsDTO[], isEPrescription: boolean): ErrorGroup => ({
  ...(isEPrescription
    ? { title: I18n.translate('vaz2uz_oos_title'), description: I18n.translate('vaz2uz_oos_description') }
    : errorTexts(errorCode, entries)),
  canDelete: !withoutDelete.includes(errorCode),
  remedy: remedyOf(errorCode, entries, isEPrescription),
});

/** Pre-orders and subscriptions cannot share an order. */
export const kindsToRemove = {
  preOrder: {
    option: 'mybag_error_option_preOrder',
    button: 'mybag_error_button_removePreOrderItem',
    includes: (entry: OrderEntryWsDTO) => ProductUtils.getIsPreOrder(entry as ProductWsDTO),
  },
  subscription: {
    option: 'mybag_error_option_subscription',
    button: 'mybag_error_button_removeSubscriptionItem',
    includes: (entry: OrderEntryWsDTO) => lineKind(entry) === 'subscription',
  },
};
