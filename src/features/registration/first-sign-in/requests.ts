import { FormViewHelpers, sendEntry } from '@/features/dynamic-form';
import { lossOf } from '@/flows/lost-form';
import type { FormDefinition, FormStepReply } from '@/records/form';
import { MemberSession } from '@/session/member-session';
import type { FirstSignInParams } from '../routes';
import { accountNameIn } from '../sign-up/details';
import type { Progress } from '../sign-up/open-account';
import { signInNewMember } from '../steps/new-member';
import { enteredIn, type SentForm, signInAsSent } from '../steps/sent-form';

type Code = Pick<FirstSignInParams, 'otpToken' | 'otpTarget'>;
type Entry = Parameters<typeof sendEntry>[0];

/** Every request of this form contains the one-time code, whether its fields do or not. */
function withCode({ params = {}, ...entry }: Entry, { otpToken = '', otpTarget = '' }: Code): Entry {
  const otpVerify = { ...(params.otpVerify as object | undefined), token: otpToken, target: otpTarget };
  return { ...entry, params: { ...params, otpVerify } };
}

export const sendStep = (form: FormDefinition, step: number, code: Code): Promise<FormStepReply> =>
  sendEntry(withCode(FormViewHelpers.getStepData(form, step)[0], code));

/**
 * Submits the last step and the whole form, and signs in with the new e-mail address, or without one with the mobile
 * number. Once the membership is complete, a further call only signs in.
 */
export async function completeMembership(
  form: FormDefinition,
  step: number,
  code: Code,
  progress: Progress,
): Promise<string> {
  const [own, whole] = FormViewHelpers.getStepData(form, step);
  const { password } = (own.params ?? {}) as Record<string, string | undefined>;
  const username = accountNameIn(form, whole?.params ?? {});
  if (!username || !password || !whole?.api) throw new Error('The form does not end with an account and a password');
  const signIn = () => signInNewMember(username, password).then(() => username);
  // A member who kept their password can sign in either way, but stays a temporary customer if the form never arrived.
  const signInComplete = async () => {
    await signIn();
    if (MemberSession.getUser()?.tempCustomer) throw new Error('The membership is still not complete');
  };

  const earlier = progress.sent;
  if (earlier && (await signInAsSent(earlier, form))) {
    progress.sent = { ...earlier, loss: undefined };
    return earlier.username;
  }
  // The last step is sent twice: once as a step, and once to prepare the whole form.
  await sendStep(form, step, code);
  await sendStep(form, step, code);
  const now: SentForm = { username, signIn, entered: enteredIn(form) };
  await sendEntry(withCode(whole, code)).catch((failure: unknown) => {
    const loss = lossOf(failure);
    progress.sent = loss && { ...now, signIn: signInComplete, loss };
    throw failure;
  });
  progress.sent = now;
  return signIn();
}
