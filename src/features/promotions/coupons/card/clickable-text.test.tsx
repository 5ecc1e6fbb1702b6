import { fireEvent, render, screen } from '@testing-library/react-native';
import { Colors } from '@/ui/tokens/design-tokens';
import { ClickableText } from './ClickableText';

test('the colour changes with the first press, and every press is reported', () => {
  const onClick = jest.fn();
  render(<ClickableText content="More" style={{ color: 'red' }} onClick={onClick} />);
  const text = screen.getByRole('button', { name: 'More' });
  expect(text).toHaveStyle({ color: Colors.secondary });
  for (const presses of [1, 2]) {
    fireEvent.press(text);
    expect(text).toHaveStyle({ color: Colors.deepPurple });
    expect(onClick).toHaveBeenCalledTimes(presses);
  }
});
