import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ScreenProps } from '@/navigation/routes';
import { Card } from '@/ui/layout/Card';
import { ProductReviewComponent } from '../editor/ProductReviewComponent';
import { ReviewFields } from '../editor/ReviewFields';
import { WriteReviewScreen } from '../editor/WriteReviewScreen';
import { ProductLine } from '../ProductLine';

/** Writing a review from a product's list of reviews. It earns no points, because there is no proof of a purchase. */
export default function PdpWriteReviewPage({ route }: ScreenProps<'PdpWriteReviewPage'>) {
  const { product, onWritten } = route.params;
  return (
    <WriteReviewScreen productCode={product.code} onWritten={onWritten}>
      {(fields) =>
        BuConfigFlags.isEnableReviewEnhancement() ? (
          <ProductReviewComponent product={product} {...fields} hasKeywords />
        ) : (
          <Card>
            <ProductLine product={product} />
            <ReviewFields {...fields} hasKeywords />
          </Card>
        )
      }
    </WriteReviewScreen>
  );
}
