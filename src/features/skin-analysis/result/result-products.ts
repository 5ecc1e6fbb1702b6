import type { ProductWsDTO } from '@/records/product';
import type { SkinConcern } from '@/records/skin-analysis';
import type { GlowscanResultParams } from '../routes';

export type ResultProducts = Pick<GlowscanResultParams, 'promotionProducts' | 'productMap'>;

const codesOf = ({ concernCode }: SkinConcern, { productMap }: ResultProducts) =>
  productMap?.find(({ key }) => key === concernCode)?.code ?? '';

/** The products of a concern's tab, in the order of its promotion. */
export const productsFor = (concern: SkinConcern, found: ResultProducts): ProductWsDTO[] =>
  (codesOf(concern, found).match(/BP_\d+/g) ?? []).flatMap(
    (code) => found.promotionProducts?.find((product) => product.code === code) ?? [],
  );

/** The products that are reported to the CRM service, in the order of the search. */
export const reportedProductsFor = (concern: SkinConcern, found: ResultProducts): ProductWsDTO[] =>
  (found.promotionProducts ?? []).filter(({ code }) => code && codesOf(concern, found).includes(code));
