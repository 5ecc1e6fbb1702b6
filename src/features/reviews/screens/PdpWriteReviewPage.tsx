import { useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { OrderHistoryShowToast } from '@/ui/overlays/OrderHistoryShowToast';
import { newDraft } from '../editor/draft';
import { ProductReviewComponent } from '../editor/ProductReviewComponent';
import { ReviewFields } from '../editor/ReviewFields';
import { useProductReviewSubmit } from '../editor/submit';
import { ProductLine } from '../ProductLine';

/** Writing a review from a product's list of reviews. It earns no points: nothing says that the product was bought. */
export default function PdpWriteReviewPage({ route }: ScreenProps<'PdpWriteReviewPage'>) {
  const { product, onWritten } = route.params;
  const [draft, setDraft] = useState(() => newDraft(MemberSession.getUserName()));
  const { submit, isSent } = useProductReviewSubmit(product.code ?? '', draft, onWritten);
  return (
    <Screen
      title={I18n.translate('myAccount_ratings_title')}
      ground="page"
      isPadded
      button={{ label: I18n.translate('common_submit_startCase'), onPress: submit }}
      overlay={isSent && <OrderHistoryShowToast toastText={I18n.translate('order_review_hk_review')} />}
    >
      {BuConfigFlags.isEnableReviewEnhancement() ? (
        <ProductReviewComponent product={product} draft={draft} onChange={setDraft} hasKeywords />
      ) : (
        <Card>
          <ProductLine product={product} />
          <ReviewFields draft={draft} onChange={setDraft} hasKeywords />
        </Card>
      )}
    </Screen>
  );
}
