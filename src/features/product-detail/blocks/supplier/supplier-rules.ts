import { I18n } from '@/config/language/i18n';
import type { SupplierTreeLink } from '@/records/catalogue';
import type { PriceRecord, ProductWsDTO, SupplierDetail } from '@/records/product';

/** One term of delivery: the supplier's own text, or the app's. */
export type Term = { kind: 'threshold' | 'charge' | 'time' } & ({ html: string } | { text: string });

const shown = (price?: PriceRecord) => ((price?.value ?? 0) > 0 ? price?.formattedValue : undefined);

/** Suppliers write lists and paragraphs; a term is one line. */
const asBullet = (remark: string) =>
  `<p>• ${remark.replace(/<\/?(ul|li|p)>|<br ?\/>/g, '').replace(/[\n\t]/g, ' ')}</p>`;

export function deliveryTerms(product: ProductWsDTO, detail: SupplierDetail | undefined): Term[] {
  const terms = [
    ['threshold', detail?.deliveryThresholdRemark, 'pdp_sdd_des_msg_1', shown(product.supplierDeliveryThreshold)],
    ['charge', detail?.deliveryChargeRemark, 'pdp_sdd_des_msg_2', shown(product.supplierDeliveryCharge)],
    ['time', detail?.deliveryTimeRemark, 'pdp_sdd_des_msg_3', product.supplierPromise],
  ] as const;
  return terms.flatMap(([kind, remark, textKey, R1]): Term[] => {
    if (remark) return [{ kind, html: asBullet(remark) }];
    return R1 ? [{ kind, text: I18n.translate(textKey, { R1 }) }] : [];
  });
}

export const descriptionHtml = ({ supplierDescription }: ProductWsDTO): string =>
  (supplierDescription ?? '').replaceAll('\n', '<br >');

/** The categories in which the supplier has products. */
export const supplierTabs = (links: SupplierTreeLink[] | null | undefined) =>
  (links ?? [])
    .filter(({ count }) => Number(count) > 0)
    .map(({ category = '', linkName = '', url, childList }) => ({ key: category, title: linkName, url, childList }));
