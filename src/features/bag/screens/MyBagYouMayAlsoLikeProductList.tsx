import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { ProductRowsPage } from '../product-pages/ProductRowsPage';

export default function MyBagYouMayAlsoLikeProductList({ route }: ScreenProps<'MyBagYouMayAlsoLikeProductList'>) {
  return <ProductRowsPage title={I18n.translate('mybag_label_youMayAlsoLike')} products={route.params?.productlist} />;
}
