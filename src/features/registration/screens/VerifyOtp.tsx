import { StyleSheet } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { FormViewConstants as C, FormView, FormViewHelpers, sendEntry } from '@/features/dynamic-form';
import {
  CodeFoot,
  type CodeOutcome,
  isRefusal,
  LoginRegisterFlow,
  requestCode,
  typedCode,
  useCodeEntry,
} from '@/features/login';
import { underOverlay } from '@/flows/under-overlay';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { FormStepReply, OtpTokenInfo } from '@/records/form';
import { MemberSession } from '@/session/member-session';
import { Screen } from '@/ui/layout/Screen';
import { useOneTimeCode } from '@/ui/one-time-code/use-one-time-code';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { messageOf } from '../road/failures';
import { CARD_HOLDER_STEP, pageAfterCode } from '../road/next-page';
import { CARD_PAGE, type CODE_PAGE, WELCOME_PAGE } from '../road/pages';
import { StepIntro } from '../road/StepIntro';
import { useCodeFromSms } from '../road/use-code-from-sms';
import { useStep } from '../road/use-step';
import { SignType } from '../sign-type';

/** A backend that sends no more codes ends a guest's attempt. After a lost connection they just ask again. */
function showResendFailure(failure: unknown): void {
  const isOver = isRefusal(failure) && !MemberSession.isLogin();
  const onOneBtnPress = () => NavigationService.navigate('Registers');
  Dialogs.showApiError(messageOf(failure), isOver ? { onOneBtnPress } : {});
}

/** Takes the one-time code of a registration, and checks it as soon as it is complete. */
export default function VerifyOtp({ route, navigation }: ScreenProps<typeof CODE_PAGE>) {
  const {
    formdata,
    formStep = 1,
    requestData = {},
    isLinkCard,
    communicationMethods,
    signType,
    screenName,
  } = route.params;
  const step = useStep(
    { ...route.params, formStep },
    {
      onReady(form) {
        form.setOtp(requestData);
        code.adopt(requestData);
      },
      onChange: () => entry.send(),
    },
  );
  const { form } = step;
  const { target = '', countryCode } = requestData;
  const { otpAction: action = '', otpType: type = 'SMS' } = FormViewHelpers.getOtpRequestInfo(formdata);

  const code = useOneTimeCode<OtpTokenInfo>(
    () => requestCode(formdata.id ?? '', { action, type, target, countryCode }),
    {
      onSent: (otp) => form.setOtp(otp),
      onFailure: showResendFailure,
    },
  );
  const entry = useCodeEntry(() => typedCode(form), verify);
  useCodeFromSms(code.reply, (passphrase) => {
    form.setValues({ [C.FORM_VIEW_NAME_PASSPHRASE]: passphrase });
    entry.send();
  });

  async function linkCard(): Promise<void> {
    const [, whole = {}] = FormViewHelpers.getStepData(step.current(), formStep);
    await sendEntry({ ...whole, params: { ...whole.params, preferencesInformation: { communicationMethods } } });
    AppsFlyerTracker.sendSignUpEventLog();
    const email = whole.params?.email as string | undefined;
    if (signType === SignType.updateMobile) LoginRegisterFlow.finishLoginRegisterFlowHandle(screenName);
    else NavigationService.replace(WELCOME_PAGE, { signType: SignType.cardLinked, email, screenName });
  }

  function goOn({ nextFormStepId, register }: FormStepReply): void {
    const next = pageAfterCode(formdata, formStep, nextFormStepId);
    if (!next || !navigation.isFocused()) return;
    if (register?.loyaltyInformation) {
      // The number belongs to a card from a store, so its holder is spared typing it.
      const { memberNumber, initialPassword } = register.loyaltyInformation;
      const card = {
        [C.FORM_VIEW_NAME_MEMBERCARDNUM]: memberNumber,
        [C.FORM_VIEW_NAME_MEMBERCARD_PASSWORD]: initialPassword,
      };
      for (const at of new Set([CARD_HOLDER_STEP, next.step])) form.setValues(card, at);
    }
    const kind = next.page === CARD_PAGE ? SignType.withCard : (signType ?? SignType.withoutCard);
    NavigationService.push(next.page, { ...step.onward(next.step), signType: kind });
    form.setValues({ [C.FORM_VIEW_NAME_PASSPHRASE]: '' });
  }

  async function verify(): Promise<CodeOutcome> {
    try {
      await underOverlay(async () => {
        const reply = await step.send();
        FaEventLog.sendFAEventLog(FaEventName.SIGN_UP_VERIFY_OTP_CODE, {});
        await (isLinkCard ? linkCard() : goOn(reply));
      });
      return 'accepted';
    } catch (failure) {
      step.showRefusal(failure);
      return isRefusal(failure) ? 'refused' : 'unanswered';
    }
  }

  const sentTo = countryCode && type === 'SMS' ? `+${countryCode.replace('+', '')} ${target}` : target;
  const limit = code.reply?.maxSendCount ?? 0;
  return (
    <Screen testID="VerifyOtp" title={I18n.translate('sign_up_with_member_card_title')} contentStyle={styles.page}>
      <StepIntro
        heading={I18n.translate('sign_up_heading_code')}
        text={I18n.translate('sign_up_label_otp_message', { R1: sentTo })}
      />
      <CustomText variant="caption" color="textMuted" style={styles.remark}>
        {I18n.translate('sign_up_label_otp_vaild_message_remark')}
      </CustomText>
      <FormView form={form} shouldAutoFocus isSubmitError={entry.outcome === 'refused'} />
      <CodeFoot
        code={code}
        entry={entry}
        remark={I18n.translate('sign_up_label_otp_send_message_remark', { R1: limit })}
        onResend={code.request}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacing.smaller, paddingBottom: Spacing.large },
  remark: { paddingHorizontal: Spacing.base },
});
