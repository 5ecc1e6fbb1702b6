import { fireEvent, render, screen } from '@testing-library/react-native';
import { Theme } from '@/ui/tokens/design-tokens';
import { ServiceAndEventComponent } from './ServiceAndEventComponent';

test('a swipe changes the tab; each known one shows its own entries, an unknown one none', () => {
  const data = ['beautyCourse', 'promotionEvent', 'other'].map((key) => ({
    key,
    title: key,
    event: [{ index: 0, title: `Entry of ${key}`, details: '' }],
  }));
  render(<ServiceAndEventComponent data={data} />);
  const entry = screen.getByText(/^Entry/);
  const swipeTo = (page: number) =>
    fireEvent.scroll(entry, { nativeEvent: { contentOffset: { x: page * Theme.deviceWidth } } });
  expect(entry).toHaveTextContent('Entry of beautyCourse');
  swipeTo(1);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('promotionEvent');
  expect(screen.getByText(/^Entry/)).toHaveTextContent('Entry of promotionEvent');
  swipeTo(2);
  expect(screen.queryByText(/^Entry/)).toBeNull();
});
