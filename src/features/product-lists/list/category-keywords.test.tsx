import { recordingStore } from '@test/recording-store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CategoryKeywords } from './CategoryKeywords';

test('a keyword is ignored while another one loads, and works after a request that got no answer', () => {
  const store = recordingStore({ store: { region: 'tvyid', language: 'en-ID' } });
  const onFound = jest.fn();
  const keywords = ['rose', 'aloe'].map((word) => ({ original: word, display: word }));
  render(<CategoryKeywords relatedKeywords={{ categoryCode: 'C', keywords }} onFound={onFound} />);
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  const asked = () => store.last('GET_CATEGORY_TAG_PRODUCT');
  press('rose');
  press('aloe');
  expect(asked().data.originalKeyword).toBe('rose');

  asked().onEnd();
  press('aloe');
  act(() => asked().success({ _id: '1', base_products: ['BP_1'] }));
  expect(onFound).toHaveBeenCalledWith({ original: 'aloe', display: 'aloe', _id: '1' }, ['BP_1']);
});
