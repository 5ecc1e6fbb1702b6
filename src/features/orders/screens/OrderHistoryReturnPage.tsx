import type { ScreenProps } from '@/navigation/routes';
import { ReturnRequestPage } from '../returns/ReturnRequestPage';
import { ReturnReviewPage } from '../returns/ReturnReviewPage';

export default function OrderHistoryReturnPage({ route }: ScreenProps<'my_account_history_returnitemspaystore'>) {
  const { orderDetailsData: order, isReviewReturnOrder, entryNumber, formId } = route.params;
  const Page = isReviewReturnOrder ? ReturnReviewPage : ReturnRequestPage;
  return <Page order={order} entryNumber={entryNumber} formId={formId} />;
}
