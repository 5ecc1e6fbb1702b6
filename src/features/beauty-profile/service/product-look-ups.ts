import { Err, Ok, type Result } from '@/basics/result';
import type { ProductWsDTO } from '@/records/product';
import { loadProduct } from '../products/load-product';
import { DefaultDebouncedGate } from './default-debounced-gate';

type Codes = readonly string[];
type HueroomCodes = { eyeProductCodes: Codes; lipProductCodes: Codes };

/** What a product tile of the colour result needs. */
export interface ProductSummary {
  name: string;
  price: ProductWsDTO['price'];
  imageObjArray: ProductWsDTO['images'];
  code: string;
  masterBrand: ProductWsDTO['masterBrand'];
}

/**
 * Loads the products of one or more lists of codes, in the order of the codes. A product that fails is left out.
 * `isSpaced` starts the requests one after another, through a gate for each list.
 */
async function lookUp<Name extends string>(
  lists: Record<Name, Codes>,
  { isSpaced = false, longest }: { isSpaced?: boolean; longest?: number } = {},
): Promise<Record<Name, ProductWsDTO[]> | null> {
  try {
    const started: [string, Promise<ProductWsDTO | undefined>[]][] = [];
    for (const [name, codes] of Object.entries<Codes>(lists)) {
      const gate = isSpaced ? new DefaultDebouncedGate({ threshold: 1 }) : undefined;
      const requests: Promise<ProductWsDTO | undefined>[] = [];
      for (const code of codes.slice(0, longest)) {
        await gate?.guard();
        requests.push(loadProduct(code).catch(() => undefined));
      }
      started.push([name, requests]);
    }
    const found = started.map(async ([name, requests]) => [
      name,
      (await Promise.all(requests)).flatMap((product) => product ?? []),
    ]);
    return Object.fromEntries(await Promise.all(found));
  } catch {
    return null;
  }
}

export const getProductDetails = ({ productCodes }: { productCodes: Codes }) =>
  lookUp({ productDetails: productCodes }, { isSpaced: true });

export const getBothHueroomProducts = ({ eyeProductCodes, lipProductCodes }: HueroomCodes) =>
  lookUp({ eyeProducts: eyeProductCodes, lipProducts: lipProductCodes }, { isSpaced: true });

export const getTintlyProductDetails = ({ productCodes }: { productCodes: Codes }) =>
  lookUp({ tintlyProductDetails: productCodes }, { longest: 4 });

export const getColorOfYearProductDetails = ({ productCodes }: { productCodes: Codes }) =>
  lookUp({ colorOfYearProductDetails: productCodes });

/** Empty for a record that is no product. */
function summaryOf({ name, price, code, images, masterBrand }: ProductWsDTO): ProductSummary[] {
  if (typeof name !== 'string' || typeof price !== 'object' || typeof (code ?? '') !== 'string') return [];
  return [{ name, price, imageObjArray: images, code: code ?? '', masterBrand }];
}

export async function getHueroomProducts({ eyeProductCodes, lipProductCodes }: HueroomCodes) {
  const found = await lookUp({ eyeProducts: eyeProductCodes, lipProducts: lipProductCodes });
  return (
    found && { eyeProducts: found.eyeProducts.flatMap(summaryOf), lipProducts: found.lipProducts.flatMap(summaryOf) }
  );
}

/** Completes what a product search found with the wanted products that it missed. Without a search there is nothing. */
export async function getProductListAfterPLP(
  found: readonly ProductWsDTO[] | null | undefined,
  wantedCodes: Codes | null | undefined,
  maxLength = 0,
): Promise<Result<ProductWsDTO[], string>> {
  if (!found) return Ok([]);
  try {
    const longest = maxLength > 0 ? maxLength : Number.POSITIVE_INFINITY;
    const products = found.slice(0, longest);
    if (products.length >= longest) return Ok(products);
    const productCodes = (wantedCodes ?? []).filter((wanted) => !products.some(({ code }) => code === wanted));
    const details = await getProductDetails({ productCodes });
    if (!details) return Err('Failed to fetch!');
    for (const detail of details.productDetails) {
      const isKnown = products.some(({ defaultVariantCode }) => defaultVariantCode === detail.code);
      if (!isKnown && products.length < longest) products.push(detail);
    }
    return Ok(products);
  } catch {
    return Err('Failed getProductListAfterPLP!');
  }
}
