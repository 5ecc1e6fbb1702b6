/*
 * Takes a card holder through the form of a first sign-in, with a pushed page for each step. The
 * stored profile loads before any step is shown, because it supplies the default values;
 * `formStep` then picks the code page or the fields page. A sent step pushes this same route again
 * with the form and step from `step.onward()`, so the route params carry the entered data and the
 * accepted code from page to page. The last step completes the membership instead, and the welcome
 * page replaces this one.
 */
import { useRef } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { FormView } from '@/features/dynamic-form';
import { storedProfile } from '@/flows/member-profile';
import { useUninterrupted } from '@/flows/use-uninterrupted';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { passwordPage } from '@/navigation/sign-in';
import type { OtpTokenInfo } from '@/records/form';
import { underOverlay } from '@/store/under-overlay';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { completeMembership, sendStep } from '../first-sign-in/requests';
import type { FirstSignInParams } from '../routes';
import { SignType } from '../sign-type';
import { isAccepted, type Progress } from '../sign-up/open-account';
import { CodePage } from '../steps/CodePage';
import { showRegistrationFailure } from '../steps/failures';
import { WELCOME_PAGE } from '../steps/pages';
import { StepIntro } from '../steps/StepIntro';
import { type Step, useStep } from '../steps/use-step';

type Props = ScreenProps<'FirstSignInFormPage'>;
/**
 * The profile is required here because the step components are rendered after it has loaded.
 */
type StepProps = Props & { profile: object };

const MOBILE_STEP = 0;
const CODE_STEP = 1;

const title = () => I18n.translate('tempCustomerRegistrationForm_title');

/**
 * The shared step code reads `formdata`, while this route calls it `formData`. A missing
 * `formStep` counts as the mobile step, 0.
 */
const stepParams = ({ formData, formStep = MOBILE_STEP, screenName, onLeave }: FirstSignInParams) => ({
  formdata: formData,
  formStep,
  screenName,
  onLeave,
});

/**
 * Does the reverse renaming of `stepParams`. `code` adds what the next page needs from the
 * one-time code, since `step.onward()` supplies the form's own params but nothing about the code.
 */
function openNext(step: Step, code: Partial<FirstSignInParams>): void {
  const { formdata, formStep, screenName, onLeave } = step.onward();
  NavigationService.push('FirstSignInFormPage', { formData: formdata, formStep, screenName, onLeave, ...code });
}

/** Completes the account of a card holder who signs in for the first time. Each step is a page of its own. */
export default function FirstSignInFormPage(props: Props) {
  const load = useLoad(storedProfile);
  if (!load.data) return <Screen title={title()} load={load} />;
  // Step 1 alone gets the code page. A missing `formStep` leads to the fields, just like 0, 2 and
  // higher.
  const Page = props.route.params.formStep === CODE_STEP ? CodeStep : FieldsStep;
  return <Page {...props} profile={load.data} />;
}

function CodeStep({ route: { params }, navigation, profile }: StepProps) {
  async function verify(step: Step, { token: otpToken, target: otpTarget }: OtpTokenInfo): Promise<void> {
    await sendStep(step.current(), CODE_STEP, { otpToken, otpTarget });
    // The request may outlast the member's stay on this page. Without the focus check, a late
    // answer would push a step on top of whatever they have opened since.
    if (navigation.isFocused()) openNext(step, { otpToken, otpTarget });
  }
  return (
    <CodePage
      title={title()}
      params={{ ...stepParams(params), requestData: params.otpTokenResponse }}
      defaultValues={profile}
      resendAs={{ otpAction: 'REGISTRATION', otpType: 'SMS' }}
      onCode={verify}
      onResendFailure={showRegistrationFailure}
    />
  );
}

/** The mobile number before the code, and the member's details after it. */
function FieldsStep({ route: { params }, navigation, profile }: StepProps) {
  const { formData, formStep = MOBILE_STEP, otpToken, otpTarget, screenName } = params;
  const code = { otpToken, otpTarget };
  // Relies on one pushed page per step: from step 2 it pops 1 page, from step 3 it pops 2, and
  // both end on the code page.
  const backToCode = () => NavigationService.pop(formStep - CODE_STEP);
  const step = useStep(stepParams(params), { defaultValues: profile, backToCode });
  // One object for the life of the page, which `completeMembership` receives and `tell` reads. A
  // new object per render would lose how far an earlier attempt came.
  const progress = useRef<Progress>({}).current;
  const submit = useUninterrupted(() => underOverlay(send).catch(tell));

  async function send(): Promise<void> {
    // Membership is completed on the last step after the code. With steps 0 to 3, step 2 finds
    // `steps[3]` and is sent as an ordinary step, while step 3 finds no `steps[4]` and completes.
    // The first condition keeps the mobile step from completing anything, even in a form without
    // further steps.
    if (formStep > CODE_STEP && !formData.steps?.[formStep + 1]) {
      const email = await completeMembership(step.current(), formStep, code, progress);
      // Replacing the page keeps a back press on the welcome page from returning to the last step
      // of a finished form.
      NavigationService.replace(WELCOME_PAGE, { signType: SignType.withCard, email, screenName });
    } else {
      const { otpTokenResponse } = await sendStep(step.current(), formStep, code);
      if (navigation.isFocused()) openNext(step, { ...code, otpTokenResponse });
    }
  }

  function tell(failure: unknown): void {
    // Once the progress counts as accepted, the member is sent to the password page rather than
    // shown a refusal, which would invite them to submit the form again.
    const onOneBtnPress = () => NavigationService.navigate(passwordPage());
    if (isAccepted(progress)) Dialogs.showLocal('sign_up_signIn_failed', { onOneBtnPress });
    else step.showRefusal(failure, I18n.translate('formUpdate_error_title'));
  }

  function confirm(): void {
    if (step.confirm({ namesError: true })) void submit();
  }

  const isMobile = formStep === MOBILE_STEP;
  return (
    <Screen
      testID="FirstSignInFormPage"
      title={title()}
      button={{ label: I18n.translate('tempCustomerRegistrationForm_continue'), onPress: confirm }}
    >
      <StepIntro
        heading={I18n.translate(isMobile ? 'sign_up_heading_mobile' : 'sign_up_heading_details')}
        text={I18n.translate(
          isMobile ? 'sign_up_label_verify_mobile_message' : 'myAccount_linkCardSignUp_label_mandatoryField',
        )}
      />
      <FormView form={step.form} onSubmit={confirm} />
    </Screen>
  );
}
