import { recordingStore } from '@test/recording-store';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { TabBar } from './TabBar';

test('with three tabs, pressing Home again scrolls up and Account reloads when it is shown', () => {
  const store = recordingStore();
  const navigation = { emit: () => ({ defaultPrevented: false }), navigate: jest.fn() };
  const routes = ['Home', 'Cart', 'Account'].map((name) => ({ key: name, name }));
  const bar = (index: number) => {
    const props = {
      state: { index, routes },
      descriptors: {},
      navigation,
      insets: { bottom: 0 },
    } as unknown as ComponentProps<typeof TabBar>;
    return (
      <Provider store={store}>
        <TabBar {...props} />
      </Provider>
    );
  };
  render(bar(0));
  fireEvent.press(screen.getByRole('tab', { name: 'Home' }));
  expect(store.getState().home.homeScrollToTopFromDoublePressTab).toBe(true);
  expect(navigation.navigate).not.toHaveBeenCalled();

  for (const index of [1, 2, 2]) screen.rerender(bar(index));
  expect(store.requests('MY_ACCOUNT_INIT')).toHaveLength(1);
});
