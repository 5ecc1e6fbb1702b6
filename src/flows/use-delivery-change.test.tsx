import { NavigationContext } from '@react-navigation/native';
import { recordingStore } from '@test/recording-store';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useDeliveryChange } from './use-delivery-change';

test.each([true, false])('moves on only from a page that is still in front: %s', async (isInFront) => {
  recordingStore();
  const navigation = { isFocused: jest.fn(() => true) };
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation as never}>{children}</NavigationContext>
  );
  const { result } = renderHook(useDeliveryChange, { wrapper });
  const moveOn = jest.fn();
  let answer = () => {};
  const change = result.current(() => new Promise<void>((resolve) => (answer = resolve)), moveOn);
  navigation.isFocused.mockReturnValue(isInFront);
  answer();
  await act(() => change);
  expect(moveOn).toHaveBeenCalledTimes(isInFront ? 1 : 0);
});
