import type { ScreenProps } from '@/navigation/routes';
import { ProductReviewComponent } from '../editor/ProductReviewComponent';
import { WriteReviewScreen } from '../editor/WriteReviewScreen';
import { useConfiguration } from '../rewards';

/** Reviewing a product that was bought in a store. */
export default function PhysicalStoreOrderReview({ route }: ScreenProps<'PhysicalStoreOrderReview'>) {
  const product = route.params.product.data;
  const configuration = useConfiguration();
  return (
    <WriteReviewScreen productCode={product?.code}>
      {(fields) => <ProductReviewComponent product={product} configuration={configuration} {...fields} />}
    </WriteReviewScreen>
  );
}
