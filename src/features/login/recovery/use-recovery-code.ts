import { useRef } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { isRefusal, messageOf } from '@/basics/outcome';
import type { OtpTokenInfo } from '@/records/form';
import { ask } from '@/store/ask';
import { OtpTokenActions } from '@/store/otp-token/actions';
import { useOneTimeCode } from '@/ui/one-time-code/use-one-time-code';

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

/** Requests codes with `send`. A request that the backend has refused is not sent again: it only repeats the reason. */
export function useCodeRequests<Args extends unknown[]>(
  send: (...args: Args) => Promise<OtpTokenInfo>,
  onSent: (otp: OtpTokenInfo) => void,
) {
  const refusals = useRef(new Map<string, unknown>()).current;
  async function sendOnce(...args: Args): Promise<OtpTokenInfo> {
    try {
      return await send(...args);
    } catch (error) {
      if (isRefusal(error)) refusals.set(JSON.stringify(args), error);
      throw error;
    }
  }
  const code = useOneTimeCode<OtpTokenInfo, Args>(sendOnce, { onSent, onFailure: tell });
  function request(...args: Args): void {
    const refusal = refusals.get(JSON.stringify(args));
    if (refusal) tell(refusal);
    else void code.request(...args);
  }
  return { ...code, request };
}

/** Requests the codes of a recovery form. */
export const useRecoveryCode = (formId: string, onSent: (otp: OtpTokenInfo) => void) =>
  useCodeRequests((request: CodeRequest) => requestCode(formId, request), onSent);

export type RecoveryCode = ReturnType<typeof useRecoveryCode>;
