import { useEffect, useEffectEvent, useState } from 'react';
import { isRefusal } from '@/basics/outcome';
import { loadDefinition, sendEntry } from '@/features/dynamic-form';
import { showRegistrationFailure } from '@/features/registration';
import { underOverlay } from '@/store/under-overlay';

async function verifyToken(formId: string, token: string): Promise<void> {
  const { id = formId, submit, requestMethod } = await loadDefinition(formId, true);
  if (!submit || !requestMethod) throw new Error('The form has no link');
  const api = `${submit}?formId=${encodeURIComponent(id)}&token=${encodeURIComponent(token)}`;
  await sendEntry({ api, requestMethod });
}

/**
 * Has each token from the upgrade e-mail verified once. Returns a function to try again when the check got no answer.
 */
export function useUpgradeToken(formId: string, token: string | undefined, onVerified: (token: string) => void) {
  const [unanswered, setUnanswered] = useState<string>();

  async function verify(): Promise<void> {
    if (!token) return;
    setUnanswered(undefined);
    try {
      await underOverlay(() => verifyToken(formId, token));
      onVerified(token);
    } catch (failure) {
      if (isRefusal(failure)) showRegistrationFailure(failure);
      else setUnanswered(token);
    }
  }

  const onToken = useEffectEvent(verify);
  useEffect(() => {
    if (token) void onToken();
  }, [token]);
  return token && token === unanswered ? verify : undefined;
}
