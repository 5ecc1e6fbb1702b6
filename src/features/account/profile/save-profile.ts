import { FormViewHelpers, sendEntry } from '@/features/dynamic-form';
import type { FormDefinition, OtpTokenInfo } from '@/records/form';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { LoginActions } from '@/store/login/actions';

interface ProfileBody {
  defaultAddress?: { email?: string; mobileNumber?: string };
  otpVerify?: object;
  otpTokenRequest?: object;
  [more: string]: unknown;
}

/** The body with the one-time code that was sent, or without any trace of a code step that was not needed. */
export function withCode(body: ProfileBody, code: OtpTokenInfo | undefined, channel?: string): ProfileBody {
  const { otpVerify, otpTokenRequest, ...profile } = body;
  const { target, token } = code ?? {};
  if (!target || !token) return profile;
  return {
    ...profile,
    otpTokenRequest: { ...otpTokenRequest, target },
    otpVerify: { ...otpVerify, target, token },
    // The code only verifies the number that received it.
    ...(channel !== 'EMAIL' && { defaultAddress: { ...profile.defaultAddress, mobileNumber: target } }),
  };
}

/** Has the backend validate a step. Its reply names the next one, if another is needed. */
export function validateStep(form: FormDefinition, step: number, code: OtpTokenInfo | undefined) {
  const [entry] = FormViewHelpers.getStepData(form, step);
  const { otpVerify } = (entry.params ?? {}) as ProfileBody;
  const proof = otpVerify && { otpVerify: { ...otpVerify, target: code?.target ?? '', token: code?.token ?? '' } };
  return sendEntry({ ...entry, params: { ...entry.params, ...proof } });
}

/**
 * The middleware identifies a device by member number and e-mail address. The profile is saved whether or not this
 * works.
 */
async function registerDevice(email: string): Promise<void> {
  const updatedUUID = (MemberSession.getUserProfile()?.loyaltyInformation?.memberNumber ?? '') + email;
  await ask((onSuccess, onFail) => LoginActions.postDeviceRegister({ updatedUUID, onSuccess, onFail })).catch(
    () => undefined,
  );
}

/** Submits the whole form, and reports a new e-mail address to the middleware. */
export async function saveProfile(form: FormDefinition, code: OtpTokenInfo | undefined): Promise<void> {
  const [, whole] = FormViewHelpers.getStepData(form, (form.steps?.length ?? 1) - 1);
  if (!whole?.api) throw new Error('The profile form has no link');
  const body = withCode(whole.params ?? {}, code, FormViewHelpers.getOtpRequestInfo(form).otpType);
  const formerEmail = await MemberSession.getUserEmail();
  await sendEntry({ ...whole, params: body });
  const email = body.defaultAddress?.email;
  if (formerEmail && email && email !== formerEmail) await registerDevice(email);
}
