import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { Screen } from '@/ui/layout/Screen';
import { newDraft } from '../editor/draft';
import { ProductReviewComponent } from '../editor/ProductReviewComponent';
import { reportSubmit, sendOrderReview, useSubmit } from '../editor/submit';
import { OrderHeader, orderTime } from '../OrderHeader';
import { useConfiguration } from '../rewards';

/** Reviewing one product of an order, from the list of those that wait for it. */
export default function RatingReviews({ route, navigation }: ScreenProps<'my-account|my-account/ratingreview/edit'>) {
  const { order, rewardAvailable, showThank } = route.params;
  const { product, orderId = '' } = order;
  const configuration = useConfiguration();
  const [draft, setDraft] = useState(() => newDraft(MemberSession.getUserName()));

  const submit = useSubmit(async () => {
    const productCode = product?.code ?? '';
    reportSubmit(productCode, draft);
    await sendOrderReview(draft, productCode, orderId);
    showThank?.();
    if (navigation.isFocused()) navigation.goBack();
  });

  return (
    <Screen
      title={I18n.translate('myAccount_ratings_title')}
      header={<OrderHeader code={orderId} time={orderTime(order.orderDateTime)} />}
      ground="page"
      isPadded
      button={{ label: I18n.translate('common_submit_startCase'), onPress: submit }}
    >
      <ProductReviewComponent
        product={product}
        configuration={configuration}
        isRewardAvailable={rewardAvailable}
        draft={draft}
        onChange={setDraft}
      />
    </Screen>
  );
}
