import { I18n } from '@/config/language/i18n';
import { useAppSelector } from '@/store/use-app-selector';
import { ProductRowsPage } from '../product-pages/ProductRowsPage';

/** The offers that the bag has earned, as it last loaded them. */
export default function RedemptionOffer() {
  const products = useAppSelector((state) => state.cart.redemption?.products);
  return (
    <ProductRowsPage title={I18n.translate('mybag_Redemption_offer_title')} products={products} isRedemptionOffer />
  );
}
