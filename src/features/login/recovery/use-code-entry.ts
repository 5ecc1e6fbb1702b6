import { useEffect, useRef, useState } from 'react';
import { type FormModel, FormViewConstants } from '@/features/dynamic-form';
import { CODE_LENGTH } from '@/ui/one-time-code/VerificationCodeInput';

/** "unanswered": the code may be correct, but there was no answer. */
export type CodeOutcome = 'accepted' | 'refused' | 'unanswered';

/** Every wrong code uses up a try, so the keystrokes of a correction are not sent one by one. */
const pauseAfterReply = 1000;

const typedCode = (form: Pick<FormModel, 'value'>) => form.value(FormViewConstants.FORM_VIEW_NAME_PASSPHRASE);

/**
 * Sends the one-time code of a form as soon as it is complete, one at a time. Changes in the meantime are sent after a
 * pause.
 */
export function useCodeEntry(form: Pick<FormModel, 'value' | 'emptyCode'>, verify: () => Promise<CodeOutcome>) {
  const [outcome, setOutcome] = useState<CodeOutcome>();
  const latest = useRef(verify);
  latest.current = verify;
  const guard = useRef({ isVerifying: false, isWanted: false, isClosed: false });
  useEffect(() => {
    guard.current.isClosed = false;
    return () => {
      guard.current.isClosed = true;
    };
  }, []);

  async function send(): Promise<void> {
    const state = guard.current;
    state.isWanted = state.isVerifying;
    setOutcome(undefined);
    const code = typedCode(form);
    if (state.isVerifying || state.isClosed || code.length !== CODE_LENGTH) return;
    state.isVerifying = true;
    const result = await latest.current();
    // The shopper may have begun to correct it already.
    if (result === 'refused' && typedCode(form) === code) form.emptyCode();
    if (result === 'accepted') state.isWanted = false;
    setOutcome(result);
    setTimeout(() => {
      state.isVerifying = false;
      if (state.isWanted) void send();
    }, pauseAfterReply);
  }

  return { outcome, send, clearOutcome: () => setOutcome(undefined) };
}

export type CodeEntry = ReturnType<typeof useCodeEntry>;
