import { act, renderHook } from '@testing-library/react-native';
import { loadDefinition, sendEntry } from '@/features/dynamic-form';
import { useUpgradeToken } from './use-upgrade-token';

jest.mock('@/features/dynamic-form', () => ({ loadDefinition: jest.fn(), sendEntry: jest.fn() }));
jest.mock('@/features/registration', () => ({ showRegistrationFailure: jest.fn() }));

test('a link that is followed again leads on again, but is verified once', async () => {
  jest.mocked(loadDefinition).mockResolvedValue({ submit: '/verify', requestMethod: 'POST' });
  const onVerified = jest.fn();
  const link = { upgradeToken: 'one' };
  const page = renderHook((params: { upgradeToken: string }) => useUpgradeToken('form', params, onVerified), {
    initialProps: link,
  });
  const follow = (params: { upgradeToken: string }) => act(async () => page.rerender(params));
  await follow(link);
  expect(onVerified).toHaveBeenCalledTimes(1);
  await follow({ upgradeToken: 'one' });
  expect([onVerified, sendEntry].map((called) => jest.mocked(called).mock.calls.length)).toEqual([2, 1]);
  await follow({ upgradeToken: 'two' });
  expect(sendEntry).toHaveBeenCalledTimes(2);
});
