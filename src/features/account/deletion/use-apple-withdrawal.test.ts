import { act, renderHook } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';
import { confirm } from '@/alerts/confirm';
import { AppleSignInHelper } from '@/features/login';
import { MemberSession } from '@/session/member-session';
import { useAppleWithdrawal } from './use-apple-withdrawal';

jest.mock('@/alerts/confirm', () => ({ confirm: jest.fn(async () => true) }));
jest.mock('@/features/login', () => ({ AppleSignInHelper: { getCredentialState: jest.fn() } }));

function openPage(network: string) {
  jest.spyOn(MemberSession, 'getUserProfile').mockReturnValue({ socialMediaLogins: [{ type: network }] });
  const opened = jest.spyOn(Linking, 'openSettings').mockClear().mockResolvedValue();
  const listening = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const proceed = jest.fn();
  const { result } = renderHook(() => useAppleWithdrawal(proceed));
  const comeBack = (state?: 'authorised' | 'withdrawn') => {
    jest.mocked(AppleSignInHelper.getCredentialState).mockResolvedValue(state);
    return act(async () => listening.mock.lastCall?.[1]('active'));
  };
  return { submit: () => result.current(), comeBack, opened, proceed };
}

test('a member without an Apple account continues directly', () => {
  const { submit, opened, proceed } = openPage('FACEBOOK');
  submit();
  expect(proceed).toHaveBeenCalledTimes(1);
  expect(opened).not.toHaveBeenCalled();
});

test.each(['withdrawn', undefined] as const)(
  'an Apple member continues only after the settings (%s)',
  async (state) => {
    const { submit, comeBack, opened, proceed } = openPage('APPLE');
    jest.mocked(confirm).mockResolvedValueOnce(false);
    await submit();
    expect(opened).not.toHaveBeenCalled();
    await submit();
    await comeBack('authorised');
    // The shopper does not return from the settings here.
    await comeBack(state);
    expect(proceed).not.toHaveBeenCalled();

    await submit();
    await comeBack(state);
    expect(opened).toHaveBeenCalledTimes(2);
    expect(proceed).toHaveBeenCalledTimes(1);
  },
);
