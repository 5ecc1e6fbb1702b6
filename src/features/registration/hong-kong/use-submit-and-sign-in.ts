import { useRef } from 'react';
import type { FormModel } from '@/features/dynamic-form';
import { lossOf } from '@/flows/lost-form';
import { useUninterrupted } from '@/flows/use-uninterrupted';
import { dropTokens } from '@/navigation/sign-in';
import { MemberSession } from '@/session/member-session';
import { underOverlay } from '@/store/under-overlay';
import { showRegistrationFailure } from '../steps/failures';
import { signInNewMember } from '../steps/new-member';
import { enteredIn, type SentForm, signInAsSent } from '../steps/sent-form';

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
  /** Gets what the backend has accepted: the shopper may have changed the form since. */
  onSignedIn(account: Pick<Credentials, 'username'>): unknown;
}

async function signIn({ username, password }: Credentials): Promise<void> {
  await underOverlay(() => signInNewMember(username, password));
  if (!MemberSession.getUser()?.tempCustomer) return;
  dropTokens();
  throw new Error('The membership is still not complete');
}

/**
 * The main button of a loyalty form: submits the step and, after the last, the whole form, and signs in. No form is
 * submitted twice: once it was accepted a further press only signs in, and after a lost answer the sign-in shows
 * whether it arrived.
 */
export function useSubmitAndSignIn(form: FormModel, options: Options): () => Promise<void> {
  const sent = useRef<SentForm>(undefined);

  /** Resolves with the form that was accepted, once the member is signed in. */
  async function submit(): Promise<SentForm | undefined> {
    const earlier = sent.current;
    if (earlier && (await signInAsSent(earlier, form.definition))) {
      if (earlier.loss) options.onAccepted?.();
      sent.current = { ...earlier, loss: undefined };
      return earlier;
    }

    let now: SentForm | undefined;
    const result = await form.submit({
      isSimpleBody: options.isSimpleBody,
      amendBody(given, isWholeForm) {
        const body = options.amendBody?.(given, isWholeForm) ?? given;
        if (isWholeForm) {
          const credentials = options.credentialsOf(body);
          const { username } = credentials;
          now = { username, signIn: () => signIn(credentials), entered: enteredIn(form.definition) };
        }
        return body;
      },
    });
    if (result.status === 'refused') {
      const loss = lossOf(result.error);
      if (!loss) options.onRefused?.();
      if (now) sent.current = loss && { ...now, loss };
    }
    if (result.status !== 'done' || !now) return undefined;
    sent.current = now;
    options.onAccepted?.();
    await now.signIn();
    return now;
  }

  return useUninterrupted(async () => {
    const accepted = await submit().catch(showRegistrationFailure);
    if (accepted) await options.onSignedIn(accepted);
  });
}
