/*
 * Fills a step of the registration form, sends it through `openAccount`, and picks the next page
 * from the result. That is another `SignUp` page if the form goes on, the card's payment if one is
 * bought, or the welcome page. The payment takes the place of the form within this same page as
 * soon as `buyer` is set. `progress` is shared between sending and failure handling, so that a
 * failure after the account was accepted is not treated as a refused form.
 */
import { useRef, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { LOGIN_METHOD, UxcamEvents } from '@/analytics/uxcam-events';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import { FormView, useFormState } from '@/features/dynamic-form';
import { useUninterrupted } from '@/flows/use-uninterrupted';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { passwordPage } from '@/navigation/sign-in';
import { currentStore } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';
import { Screen } from '@/ui/layout/Screen';
import { CardOffer } from '../sign-up/CardOffer';
import { CardToPay } from '../sign-up/CardToPay';
import { buysCard, knownValues, membershipOf, offersOf, wantsCard } from '../sign-up/details';
import { isAccepted, openAccount, type Progress } from '../sign-up/open-account';
import { leaveForSignIn, WELCOME_PAGE } from '../steps/pages';
import { StepIntro } from '../steps/StepIntro';
import { useStep } from '../steps/use-step';

/**
 * `||` makes an empty message from the catalogue fall back to the translation, as a missing one
 * does.
 */
const payLabel = () =>
  MessageCatalogue.getMessage('sign_up_purchase_button') || I18n.translate('sign_up_pay_now_button');

/**
 * The last step of a registration form: creates the account, signs in, and starts the payment of a chosen member card.
 */
export default function SignUp({ route }: ScreenProps<'SignUp'>) {
  const { formdata, formStep = 0, signType, inviteCode, screenName } = route.params;
  const market = currentStore.region();
  const step = useStep(
    { ...route.params, formStep },
    {
      defaultValues: currentStore.state()?.user.memberCardData,
      // Writes values that are already known, such as the invite code, into the form once it is
      // ready.
      onReady: (form) => form.setValues(knownValues(formdata, formStep, inviteCode)),
    },
  );
  // Derived from the live form, so the offer and the title follow a change of the selection.
  // Wanting a card and buying one are separate questions: the first drives the offer, the second
  // the payment and the button's label.
  const isCardWanted = useFormState(step.form, ({ definition }) => wantsCard(definition, formStep));
  const isCardBought = useFormState(step.form, ({ definition }) => buysCard(definition, formStep));
  // Survives renders and repeated attempts, so `openAccount` gets the same object when the shopper
  // sends the form again.
  const progress = useRef<Progress>({}).current;
  /** The user name of the new member, while their card is not paid yet. */
  const [buyer, setBuyer] = useState<string>();
  const send = useUninterrupted(() => underOverlay(register).catch(showUnfinishedSignUp), buyer !== undefined);

  async function register(): Promise<void> {
    const form = step.current();
    const email = await openAccount(form, formStep, progress);
    // No e-mail means that the form has a further step, and no account is finished yet. The next
    // page gets the form with what was entered here.
    if (email === undefined) return NavigationService.push('SignUp', step.onward());
    // Has to come before the completion event and the welcome page: for a bought card, this page
    // still has the payment to start.
    if (buysCard(form, formStep)) return setBuyer(email);
    UxcamEvents.registrationCompleteEvent(LOGIN_METHOD.EMAIL);
    const membership = membershipOf(form, formStep, market, signType);
    NavigationService.replace(WELCOME_PAGE, { signType: membership, email, screenName });
  }

  function showUnfinishedSignUp(failure: unknown): void {
    const onOneBtnPress = () => leaveForSignIn(passwordPage(), screenName);
    // After acceptance the account exists, and sending the form again would be the wrong advice.
    // The dialog therefore leads to the password page, and `screenName` goes along so that the
    // intended destination is kept.
    if (isAccepted(progress)) Dialogs.showLocal('sign_up_signIn_failed', { onOneBtnPress });
    else step.showRefusal(failure);
  }

  function next(): void {
    FaEventLog.sendFAEventLog(FaEventName.SIGN_UP_BUY_MEMBER_CARD, {});
    if (step.confirm()) void send();
  }

  // Placed after the hooks, because React needs the same hooks in the same order on each render,
  // also once `buyer` is set.
  if (buyer !== undefined) return <CardToPay email={buyer} screenName={screenName} />;

  const offers = offersOf(formdata, formStep);
  // The last offer stands for all of them on the page. With no offers this is undefined, and the
  // card section is left out.
  const offer = offers.at(-1);
  // Switches the offers together, as strings: for fields named 'a' and 'b', selecting the card
  // sets both to 'true', and deselecting it sets both to 'false'.
  const chooseCard = (isSelected: boolean) =>
    step.form.setValues(Object.fromEntries(offers.map(({ name }) => [name, String(isSelected)])));
  // The title without a card needs three things: a market that offers the card first, an offer in
  // this step, and a card that is not selected. In any other case the title with a card is used.
  const isOnlineOnly = marketFacts(market).offersCardFirst && offer && !isCardWanted;
  return (
    <Screen
      testID="SignUp"
      title={I18n.translate(isOnlineOnly ? 'sign_up_without_member_card_title' : 'sign_up_with_member_card_title')}
      button={{ label: isCardBought ? payLabel() : I18n.translate('sign_up_button_next'), onPress: next }}
    >
      <StepIntro
        heading={I18n.translate('sign_up_heading_details')}
        text={I18n.translate('myAccount_linkCardSignUp_label_mandatoryField')}
      />
      {offer && <CardOffer offer={offer} isSelected={isCardWanted} onChangeSelected={chooseCard} />}
      <FormView form={step.form} onSubmit={next} />
    </Screen>
  );
}
