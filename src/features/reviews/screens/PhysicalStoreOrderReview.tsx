import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { Screen } from '@/ui/layout/Screen';
import { OrderHistoryShowToast } from '@/ui/overlays/OrderHistoryShowToast';
import { newDraft } from '../editor/draft';
import { ProductReviewComponent } from '../editor/ProductReviewComponent';
import { useProductReviewSubmit } from '../editor/submit';
import { useConfiguration } from '../rewards';

/** Reviewing a product that was bought in a store. */
export default function PhysicalStoreOrderReview({ route }: ScreenProps<'PhysicalStoreOrderReview'>) {
  const product = route.params.product.data;
  const configuration = useConfiguration();
  const [draft, setDraft] = useState(() => newDraft(MemberSession.getUserName()));
  const { submit, isSent } = useProductReviewSubmit(product?.code ?? '', draft);
  return (
    <Screen
      title={I18n.translate('myAccount_ratings_title')}
      ground="page"
      isPadded
      button={{ label: I18n.translate('common_submit_startCase'), onPress: submit }}
      overlay={isSent && <OrderHistoryShowToast toastText={I18n.translate('order_review_hk_review')} />}
    >
      <ProductReviewComponent product={product} configuration={configuration} draft={draft} onChange={setDraft} />
    </Screen>
  );
}
