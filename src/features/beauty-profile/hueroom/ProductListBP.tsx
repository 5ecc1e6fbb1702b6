import { FaEventName } from '@/analytics/fa-event-name';
import { asList } from '@/basics/as-list';
import type { ProductWsDTO } from '@/records/product';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonTiles } from '@/ui/states/Skeleton';
import { ProfileCard } from '../cards/ProfileCard';
import { ProductTile, TILE_WIDTH } from '../cards/parts/ProductTile';
import { profileList } from '../cards/parts/product-link';
import { Strip } from '../cards/parts/Strip';
import { createProductsProvider } from '../products/products-provider';

const MOST_PRODUCTS = 8;

const ProductBP = ({ product, index }: { product: ProductWsDTO; index: number }) => (
  <ProductTile
    product={product}
    index={index}
    name={[product.masterBrand?.name, product.name].filter(Boolean).join(' ')}
    list={profileList(FaEventName.BEAUTY_PROFILE_SEASONAL)}
  />
);

/** Products for the season. Without any there is no strip. */
export function ProductListBP({ title, productCodeList }: { title: string; productCodeList: string[] | undefined }) {
  const codes = [...new Set(asList(productCodeList))];
  const { data } = useLoad(() => createProductsProvider().getProducts({ codes, maxLength: MOST_PRODUCTS }));
  if (codes.length === 0 || data?.length === 0) return null;
  return (
    <ProfileCard title={title}>
      {data ? (
        <Strip>
          {data.map((product, index) => (
            <ProductBP key={product.code} product={product} index={index} />
          ))}
        </Strip>
      ) : (
        <SkeletonTiles isStrip count={3} width={TILE_WIDTH} />
      )}
    </ProfileCard>
  );
}
