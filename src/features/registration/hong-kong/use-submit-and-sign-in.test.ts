import { act, renderHook } from '@testing-library/react-native';
import { Dialogs } from '@/alerts/dialogs';
import type { FormModel } from '@/features/dynamic-form';
import { dropTokens } from '@/navigation/sign-in';
import { MemberSession } from '@/session/member-session';
import { showRegistrationFailure } from '../steps/failures';
import { signInNewMember } from '../steps/new-member';
import { useSubmitAndSignIn } from './use-submit-and-sign-in';

jest.mock('@/navigation/sign-in');
jest.mock('../steps/failures');
jest.mock('../steps/new-member', () => ({ ...jest.requireActual('../steps/new-member'), signInNewMember: jest.fn() }));

const credentials = { username: 'lin@example.com', password: 'Shopping1' };
const done = { status: 'done' };
const lost = { status: 'refused', error: new Error('No answer') };
const refused = { status: 'refused', error: { error: { response: { status: 400 } } } };

const filledWith = (email: string) => ({ steps: [{ fields: [{ name: 'email', inputValue: email }] }] });

/** A form whose submissions have these results, one after the other. */
function formThatEnds(...results: object[]) {
  const submit = jest.fn(async ({ amendBody }) => {
    amendBody({}, true);
    return results.shift();
  });
  const [onAccepted, onSignedIn] = [jest.fn(), jest.fn()];
  const form = { submit, definition: filledWith(credentials.username) };
  const credentialsOf = () => ({ ...credentials, username: form.definition.steps[0]?.fields[0]?.inputValue ?? '' });
  const options = { credentialsOf, onAccepted, onSignedIn };
  const { result } = renderHook(() => useSubmitAndSignIn(form as unknown as FormModel, options));
  return { press: () => act(() => result.current()), form, submit, onAccepted, onSignedIn };
}

beforeEach(() => jest.resetAllMocks());
afterEach(() => jest.restoreAllMocks());

test.each([
  { case: 'its answer was lost', first: lost, isFirstSignInRefused: false, sendings: 1, signIns: 1 },
  { case: 'it never arrived', first: lost, isFirstSignInRefused: true, sendings: 2, signIns: 2 },
  { case: 'it was refused', first: refused, isFirstSignInRefused: false, sendings: 2, signIns: 1 },
])('a second press ends a form once when $case', async ({ first, isFirstSignInRefused, sendings, signIns }) => {
  if (isFirstSignInRefused) jest.mocked(signInNewMember).mockRejectedValueOnce({ err: 'login.400.bad.credentials' });
  const { press, submit, onAccepted, onSignedIn } = formThatEnds(first, done);
  await press();
  expect(onSignedIn).not.toHaveBeenCalled();
  await press();
  expect(submit).toHaveBeenCalledTimes(sendings);
  expect(signInNewMember).toHaveBeenCalledTimes(signIns);
  expect(onAccepted).toHaveBeenCalledTimes(1);
  expect(onSignedIn.mock.calls).toEqual([[expect.objectContaining({ username: credentials.username })]]);
});

test.each([
  { case: 'the first one was accepted', isOpen: true, seconds: 0, openedFor: credentials.username, sendings: 1 },
  { case: 'the backend may still be at work on the first', isOpen: false, seconds: 60, sendings: 1 },
  { case: 'the first never arrived', isOpen: false, seconds: 91, openedFor: 'lin.ho@example.com', sendings: 2 },
])('a form that is corrected after a lost answer, when $case', async ({ isOpen, seconds, openedFor, sendings }) => {
  const alert = jest.spyOn(Dialogs, 'showLocalWithTitle').mockReturnValue();
  const { press, form, submit, onSignedIn } = formThatEnds(lost, done);
  await press();
  const pressedAt = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(pressedAt + seconds * 1000);
  if (!isOpen) jest.mocked(signInNewMember).mockRejectedValueOnce({ err: 'login.400.bad.credentials' });
  form.definition = filledWith('lin.ho@example.com');
  await press();
  expect(submit).toHaveBeenCalledTimes(sendings);
  expect(onSignedIn.mock.calls.map(([{ username }]) => username)).toEqual(openedFor ? [openedFor] : []);
  expect(alert).toHaveBeenCalledTimes(isOpen ? 1 : 0);
  expect(showRegistrationFailure).toHaveBeenCalledTimes(openedFor ? 0 : 1);
});

test('while the sign-in gets no answer either, the form is not sent again', async () => {
  jest.mocked(signInNewMember).mockRejectedValueOnce({ err: 'general_default_error_message' });
  const { press, submit, onSignedIn } = formThatEnds(lost);
  await press();
  await press();
  expect(showRegistrationFailure).toHaveBeenCalledWith(lost.error);
  await press();
  expect(submit).toHaveBeenCalledTimes(1);
  expect(onSignedIn).toHaveBeenCalledTimes(1);
});

test('a temporary customer who still is one after the form is told so, and stays a guest', async () => {
  jest.spyOn(MemberSession, 'getUser').mockReturnValue({ tempCustomer: true });
  const { press, onSignedIn } = formThatEnds(done);
  await press();
  expect(dropTokens).toHaveBeenCalled();
  expect(showRegistrationFailure).toHaveBeenCalled();
  expect(onSignedIn).not.toHaveBeenCalled();
});
