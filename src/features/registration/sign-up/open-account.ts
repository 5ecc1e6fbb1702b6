import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { FormViewHelpers, sendEntry } from '@/features/dynamic-form';
import { lossOf } from '@/flows/lost-form';
import type { FormDefinition } from '@/records/form';
import { signInNewMember } from '../steps/new-member';
import { enteredIn, type SentForm, signInAsSent } from '../steps/sent-form';
import { accountNameIn, skippedStep } from './details';

/** The progress of a page's registration, kept from one press to the next. */
export interface Progress {
  /** The whole form, once it was sent and not refused. */
  sent?: SentForm;
}

/** The account exists, and only the sign-in is missing. */
export const isAccepted = ({ sent }: Progress): boolean => Boolean(sent && !sent.loss);

/**
 * Submits the last step and the whole form, and signs in. Resolves with the member's user name, or with undefined when
 * another step follows. Nobody is registered twice: once the account exists, a further call only signs in.
 */
export async function openAccount(form: FormDefinition, step: number, progress: Progress): Promise<string | undefined> {
  const [own, whole] = FormViewHelpers.getStepData(form, step, skippedStep(form, step));
  const body = whole?.params ?? {};
  const username = accountNameIn(form, body);
  const signIn = () => signInNewMember(username, String(body.password ?? '')).then(() => username);

  const earlier = progress.sent;
  if (earlier && (await signInAsSent(earlier, form))) {
    if (earlier.loss) reportOpened(progress, earlier);
    return earlier.username;
  }
  await sendEntry(own);
  if (!whole) return undefined;
  const now: SentForm = { username, signIn, entered: enteredIn(form) };
  await sendEntry(whole).catch((failure: unknown) => {
    const loss = lossOf(failure);
    progress.sent = loss && { ...now, loss };
    throw failure;
  });
  reportOpened(progress, now);
  return signIn();
}

function reportOpened(progress: Progress, sent: SentForm): void {
  progress.sent = { ...sent, loss: undefined };
  AppsFlyerTracker.sendSignUpEventLog();
}
