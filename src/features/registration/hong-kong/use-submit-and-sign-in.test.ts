import { renderHook } from '@testing-library/react-native';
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

/** A form whose submissions have these results, one after the other. */
function formThatEnds(...results: object[]) {
  const submit = jest.fn(async ({ amendBody }) => {
    amendBody({}, true);
    return results.shift();
  });
  const [onAccepted, onSignedIn] = [jest.fn(), jest.fn()];
  const options = { credentialsOf: () => credentials, onAccepted, onSignedIn };
  const { result } = renderHook(() => useSubmitAndSignIn({ submit } as unknown as FormModel, options));
  return { press: result.current, submit, onAccepted, onSignedIn };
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
  expect(onSignedIn.mock.calls).toEqual([[credentials]]);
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
