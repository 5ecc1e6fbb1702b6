import type { OtpTokenInfo } from '@/records/form';
import { CASE_FOUR_RESET_PASSWORD_BY_PHONE_NUMBER, type RecoveryCase, setsPassword } from './cases';

export type Body = Record<string, unknown>;

const withPart = (body: Body, name: string, part: Body): Body => ({
  ...body,
  [name]: { ...(body[name] as Body | undefined), ...part },
});

interface Known {
  actionCase: RecoveryCase;
  step: number;
  resetToken?: string;
  otp?: OtpTokenInfo;
}

/** Adds the page's data, which need not be in the form's fields, to the body of a step or of the whole form. */
export function completeBody(body: Body, isWholeForm: boolean, { actionCase, step, resetToken, otp }: Known): Body {
  if (setsPassword(actionCase)) return { ...body, token: resetToken };
  if (actionCase !== CASE_FOUR_RESET_PASSWORD_BY_PHONE_NUMBER) return body;
  const { target = '', token = '' } = otp ?? {};
  const verified = withPart(body, 'otpVerify', { target, token });
  if (isWholeForm) return withPart({ ...verified, mobile: target }, 'otpTokenRequest', { target });
  if (step === 0) return withPart(body, 'otpTokenRequest', { target: body.mobile });
  return step === 1 ? verified : body;
}

/** The backend takes a country code as bare digits. */
export function editFormCountryCode(body: Body = {}): Body {
  const code = body.mobileNumberCountryCode;
  return typeof code === 'string' ? { ...body, mobileNumberCountryCode: code.replace(/^\+/, '') } : body;
}
