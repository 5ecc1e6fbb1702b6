import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showFailure } from '@/flows/show-failure';
import type { OtpTokenInfo } from '@/records/form';
import { ask } from '@/store/ask';
import { OtpTokenActions } from '@/store/otp-token/actions';
import type { FormModel } from '../model/form-model';
import { codeRequestOf } from '../rules/code-step';

export interface CodeOptions {
  /** The purpose of the code, if the form contains none. */
  otpAction?: string;
  /** Requests the code for this form. */
  otpFormId?: string;
  /** Replaces the usual request. Rejects when it fails. */
  onRequestOtpToken?(): Promise<OtpTokenInfo | undefined>;
}

async function requestCode(form: FormModel, step: number, options: CodeOptions) {
  if (options.onRequestOtpToken) return options.onRequestOtpToken();
  const { otpAction = options.otpAction ?? '', otpType, target, countryCode } = codeRequestOf(form.definition, step);
  const reply = await ask<{ data?: OtpTokenInfo }>((done, failed) =>
    OtpTokenActions.requestOtpToken(otpAction, otpType, target, done, failed, countryCode, options.otpFormId),
  );
  return reply.data;
}

/**
 * Sends the codes of one visit to a code step: the first, unless the previous step has sent it, and every further one.
 */
export function useCodeSending(form: FormModel, step: number, options: CodeOptions, onNoCode: () => void) {
  const [isSending, setSending] = useState(false);
  const visit = useRef({ isSending: false, isOver: false }).current;

  async function send() {
    if (visit.isSending) return;
    visit.isSending = true;
    setSending(true);
    try {
      const otp = await requestCode(form, step, options);
      if (!otp?.token || !otp.target) throw new Error('The reply names no code');
      if (visit.isOver) return;
      form.setOtp(otp, step);
      form.store.set({ focus: { step } });
    } catch (error) {
      if (visit.isOver) return;
      // After a failed resend the earlier code may still arrive.
      if (!form.store.state.otp) onNoCode();
      showFailure(error);
    } finally {
      visit.isSending = false;
      setSending(false);
    }
  }

  const begin = useEffectEvent(() => form.store.state.otp ?? send());
  useEffect(() => {
    visit.isOver = false;
    begin();
    return () => {
      visit.isOver = true;
      // The next visit may be for another number.
      form.store.set({ otp: undefined });
    };
  }, [form, visit]);

  return { send, isSending };
}
