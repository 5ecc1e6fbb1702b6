import { useLayoutEffect, useState } from 'react';
import { AppConfigHelper } from '@/config/app-config-helper';
import { I18n } from '@/config/language/i18n';
import { useOneRequest } from '@/flows/use-one-request';
import type { ScreenProps } from '@/navigation/routes';
import { ask } from '@/store/ask';
import { CitiPayWithPointActions as Actions } from '@/store/citi-pay-with-point/actions';
import { ResendCode } from '@/ui/one-time-code/ResendCode';
import { useOneTimeCode } from '@/ui/one-time-code/use-one-time-code';
import { CODE_LENGTH, VerificationCodeInput } from '@/ui/one-time-code/VerificationCodeInput';
import { CustomText } from '@/ui/text/CustomText';
import { CardPointsScreen } from '../card-points/CardPointsScreen';
import { CitiPayFlowHelper as Flow } from '../card-points/citi-pay-flow-helper';

/** Mentioned in the remark. The bank does the counting. */
const MAX_SEND_COUNT = 2;

const waitForNextCode = () => ({ smsTimespan: AppConfigHelper.getCitiPayWithPointResendSecond() * 1000 });
const leave = () => Flow.showNotNowAlert(() => Flow.goHomeThroughWaitingRoom('CitiPayOTP'));

/** Accepts the bank's code, and checks it as soon as the last digit is typed. */
export default function CitiPayOTP({ route, navigation }: ScreenProps<'CitiPayOTP'>) {
  const { orderDetailsData, mobileCountryCode, mobile } = route.params;
  const orderCode = orderDetailsData.code;
  const [typed, setTyped] = useState('');
  const run = useOneRequest();

  async function resend() {
    setTyped('');
    await ask((done, failed) => Actions.cityPayWithPointGetOtp({ mobileCountryCode, mobile, orderCode }, done, failed));
    return waitForNextCode();
  }
  const code = useOneTimeCode(resend, { onFailure: Flow.redirectToFailPageOrShowAlert });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first code went out before this page opened
  useLayoutEffect(() => code.adopt(waitForNextCode()), []);

  async function change(otpCode: string): Promise<void> {
    setTyped(otpCode);
    if (otpCode.length < CODE_LENGTH) return;
    await run(async () => {
      await ask((done, failed) => Actions.cityPayWithPointVerifyOtp({ orderCode, otpCode }, done, failed));
      if (navigation.isFocused()) navigation.navigate('CheckoutCitiPayPointRedemption', { orderDetailsData });
    }, Flow.redirectToFailPageOrShowAlert);
    setTyped('');
  }

  return (
    <CardPointsScreen button={{ label: I18n.translate('check_out_continue_shopping'), onPress: leave }}>
      <CustomText variant="bodyLarge">{I18n.translate('citi_pay_enter')}</CustomText>
      <VerificationCodeInput value={typed} shouldAutoFocus onCodeChange={change} />
      <ResendCode canResend={code.canRequest} secondsLeft={code.secondsLeft} onResend={code.request} />
      <CustomText variant="caption" color="textMuted" style={{ textAlign: 'center' }}>
        {I18n.translate('sign_up_label_otp_send_message_remark', { R1: MAX_SEND_COUNT })}
      </CustomText>
    </CardPointsScreen>
  );
}
