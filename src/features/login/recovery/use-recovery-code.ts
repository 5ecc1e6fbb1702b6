import { Dialogs } from '@/alerts/dialogs';
import type { OtpTokenInfo } from '@/records/form';
import { ask } from '@/store/ask';
import { OtpTokenActions } from '@/store/otp-token/actions';
import { useOneTimeCode } from '@/ui/one-time-code/use-one-time-code';
import { isRefusal } from '../refusal';
import { messageOf } from './failures';

export interface CodeRequest {
  action: string;
  type: string;
  target: string;
  countryCode?: string;
}

export const bySms = { action: 'FORGOTTEN_PASSWORD_BY_SMS', type: 'SMS' };
export const byEmail = { action: 'FORGOTTEN_PASSWORD_BY_EMAIL', type: 'EMAIL' };

export async function requestCode(formId: string, request: CodeRequest): Promise<OtpTokenInfo> {
  const { action, type, target, countryCode } = request;
  const reply = await ask((done, failed) =>
    OtpTokenActions.requestOtpToken(action, type, target, done, failed, countryCode, formId),
  );
  return { target, ...reply.data };
}

const tell = (failure: unknown) => Dialogs.showApiError(messageOf(failure));

/** Asks for the codes of a recovery form. Once the backend has refused one, asking again only repeats its reason. */
export function useRecoveryCode(formId: string, onSent: (otp: OtpTokenInfo) => void) {
  const code = useOneTimeCode<OtpTokenInfo, [CodeRequest]>((request) => requestCode(formId, request), {
    onSent,
    onFailure: tell,
  });
  return {
    ...code,
    request: (request: CodeRequest) => (isRefusal(code.error) ? tell(code.error) : void code.request(request)),
  };
}

export type RecoveryCode = ReturnType<typeof useRecoveryCode>;
