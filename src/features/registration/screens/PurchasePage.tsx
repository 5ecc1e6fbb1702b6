/*
 * Offers a way on after a sign-up whose card payment or card assignment did not succeed.
 * `orderCode` decides between two modes: with it, trying again repeats the assignment of the paid
 * card; without it, the payment is opened again. The member can also carry on without a card. Both
 * ways out replace this page with the welcome page, and a failed assignment stays here and updates
 * the texts through the route params.
 */
import { useEffect } from 'react';
import { outcomeOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { transferCard, useCardPayment } from '@/features/payment';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { useBlockedBack } from '@/navigation/use-blocked-back';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { SignType } from '../sign-type';
import { showRegistrationFailure } from '../steps/failures';
import { openCardCart } from '../steps/member-card';
import { Outcome } from '../steps/Outcome';
import { WELCOME_PAGE } from '../steps/pages';

/**
 * Each entry is a heading followed by a reason, chosen by `unconfirmedOrderNumber`.
 */
const paymentTexts = {
  refused: ['purchase_page_fail_message_1', 'purchase_page_fail_message_2'],
  unconfirmed: ['checkout_thankyou_label_unconfirmedHeader', 'general_message_unconfirmed'],
} as const;

/**
 * The keys match the values of `transfer`, which indexes this table directly. A new kind of failed
 * outcome needs an entry here.
 */
const transferTexts = {
  refused: ['purchase_page_transfer_failed', 'purchase_page_transfer_failed_message'],
  unconfirmed: ['purchase_page_transfer_unconfirmed', 'general_message_unconfirmed'],
} as const;

/**
 * The member card of a sign-up was not paid, or nobody knows whether it was. With an `orderCode` it was paid, but
 * perhaps not assigned to the member yet.
 */
export default function PurchasePage({ route, navigation }: ScreenProps<'PurchasePage'>) {
  // Without a recorded outcome the assignment counts as refused. `fail` later overwrites
  // `transfer` in the route params, which renders the page again with the matching texts.
  const { email, screenName, orderCode, unconfirmedOrderNumber, transfer = 'refused' } = route.params;
  const serviceLink = useAppSelector((state) => state.app.csServiceDeeplink);
  const { open, sheet } = useCardPayment({ email, screenName, unconfirmedOrderNumber });
  // Works together with `back="none"` below: going back would lead into a sign-up that has already
  // created the account.
  useBlockedBack(navigation);
  useEffect(() => void dispatch(LoginActions.setIsPurchaseRegister(false)), []);

  // `signType` tells the welcome page how the sign-up ended: `cardBought` after a successful
  // assignment, `withoutCard` when the member gives up the card.
  const finishAs = (signType: SignType) => NavigationService.replace(WELCOME_PAGE, { signType, email, screenName });

  function fail(error: unknown): void {
    // After a lost answer the page must not go on saying that the card is not active.
    navigation.setParams({ transfer: outcomeOf(error) });
    showRegistrationFailure(error);
  }

  // A card that is already paid for is only requested again.
  const tryAgain = useOneAtATime(() =>
    orderCode
      ? underOverlay(() => transferCard(orderCode)).then(() => finishAs(SignType.cardBought), fail)
      : open(openCardCart),
  );

  // Used twice, as the button's label and as the title of the page that the link opens.
  const service = I18n.translate('purchase_page_fail_message_4');
  const payment = unconfirmedOrderNumber ? 'unconfirmed' : 'refused';
  // `orderCode` takes precedence. With an order code and `transfer` set to 'unconfirmed', the
  // texts say that the assignment is unconfirmed, even if an `unconfirmedOrderNumber` is also
  // given. Without an order code that number alone decides between an unconfirmed and a refused
  // payment.
  const [heading, reason] = orderCode ? transferTexts[transfer] : paymentTexts[payment];
  return (
    <Screen
      testID="PurchasePage"
      title={I18n.translate('purchase_page_title')}
      back="none"
      button={{
        label: I18n.translate('purchase_page_try_again'),
        onPress: tryAgain,
        secondary: {
          label: I18n.translate('purchase_page_continue_as_eshopper'),
          onPress: () => finishAs(SignType.withoutCard),
        },
      }}
      overlay={sheet}
    >
      <Outcome
        picture={PageImages.icon_checkout_payment_error()}
        heading={I18n.translate(heading)}
        lines={[I18n.translate(reason, { R1: orderCode ?? '' }), I18n.translate('purchase_page_fail_message_3')]}
      >
        {serviceLink ? (
          <Button kind="plain" label={service} onPress={() => DeepLink.follow(serviceLink, { title: service })} />
        ) : null}
      </Outcome>
    </Screen>
  );
}
