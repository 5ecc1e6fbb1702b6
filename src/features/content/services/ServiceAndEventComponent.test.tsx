import { fireEvent, render, screen } from '@testing-library/react-native';
import { ServiceAndEventComponent } from './ServiceAndEventComponent';

test('each known tab shows its own entries, an unknown one none', () => {
  const data = ['beautyCourse', 'promotionEvent', 'other'].map((key) => ({
    key,
    title: key,
    event: [{ index: 0, title: `Entry of ${key}`, details: '' }],
  }));
  render(<ServiceAndEventComponent data={data} />);
  expect(screen.getByText(/^Entry/)).toHaveTextContent('Entry of beautyCourse');
  fireEvent.press(screen.getByText('promotionEvent'));
  expect(screen.getByText(/^Entry/)).toHaveTextContent('Entry of promotionEvent');
  fireEvent.press(screen.getByText('other'));
  expect(screen.queryByText(/^Entry/)).toBeNull();
});
