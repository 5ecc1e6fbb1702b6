import { recordingStore } from '@test/recording-store';
import { readPreviousLogin } from '@/platform/previous-login';
import { currentStore } from '@/store/current-store';
import { LoginRegisterFlow as Flow } from './login-register-flow';

jest.mock('@/platform/previous-login', () => ({ readPreviousLogin: jest.fn() }));

const user = () => currentStore.state()?.user;
const stack = (...names: string[]) => ({ routes: names.map((name) => ({ name, params: { of: name } })) });

beforeEach(() => recordingStore());

test('what is to follow the sign-in can be set, read and cleared', () => {
  const resume = jest.fn();
  Flow.setFinishCallback(resume);
  Flow.setAfterLoginToPage('Cart');
  Flow.updateBackToHomeStatus(true);
  expect([Flow.getFinishCallback(), Flow.getAfterLoginToPage(), user()?.backToHome]).toEqual([resume, 'Cart', true]);
  Flow.setFinishCallback(null);
  Flow.setAfterLoginToPage();
  Flow.updateBackToHomeStatus(false);
  expect([Flow.getFinishCallback(), Flow.getAfterLoginToPage(), user()?.backToHome]).toEqual([null, undefined, false]);
  expect(resume).not.toHaveBeenCalled();
});

test('the page below the first page of the sign-in is the one to return to', () => {
  Flow.specialHandleCheckLoginFlow(stack('Main', 'Inbox'), user()?.screenParams);
  Flow.specialHandleCheckLoginFlow(stack('Main', 'Inbox', 'Registers', 'Login'), user()?.screenParams);
  expect([user()?.screenState, user()?.screenParams]).toEqual([{ name: 'Inbox' }, { of: 'Inbox' }]);
});

test.each([undefined, { result: { xToken: 'token', enableTouchId: true } }, { error: { message: 'unreadable' } }])(
  'the sign-in of the previous app is handed over once: %j',
  async (login) => {
    jest.mocked(readPreviousLogin).mockResolvedValue(login);
    const callback = jest.fn();
    Flow.getApp2LoginInfo(callback);
    await Promise.resolve();
    expect(callback.mock.calls).toEqual([[login]]);
  },
);
