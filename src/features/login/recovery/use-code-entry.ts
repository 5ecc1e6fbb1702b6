import { useEffect, useRef, useState } from 'react';
import { type FormModel, FormViewConstants } from '@/features/dynamic-form';
import { CODE_LENGTH } from '@/ui/one-time-code/VerificationCodeInput';

/** "unanswered": the code may be correct, but there was no answer. */
export type CodeOutcome = 'accepted' | 'refused' | 'unanswered';

/** Every wrong code uses up a try, so the keystrokes of a correction are not sent one by one. */
const pauseAfterReply = 1000;

export const typedCode = (form: FormModel) => form.value(FormViewConstants.FORM_VIEW_NAME_PASSPHRASE);

/** Sends a one-time code as soon as it is complete, one at a time. Changes in the meantime are sent after a pause. */
export function useCodeEntry(readCode: () => string, verify: () => Promise<CodeOutcome>) {
  const [outcome, setOutcome] = useState<CodeOutcome>();
  const latest = useRef({ readCode, verify });
  latest.current = { readCode, verify };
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
    if (state.isVerifying || state.isClosed || latest.current.readCode().length !== CODE_LENGTH) return;
    state.isVerifying = true;
    const result = await latest.current.verify();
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
