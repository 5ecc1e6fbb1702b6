import type { ScreenProps } from '@/navigation/routes';
import { ReturnRequestPage } from '../returns/ReturnRequestPage';
import { ReturnReviewPage } from '../returns/ReturnReviewPage';

export default function OrderHistoryReturnPage({ route }: ScreenProps<'my_account_history_returnitemspaystore'>) {
  const { orderDetailsData: order, isReviewReturnOrder, ...request } = route.params;
  return isReviewReturnOrder ? <ReturnReviewPage order={order} /> : <ReturnRequestPage order={order} {...request} />;
}
