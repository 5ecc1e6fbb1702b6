import { Dialogs } from '@/alerts/dialogs';
import { isRefusal } from '@/basics/outcome';
import type { OtpTokenInfo } from '@/records/form';
import { ask } from '@/store/ask';
import { OtpTokenActions } from '@/store/otp-token/actions';
import { useOneTimeCode } from '@/ui/one-time-code/use-one-time-code';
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

/** Requests codes with `send`. Once the backend has refused one, further requests only repeat its reason. */
export function useCodeRequests<Args extends unknown[]>(
  send: (...args: Args) => Promise<OtpTokenInfo>,
  onSent: (otp: OtpTokenInfo) => void,
) {
  const code = useOneTimeCode<OtpTokenInfo, Args>(send, { onSent, onFailure: tell });
  return {
    ...code,
    request: (...args: Args) => (isRefusal(code.error) ? tell(code.error) : void code.request(...args)),
  };
}

/** Requests the codes of a recovery form. */
export const useRecoveryCode = (formId: string, onSent: (otp: OtpTokenInfo) => void) =>
  useCodeRequests((request: CodeRequest) => requestCode(formId, request), onSent);

export type RecoveryCode = ReturnType<typeof useRecoveryCode>;
