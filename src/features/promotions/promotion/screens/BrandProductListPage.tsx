import { I18n } from '@/config/language/i18n';
import { ProductList } from '@/features/product-lists';
import { Screen } from '@/ui/layout/Screen';

/** The target of "shop all" without a brand: the whole catalogue, with the brands in its filter. */
export default function BrandProductListPage() {
  return (
    <Screen title={I18n.translate('general_allProduct')} tone="petrol" ground="page" scrolls={false} reachesEnd showBag>
      <ProductList handleIPhoneXPaddingBottom showFilterBar isEnableLoading={false} addToCartAnimation={false} />
    </Screen>
  );
}
