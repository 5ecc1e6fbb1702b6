import { isRefusal } from '@/basics/outcome';
import { type FormModel, FormViewHelpers, sendEntry } from '@/features/dynamic-form';
import { type Body, editFormCountryCode } from './bodies';
import { CASE_ONE_EMAIL, CASE_THREE_RESET_PASSWORD, CASE_TWO_INFO, type RecoveryCase } from './cases';
import { byEmail, bySms, type CodeRequest } from './use-recovery-code';

// The requests of Hong Kong's recovery, in the order that its loyalty programme expects. Each rejects at the first failure.

const stepDataOf = (form: FormModel, step = form.nowStep) => FormViewHelpers.getStepData(form.definition, step);

/** Submits the step with the account, and resolves with the recipient of its code. */
export async function sendAccountStep(form: FormModel, actionCase: RecoveryCase): Promise<CodeRequest> {
  const [step] = stepDataOf(form);
  const params = editFormCountryCode(step.params);
  await sendEntry({ ...step, params });
  const { email = '', mobile = '', mobileNumberCountryCode } = params as Record<string, string | undefined>;
  return actionCase === CASE_ONE_EMAIL
    ? { ...byEmail, target: email }
    : { ...bySms, target: mobile, countryCode: mobileNumberCountryCode };
}

/** The sheet shows it in its own line, without a dialog. */
export class WrongCode extends Error {}

/** Has the typed code verified, and resolves with the proof for the reset page. */
export async function verifyCode(form: FormModel, otpForm: FormModel, actionCase: RecoveryCase): Promise<Body> {
  const [step, wholeOtpForm] = stepDataOf(otpForm);
  const { target, token } = otpForm.store.state.otp ?? {};
  // The form's own fields for these two may have any name. As it has a single step, its whole body is the same.
  const proof = { ...editFormCountryCode(step.params), target, token };
  const otpStep = { ...step, params: proof };
  await sendEntry(otpStep).catch((error) => {
    throw isRefusal(error) ? new WrongCode() : error;
  });
  if (actionCase === CASE_TWO_INFO) {
    if (wholeOtpForm) await sendEntry({ ...wholeOtpForm, params: proof });
    return proof;
  }
  // By e-mail and by SMS the code's step is sent a second time, and then the account's step with the code in it.
  await sendEntry(otpStep);
  const [accountStep] = stepDataOf(form, 0);
  const params = editFormCountryCode({ ...accountStep.params, otpVerify: proof });
  await sendEntry({ ...accountStep, params });
  return params;
}

/** Sets the new password. After a recovery the form is only sent as a whole, with the proof merged over it. */
export async function sendNewPassword(form: FormModel, actionCase: RecoveryCase, fillInData?: Body): Promise<void> {
  const [step, wholeForm = step] = stepDataOf(form);
  if (actionCase === CASE_THREE_RESET_PASSWORD) {
    await sendEntry({ ...wholeForm, params: { ...wholeForm.params, ...fillInData } });
  } else {
    await sendEntry(step);
    await sendEntry(wholeForm);
  }
}
