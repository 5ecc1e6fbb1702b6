import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { isRefusal } from '@/basics/outcome';
import { FormViewHelpers, sendEntry } from '@/features/dynamic-form';
import type { FormDefinition } from '@/records/form';
import { signInNewMember } from '../steps/new-member';
import { skippedStep } from './details';

/** The progress of a page's registration, kept from one press to the next. */
export interface Progress {
  /** "unanswered": the form was sent, but it is unknown whether it arrived. */
  account?: 'unanswered' | 'open';
}

/**
 * Submits the last step and the whole form, and signs in. Resolves with the member's user name, or with undefined when
 * another step follows. Nobody is registered twice: once the account exists, a further call only signs in.
 */
export async function openAccount(form: FormDefinition, step: number, progress: Progress): Promise<string | undefined> {
  const [own, whole] = FormViewHelpers.getStepData(form, step, skippedStep(form, step));
  const { email, mobileNumber, password = '' } = (whole?.params ?? {}) as Record<string, string | undefined>;
  const username = email || mobileNumber || '';
  const signIn = () => signInNewMember(username, password).then(() => username);

  if (progress.account === 'open') return signIn();
  const hasArrived = progress.account === 'unanswered' && (await signIn().catch(() => false));
  if (!hasArrived) {
    await sendEntry(own);
    if (!whole) return undefined;
    await sendEntry(whole).catch((failure: unknown) => {
      if (!isRefusal(failure)) progress.account = 'unanswered';
      throw failure;
    });
  }
  progress.account = 'open';
  AppsFlyerTracker.sendSignUpEventLog();
  return hasArrived ? username : signIn();
}
