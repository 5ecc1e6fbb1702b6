import { useEffect, useState } from 'react';
import type { Recommendation } from '@/flows/recommended-products';
import type { RankedBrand } from '@/records/catalogue';
import type { CmsPage } from '@/records/cms';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { BrandActions } from '@/store/brand/actions';
import { CategoryActions } from '@/store/category/actions';
import { dispatch } from '@/store/current-store';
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

/** The products of both lists without duplicates, in any order. */
export function mergeProducts(shown: ProductWsDTO[], found: ProductWsDTO[]): ProductWsDTO[] {
  const all = [...shown, ...found.filter(canShow)];
  return shuffle(all.filter(({ code }, index) => all.findIndex((one) => one.code === code) === index));
}

const codesOf = (codes: (string | undefined)[]) => codes.filter((code) => code !== undefined);

/** One product for each of the brands that members like: those of the editors and, if wanted, the recommended ones. */
export function useFavouriteBrands(hasRecommendations: boolean) {
  const [products, setProducts] = useState<ProductWsDTO[]>([]);
  const [chosen, setChosen] = useState<ChosenProduct[]>([]);
  const [recommendData, setRecommendData] = useState<Recommendation>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once
  useEffect(() => {
    const add = (codes: string[], ranking: RankedBrand[]) =>
      findProducts(codes, (found) => setProducts((shown) => mergeProducts(shown, sortByBrand(found, ranking))));

    const takeChosen = ({ component }: { component?: ChosenProduct[] } = {}) => {
      if (!component?.length) return;
      setChosen((before) => [...before, ...component]);
      add(codesOf(component.map(({ product }) => product)), []);
    };
    const takePage = (page?: CmsPage) => {
      const collections = (page?.contentSlots?.contentSlot ?? [])
        .filter(({ slotId }) => slotId === 'TolvarCollectionSlot')
        .flatMap(({ components }) => components?.component ?? [])
        .filter(({ typeCode, banners }) => typeCode === 'Web3TolvarCollectionComponent' && banners);
      for (const { banners = '' } of collections) {
        const ids = banners.replace(/ /g, '%2C');
        dispatch(AppDecorateActions.getCmsComponents('DEFAULT', ids, takeChosen, () => undefined));
      }
    };
    const takeRanking = ({ _id, top5 }: Recommendation & { top5?: RankedBrand[] } = {}) => {
      if (!top5?.length) return;
      setRecommendData({ _id });
      add(codesOf(top5.map((brand) => brand.products?.[0]?.product)), top5);
    };
    dispatch(CategoryActions.getCmsContentPages({ pageType: 'ContentPage' }, takePage));
    if (hasRecommendations) {
      const memberNumber = MemberSession.getMemberNumber();
      dispatch(BrandActions.getBrandRecommendation({ memberNumber }, takeRanking));
    }
  }, []);

  /** The editors' text for a product, if they chose it. */
  const describe = (product: ProductWsDTO) =>
    chosen.find((one) => one.product === ProductUtils.getPDPCode(product))?.description;
  return { products, recommendData, describe };
}
