import { useRef } from 'react';
import { isRefusal } from '@/basics/outcome';
import type { FormModel } from '@/features/dynamic-form';
import { dropTokens } from '@/navigation/sign-in';
import { MemberSession } from '@/session/member-session';
import { underOverlay } from '@/store/under-overlay';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { showRegistrationFailure } from '../steps/failures';
import { signInNewMember, wasRegistered } from '../steps/new-member';

type Body = Record<string, unknown>;

export interface Credentials {
  username: string;
  password: string;
}

interface Options {
  isSimpleBody?: boolean;
  amendBody?(body: Body, isWholeForm: boolean): Body;
  /** The credentials for the new account, from this body of the whole form. */
  credentialsOf(body: Body): Credentials;
  onAccepted?(): void;
  onRefused?(): void;
  onSignedIn(credentials: Credentials): unknown;
}

async function signIn({ username, password }: Credentials): Promise<true> {
  await underOverlay(() => signInNewMember(username, password));
  if (!MemberSession.getUser()?.tempCustomer) return true;
  dropTokens();
  throw new Error('The membership is still not complete');
}

/**
 * The main button of a loyalty form: submits the step and, after the last, the whole form, and signs in. No form is
 * submitted twice: once it was accepted a further press only signs in, and after a lost answer the sign-in shows
 * whether it arrived.
 */
export function useSubmitAndSignIn(form: FormModel, options: Options): () => Promise<void> {
  const sent = useRef<{ credentials: Credentials; isAccepted?: true; loss?: unknown }>(undefined);

  /** Resolves with the credentials once the member is signed in. */
  async function submit(): Promise<Credentials | undefined> {
    const earlier = sent.current;
    if (earlier?.isAccepted) return signIn(earlier.credentials).then(() => earlier.credentials);
    if (earlier && (await wasRegistered(signIn(earlier.credentials), earlier.loss))) {
      options.onAccepted?.();
      return earlier.credentials;
    }

    const result = await form.submit({
      isSimpleBody: options.isSimpleBody,
      amendBody(given, isWholeForm) {
        const body = options.amendBody?.(given, isWholeForm) ?? given;
        if (isWholeForm) sent.current = { credentials: options.credentialsOf(body) };
        return body;
      },
    });
    if (result.status === 'refused' && isRefusal(result.error)) {
      sent.current = undefined;
      options.onRefused?.();
    } else if (result.status === 'refused' && sent.current) sent.current.loss = result.error;
    if (result.status !== 'done' || !sent.current) return undefined;
    sent.current.isAccepted = true;
    options.onAccepted?.();
    return submit();
  }

  return useOneAtATime(async () => {
    const credentials = await submit().catch(showRegistrationFailure);
    if (credentials) await options.onSignedIn(credentials);
  });
}
