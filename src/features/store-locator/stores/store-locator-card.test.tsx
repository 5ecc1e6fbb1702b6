import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { StoreRecord } from '@/records/store';
import { StoreLocatorCard } from './StoreLocatorCard';

test('opens at the chosen store on a phone, which reports the size of the list before those of its cards', () => {
  jest.useFakeTimers();
  const stores = [...Array(12).keys()].map((at) => ({ name: `${at}`, displayName: `Store ${at}` }) as StoreRecord);
  render(<StoreLocatorCard dataList={stores} storeDetailIndex={8} />);
  const scrollTo = jest.spyOn(screen.UNSAFE_getByType(ScrollView).instance, 'scrollTo');
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'contentSizeChange', 375, 1200);
  screen.getAllByTestId('store-card').forEach((card, at) => {
    const layout = { x: 0, y: at * 100, width: 375, height: 100 };
    fireEvent(card, 'layout', { nativeEvent: { layout } });
  });
  act(() => jest.runAllTimers());
  expect(scrollTo.mock.calls).toEqual([[{ y: 800, animated: false }]]);
});
