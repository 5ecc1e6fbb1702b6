/*
 * Holds the draft of a single review and hands it to the editor that the caller renders as
 * `children`. The submit button sends it; only an accepted review sets `isSent`, which shows the
 * toast and starts the timer that closes the page. After a failure the draft stays for another
 * try.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { ProductReviewActions } from '@/store/product-review/actions';
import { Screen } from '@/ui/layout/Screen';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { OrderHistoryShowToast } from '@/ui/overlays/OrderHistoryShowToast';
import { newDraft, productReviewOf } from './draft';
import type { DraftProps } from './ReviewFields';
import { reportSubmit, useSubmit } from './submit';

const TOAST_TIME = 1000;

interface Props {
  productCode?: string;
  /**
   * Runs after the backend has accepted the review, before the page closes.
   */
  onWritten?(): void;
  /** Renders the editor. */
  children(fields: DraftProps): ReactNode;
}

/** The page of a review without an online order: it keeps the draft, submits it, confirms it and closes. */
export function WriteReviewScreen({ productCode = '', onWritten, children }: Props) {
  // The name is read once, on the first render, so later renders do not overwrite what was typed.
  const [draft, setDraft] = useState(() => newDraft(MemberSession.getUserName()));
  const [isSent, setSent] = useState(false);

  const submit = useSubmit(async () => {
    // The button remains while the toast is shown; a press then must not send a second review.
    if (isSent) return;
    const answer = ask((done, failed) =>
      ProductReviewActions.submitProductReview(productCode, productReviewOf(draft), done, failed),
    );
    // Both events are sent before the answer is awaited, so they count attempts, including refused
    // ones.
    reportSubmit(productCode, draft);
    InsiderTracker.sendEvent(InsiderStringKey.inappReviewGo);
    // A rejection leaves here for `useSubmit`, which shows it, and the lines below are skipped.
    await answer;
    setSent(true);
    onWritten?.();
  });

  // Another page may have been opened over the confirmation.
  const isInFront = useIsInFront();
  // Losing the front clears the timer; coming back starts the full 1000 ms again. Otherwise `pop`
  // could close the page on top instead of this one.
  useEffect(() => {
    if (!isSent || !isInFront) return;
    const timer = setTimeout(() => NavigationService.pop(), TOAST_TIME);
    return () => clearTimeout(timer);
  }, [isSent, isInFront]);

  return (
    <Screen
      title={I18n.translate('myAccount_ratings_title')}
      ground="page"
      isPadded
      button={{ label: I18n.translate('common_submit_startCase'), onPress: submit }}
      overlay={isSent && <OrderHistoryShowToast toastText={I18n.translate('order_review_hk_review')} />}
    >
      {children({ draft, onChange: setDraft })}
    </Screen>
  );
}
