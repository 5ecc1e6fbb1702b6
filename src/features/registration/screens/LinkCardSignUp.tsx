/*
 * Shows the details step with the member's loaded profile filled in, and sends it together with
 * the card from the route params. The reply decides the path: with a code token the code page
 * opens and finishes the linking there, without one the card is linked here at once. A finished
 * link is logged as a sign-up and leads to the welcome page.
 */
import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { I18n } from '@/config/language/i18n';
import { FormView } from '@/features/dynamic-form';
import { loadProfile } from '@/flows/member-profile';
import { useUninterrupted } from '@/flows/use-uninterrupted';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { underOverlay } from '@/store/under-overlay';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { emailOf, linkWithoutCode, rethrowUnlessLinked, sendDetails } from '../link-card/requests';
import { SignType } from '../sign-type';
import { CODE_PAGE, WELCOME_PAGE } from '../steps/pages';
import { StepIntro } from '../steps/StepIntro';
import { useStep } from '../steps/use-step';

type Props = ScreenProps<'LinkCardSignUp'>;

const title = () => I18n.translate('myAccount_linkCardSignUp_title');

/** Has a member confirm their details for the card. The backend decides whether a one-time code follows. */
export default function LinkCardSignUp(props: Props) {
  const load = useLoad(loadProfile);
  return load.data ? <DetailsStep {...props} profile={load.data} /> : <Screen title={title()} load={load} />;
}

/**
 * A component of its own, so that `useStep` first runs when the profile is there to serve as
 * default values.
 */
function DetailsStep({ route, navigation, profile }: Props & { profile: object }) {
  const { formStep, memberNumber, initialPassword } = route.params;
  const step = useStep(route.params, { defaultValues: profile });
  const send = useUninterrupted(() => underOverlay(link).catch(step.showRefusal));

  async function link(): Promise<void> {
    // Taken once, so that sending, linking, the check after a failure and the welcome page's
    // e-mail all use the same form.
    const form = step.current();
    try {
      const { otpTokenResponse: requestData } = await sendDetails(form, formStep, { memberNumber, initialPassword });
      if (!navigation.isFocused()) return;
      // A token means that the linking is not finished yet. `isLinkCard` tells the code page that
      // its code is the last step, and the return below skips the sign-up event and the welcome
      // page.
      if (requestData) {
        NavigationService.push(CODE_PAGE, {
          ...step.onward(),
          requestData,
          isLinkCard: true,
          communicationMethods: [],
        });
        return;
      }
      await linkWithoutCode(form, formStep);
    } catch (failure) {
      // Covers a failure of either request. If this call throws, the error reaches
      // `step.showRefusal` and nothing below runs; if it returns, the card counts as linked and
      // the flow goes on as after a success.
      await rethrowUnlessLinked(failure, form);
    }
    AppsFlyerTracker.sendSignUpEventLog();
    // Replaces the page, so that going back does not reopen a form whose card is already linked.
    NavigationService.replace(WELCOME_PAGE, { signType: SignType.cardLinked, email: emailOf(form) });
  }

  function update(): void {
    if (step.confirm()) void send();
  }

  return (
    <Screen
      testID="LinkCardSignUp"
      title={title()}
      button={{ label: I18n.translate('myAccount_linkCardSignUp_button_update'), onPress: update }}
    >
      <StepIntro
        heading={I18n.translate('sign_up_heading_details')}
        text={I18n.translate('myAccount_linkCardSignUp_label_mandatoryField')}
      />
      <FormView form={step.form} onSubmit={update} />
    </Screen>
  );
}
