import { recordingStore } from '@test/recording-store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CategoryKeywords } from './CategoryKeywords';

test('a keyword whose request was replaced does not block the next press', () => {
  const store = recordingStore({ store: { region: 'tvyid', language: 'en-ID' } });
  const onFound = jest.fn();
  const keywords = ['rose', 'aloe'].map((word) => ({ original: word, display: word }));
  render(<CategoryKeywords relatedKeywords={{ categoryCode: 'C', keywords }} onFound={onFound} />);
  fireEvent.press(screen.getByRole('button', { name: 'rose' }));
  // The service only answers the latest request: this one is never answered.
  fireEvent.press(screen.getByRole('button', { name: 'aloe' }));
  const { data, success } = store.last('GET_CATEGORY_TAG_PRODUCT');
  expect(data.originalKeyword).toBe('aloe');
  act(() => success({ _id: '1', base_products: ['BP_1'] }));
  expect(onFound).toHaveBeenCalledWith({ original: 'aloe', display: 'aloe', _id: '1' }, ['BP_1']);
});
