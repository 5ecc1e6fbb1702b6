import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { Screen } from '@/ui/layout/Screen';
import { PendingList, usePendingReviews } from '../member/PendingReviews';
import { OrderHeader, orderTime } from '../OrderHeader';
import { ThankYou } from '../ThankYou';

/** The products that wait for a review as a page of their own, for an invitation to review an order. */
export default function PendingReviewsPage({ route, navigation }: ScreenProps<'PendingReviews'>) {
  const [written, setWritten] = useState(0);
  const { load, rows } = usePendingReviews({ order: route.params?.order, reloads: written });
  const first = load.status === 'ready' ? rows[0] : undefined;
  const ways = {
    // Uses this screen's own navigation: a second quick press must not close the one below.
    eWallet_addEgift_button_back: navigation.goBack,
    order_review_hk_review_detail: () =>
      NavigationService.replace(MemberSession.isLogin() ? 'my_account_ratingreview' : 'Registers'),
  };
  return (
    <Screen title={I18n.translate('myAccount_ratings_title')} ground="page" scrolls={false} reachesEnd>
      {written > 0 && <ThankYou ways={ways} />}
      {first && <OrderHeader code={first.orderId} time={orderTime(first.orderDateTime)} />}
      <PendingList load={load} rows={rows} showThank={() => setWritten((count) => count + 1)} />
    </Screen>
  );
}
