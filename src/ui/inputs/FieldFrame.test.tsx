import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Input } from './Input';

jest.mock('../tokens/screen-dimensions', () => ({ initialWindow: { width: 590, height: 900 }, ScreenDimensions: {} }));

test.each(['', '6123'])('in a wide window the line of a label holds its letters: above "%s"', (value) => {
  render(<Input label="Number" value={value} />);
  const { fontSize = 0, lineHeight = 0 } = StyleSheet.flatten(screen.getByText('Number', { hidden: true }).props.style);
  expect(fontSize).toBeGreaterThan(18);
  expect(lineHeight / fontSize).toBeGreaterThan(1.2);
});
