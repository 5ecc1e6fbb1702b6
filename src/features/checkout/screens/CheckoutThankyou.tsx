import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { useBlockedBack } from '@/navigation/use-blocked-back';
import { storeState } from '@/store/current-store';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { OrderHistoryImages } from '@/ui/pictures/orders';
import { PageImages } from '@/ui/pictures/page-images';
import { SkeletonList } from '@/ui/states/Skeleton';
import { FailView } from '../result/FailView';
import type { Outcome } from '../result/find-outcome';
import { ResultHeading } from '../result/ResultHeading';
import { resultButtons } from '../result/result-buttons';
import { SuccessView } from '../result/SuccessView';
import { useOutcome } from '../result/use-outcome';

type Props = ScreenProps<'CheckoutThankyou'>;

function Content({ outcome, askAgain }: { outcome?: Outcome; askAgain(): void }) {
  switch (outcome?.kind) {
    case undefined:
      return <SkeletonList count={5} />;
    case 'paid':
      return <SuccessView order={outcome.order} />;
    case 'failed':
      return <FailView orderNumber={outcome.orderNumber} />;
    case 'paidUnseen':
      return (
        <ResultHeading
          isAlone
          picture={PageImages.icon_shoppingCelebrate()}
          title={I18n.translate('checkout_thankyou_label_successHeader')}
          text={I18n.translate('checkout_thankyou_label_detailsMissing', { R1: outcome.orderNumber })}
        >
          <Button kind="plain" label={I18n.translate('checkout_thankyou_button_showDetails')} onPress={askAgain} />
        </ResultHeading>
      );
    case 'noOrder':
      return (
        <ResultHeading
          isAlone
          picture={OrderHistoryImages.ic_no_orders()}
          title={I18n.translate('checkout_thankyou_label_noOrderHeader')}
          text={I18n.translate('checkout_thankyou_label_noOrderDesc')}
        />
      );
    case 'unconfirmed':
      return (
        <ResultHeading
          isAlone
          picture={Images.icon_splash_no_network()}
          title={I18n.translate('checkout_thankyou_label_unconfirmedHeader')}
          text={I18n.translate('checkout_thankyou_label_unconfirmedDesc')}
        />
      );
  }
}

function ResultPage({ route, navigation }: Props) {
  const [params] = useState(route.params ?? {});
  const { outcome, askAgain } = useOutcome(params);
  // As it was when the page opened: the bags load anew meanwhile, and the buttons must not change under the finger. The
  // page leads to the standard bag, and the express bag has a saved list of its own.
  const [hasSavedForLater] = useState(() => {
    const { isExpressMode, nexttimepurchase } = storeState().cart;
    return !isExpressMode && Boolean(nexttimepurchase?.orderEntries?.length);
  });

  // The checkout and the gateway below are finished.
  useBlockedBack(navigation);

  return (
    <Screen
      title={I18n.translate('checkout_thankyou_title')}
      back="none"
      ground={outcome?.kind === 'paid' ? 'page' : 'surface'}
      isPadded
      testID={`order-result-${outcome?.kind ?? 'pending'}`}
      button={resultButtons(outcome, hasSavedForLater, askAgain)}
    >
      <Content outcome={outcome} askAgain={askAgain} />
    </Screen>
  );
}

/** Shows the outcome of a payment. A return link that arrives while it is open restarts it. */
export default function CheckoutThankyou(props: Props) {
  return <ResultPage key={JSON.stringify(props.route.params)} {...props} />;
}
