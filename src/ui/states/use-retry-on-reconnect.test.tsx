import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { NetworkStatus } from '@/platform/connectivity';
import { useRetryOnReconnect } from './use-retry-on-reconnect';

test('a covered page waits until it is in front again', () => {
  let report: (isConnected: boolean) => void = () => undefined;
  jest.spyOn(NetworkStatus, 'onChange').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  let isFocused = false;
  let focus = (): void => undefined;
  const addListener = (_: string, listener: () => void) => {
    focus = listener;
  };
  const navigation = { isFocused: () => isFocused, addListener } as never;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  );
  const retry = jest.fn();
  renderHook(() => useRetryOnReconnect(retry), { wrapper });

  for (const isConnected of [false, true]) act(() => report(isConnected));
  expect(retry).not.toHaveBeenCalled();
  isFocused = true;
  act(focus);
  expect(retry).toHaveBeenCalledTimes(1);
});
