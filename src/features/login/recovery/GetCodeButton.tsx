import { I18n } from '@/config/language/i18n';
import { FormViewConstants as C, type FormModel, FormViewHelpers } from '@/features/dynamic-form';
import { Button } from '@/ui/buttons/Button';
import { waitText } from '@/ui/one-time-code/ResendCode';
import { showSubmitError } from './failures';
import { bySms, type CodeRequest, type RecoveryCode } from './use-recovery-code';

/** Shown in the code field of the member-information form. Requests a code for the number above it. */
export function GetCodeButton({ form, code }: { form: FormModel; code: RecoveryCode }) {
  function getCode() {
    const error = FormViewHelpers.getErrMsgForField(form.definition, form.nowStep, C.FORM_VIEW_NAME_MOBILENUMBER);
    if (error) return showSubmitError(error);
    const [{ params = {} }] = FormViewHelpers.getStepData(form.definition, form.nowStep);
    const { action, type } = { ...bySms, ...(params.otpTokenRequest as Partial<CodeRequest> | undefined) };
    const countryCode = form.value(C.FORM_VIEW_NAME_MOBILE_NUMBER_COUNTRY_CODE, 0);
    code.request({ action, type, target: String(params.mobile ?? ''), countryCode });
  }

  const isWaiting = code.secondsLeft > 0;
  const label = I18n.translate(code.reply ? 'forgetPassword_get_again' : 'forgetPassword_get_code');
  return (
    <Button
      isSmall
      kind="secondary"
      label={isWaiting ? waitText(code.secondsLeft) : label}
      disabled={isWaiting}
      isBusy={code.isSending}
      onPress={getCode}
    />
  );
}
