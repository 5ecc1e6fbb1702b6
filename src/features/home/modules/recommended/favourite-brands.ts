import type { Recommendation } from '@/flows/recommended-products';
import type { RankedBrand } from '@/records/catalogue';
import type { CmsPage } from '@/records/cms';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';
import { BrandActions } from '@/store/brand/actions';
import { CategoryActions } from '@/store/category/actions';
import { useLoad } from '@/ui/states/page-load';
import { findProducts } from './recommended-products';

/** A product that editors chose, with their text. */
interface ChosenProduct {
  product?: string;
  description?: string;
}

/** Products of ranked brands, by that rank; the others keep their positions. */
function sortByBrand(products: ProductWsDTO[], ranking: RankedBrand[]): ProductWsDTO[] {
  const rankOf = (product: ProductWsDTO) => {
    const ranked = ranking.find(({ brand }) => brand && brand === ProductUtils.getPDPBrandCode(product));
    return ranked?.code ? Number.parseFloat(String(ranked.brand_rank)) : Number.NaN;
  };
  return [...products].sort((a, b) => rankOf(a) - rankOf(b) || 0);
}

const canShow = ({ stock, masterBrand }: ProductWsDTO) =>
  (stock?.stockLevel ?? 1) > 0 && Boolean(masterBrand?.smallLogo?.url);

function shuffle(products: ProductWsDTO[]): ProductWsDTO[] {
  const shuffled: ProductWsDTO[] = [];
  for (const product of products) shuffled.splice(Math.floor(Math.random() * shuffled.length), 0, product);
  return shuffled;
}

/** The products that can be shown, without duplicates, in any order. */
export function mixProducts(found: ProductWsDTO[]): ProductWsDTO[] {
  const all = found.filter(canShow);
  return shuffle(all.filter(({ code }, index) => all.findIndex((one) => one.code === code) === index));
}

const codesOf = (codes: (string | undefined)[]) => codes.filter((code) => code !== undefined);

interface FavouriteBrands {
  products: ProductWsDTO[];
  recommendData?: Recommendation;
  /** The editors' text for a product, if they chose it. */
  describe: (product: ProductWsDTO) => string | undefined;
}

const none: FavouriteBrands = { products: [], describe: () => undefined };

async function fetchChosen(): Promise<ChosenProduct[]> {
  const page = await ask<CmsPage | undefined>((done, failed) =>
    CategoryActions.getCmsContentPages({ pageType: 'ContentPage' }, done, failed),
  );
  const collections = (page?.contentSlots?.contentSlot ?? [])
    .filter(({ slotId }) => slotId === 'TolvarCollectionSlot')
    .flatMap(({ components }) => components?.component ?? [])
    .filter(({ typeCode, banners }) => typeCode === 'Web3TolvarCollectionComponent' && banners);
  const lists = collections.map(async ({ banners = '' }) => {
    const ids = banners.replace(/ /g, '%2C');
    const answer = await ask<{ component?: ChosenProduct[] } | undefined>((done, failed) =>
      AppDecorateActions.getCmsComponents('DEFAULT', ids, done, failed),
    ).catch(() => undefined);
    return answer?.component ?? [];
  });
  return (await Promise.all(lists)).flat();
}

async function findChosen() {
  const chosen = await fetchChosen();
  return { chosen, products: await findProducts(codesOf(chosen.map(({ product }) => product))) };
}

async function findRanked() {
  const memberNumber = MemberSession.getMemberNumber();
  const answer = await ask<(Recommendation & { top5?: RankedBrand[] }) | undefined>((done) =>
    BrandActions.getBrandRecommendation({ memberNumber }, done),
  );
  const ranking = answer?.top5 ?? [];
  if (!answer || ranking.length === 0) return undefined;
  const products = await findProducts(codesOf(ranking.map((brand) => brand.products?.[0]?.product)));
  return { products: sortByBrand(products, ranking), recommendData: { _id: answer._id } };
}

/**
 * One product for each of the brands that members like: those of the editors and, if wanted, the recommended ones.
 * Undefined until both are there, because they are mixed: a later one would replace the card under the finger.
 */
export function useFavouriteBrands(hasRecommendations: boolean): FavouriteBrands | undefined {
  const load = async (): Promise<FavouriteBrands> => {
    const [editors, service] = await Promise.all([
      findChosen().catch(() => undefined),
      hasRecommendations ? findRanked().catch(() => undefined) : undefined,
    ]);
    return {
      products: mixProducts([...(editors?.products ?? []), ...(service?.products ?? [])]),
      recommendData: service?.recommendData,
      describe: (product) =>
        editors?.chosen.find((one) => one.product === ProductUtils.getPDPCode(product))?.description,
    };
  };
  const { status, data = none } = useLoad(load);
  return status === 'loading' ? undefined : data;
}
