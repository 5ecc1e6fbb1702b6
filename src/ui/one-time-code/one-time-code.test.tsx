import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { SMSCountDownButton } from './SMSCountDownButton';
import { useOneTimeCode } from './use-one-time-code';
import { VerificationCodeInput } from './VerificationCodeInput';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (span: number) => act(() => jest.advanceTimersByTime(span));

/** The hook, with a backend that the test answers for. */
function codeRequests() {
  const calls: { resolve: (reply: object) => void; reject: (error: unknown) => void }[] = [];
  const handlers = { onSent: jest.fn(), onFailure: jest.fn() };
  const send = () => new Promise<object>((resolve, reject) => calls.push({ resolve, reject }));
  const { result, unmount } = renderHook(() => useOneTimeCode(send, handlers));
  const pressTwice = () => act(() => void [result.current.request(), result.current.request()]);
  const answer = (reply: object) => act(async () => calls.at(-1)?.resolve(reply));
  return { calls, result, unmount, pressTwice, answer, ...handlers };
}

test.each([
  [90_500, 91],
  ['30000', 31],
  [undefined, 61],
])('one request at a time, and with the duration %s the next after %i seconds', async (smsTimespan, seconds) => {
  const { calls, result, pressTwice, answer } = codeRequests();
  pressTwice();
  await answer({ smsTimespan });
  expect(result.current).toMatchObject({ secondsLeft: seconds, canRequest: false });
  pass(seconds * 1000 - 1);
  pressTwice();
  expect(calls).toHaveLength(1);
  pass(1);
  expect(result.current.canRequest).toBe(true);
  pressTwice();
  expect(calls).toHaveLength(2);
});

test('a failed resend keeps the code that was sent and allows a retry', async () => {
  const { calls, result, pressTwice, answer, onFailure } = codeRequests();
  pressTwice();
  await answer({ token: 'first', smsTimespan: 0 });
  pass(1000);
  pressTwice();
  await act(async () => calls[1]?.reject('limit'));
  expect(result.current).toMatchObject({ reply: { token: 'first' }, error: 'limit', canRequest: true });
  expect(onFailure.mock.calls).toEqual([['limit']]);
});

test('a response is ignored after a reset and after the screen has closed', async () => {
  const { result, pressTwice, answer, unmount, onSent } = codeRequests();
  pressTwice();
  act(() => result.current.reset());
  await answer({ token: 'for the old number' });
  expect(result.current).toMatchObject({ reply: undefined, canRequest: true });
  pressTwice();
  unmount();
  await answer({});
  expect(onSent).not.toHaveBeenCalled();
});

test('the countdown button reads its duration once and ends a second after 00:00', () => {
  const end = jest.fn();
  render(<SMSCountDownButton smsTimespan={90_500} endSMSCountDown={end} />);
  screen.rerender(<SMSCountDownButton smsTimespan={5000} endSMSCountDown={end} />);
  expect(screen.getByText('01:30')).toBeTruthy();
  pass(90_000);
  expect(screen.getByText('00:00')).toBeTruthy();
  expect(end).not.toHaveBeenCalled();
  pass(1000);
  expect(end).toHaveBeenCalledTimes(1);
});

test('the entry accepts a pasted code once, rejects a seventh digit, and can be cleared', () => {
  const onCodeChange = jest.fn();
  render(<VerificationCodeInput onCodeChange={onCodeChange} />);
  fireEvent.changeText(screen.getByDisplayValue(''), '123 456');
  fireEvent.changeText(screen.getByDisplayValue('123456'), '1234567');
  screen.rerender(<VerificationCodeInput onCodeChange={onCodeChange} shouldFlushInput />);
  expect(screen.getByDisplayValue('')).toBeTruthy();
  expect(onCodeChange.mock.calls).toEqual([['123456']]);
});

test('the labelled field shows the error of its code', () => {
  render(
    <VerificationCodeInput formId="mobileForgottenPasswordByMemberInfoForm" customConstraint={() => 'Too short'} />,
  );
  fireEvent.changeText(screen.getByDisplayValue(''), '12');
  fireEvent(screen.getByDisplayValue('12'), 'blur');
  expect(screen.getByText('Too short')).toBeTruthy();
});
