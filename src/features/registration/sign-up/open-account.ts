import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { isRefusal } from '@/basics/outcome';
import { FormViewHelpers, sendEntry } from '@/features/dynamic-form';
import type { FormDefinition } from '@/records/form';
import { signInNewMember, wasRegistered } from '../steps/new-member';
import { accountNameIn, skippedStep } from './details';

/** The progress of a page's registration, kept from one press to the next. */
export interface Progress {
  isOpen?: true;
  /** The form was sent, but it is unknown whether it arrived: the failure that said so. */
  loss?: unknown;
}

/**
 * Submits the last step and the whole form, and signs in. Resolves with the member's user name, or with undefined when
 * another step follows. Nobody is registered twice: once the account exists, a further call only signs in.
 */
export async function openAccount(form: FormDefinition, step: number, progress: Progress): Promise<string | undefined> {
  const [own, whole] = FormViewHelpers.getStepData(form, step, skippedStep(form, step));
  const body = whole?.params ?? {};
  const username = accountNameIn(form, body);
  const signIn = () => signInNewMember(username, String(body.password ?? '')).then(() => username);

  if (progress.isOpen) return signIn();
  const hasArrived = progress.loss && (await wasRegistered(signIn(), progress.loss));
  if (!hasArrived) {
    await sendEntry(own);
    if (!whole) return undefined;
    await sendEntry(whole).catch((failure: unknown) => {
      progress.loss = isRefusal(failure) ? undefined : failure;
      throw failure;
    });
  }
  progress.isOpen = true;
  AppsFlyerTracker.sendSignUpEventLog();
  return hasArrived ? username : signIn();
}
