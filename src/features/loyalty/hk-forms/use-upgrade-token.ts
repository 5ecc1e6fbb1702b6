import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
 * Has a token from the upgrade e-mail verified once. Every time its link is followed, `link` is a new object: a verified
 * token then leads on at once. Returns a function to try again when the check got no answer.
 */
export function useUpgradeToken(
  formId: string,
  link: { upgradeToken?: string } | undefined,
  onVerified: (token: string) => void,
) {
  const token = link?.upgradeToken;
  const verified = useRef<string>(undefined);
  const [unanswered, setUnanswered] = useState<string>();

  async function verify(): Promise<void> {
    if (!token) return;
    setUnanswered(undefined);
    try {
      if (token !== verified.current) await underOverlay(() => verifyToken(formId, token));
      verified.current = token;
      onVerified(token);
    } catch (failure) {
      if (isRefusal(failure)) showRegistrationFailure(failure);
      else setUnanswered(token);
    }
  }

  const onLink = useEffectEvent(verify);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same link may be followed again
  useEffect(() => void onLink(), [link]);
  return token && token === unanswered ? verify : undefined;
}
