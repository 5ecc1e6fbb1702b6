import { act, renderHook } from '@testing-library/react-native';
import { decoded } from '@/basics/decoded';
import { dispatch } from '@/store/current-store';
import { asWords, codesAsText } from '../search-text';
import { matchedParts, suggestionGroups } from './suggestion-groups';
import { useAutocomplete } from './use-autocomplete';

jest.mock('@/store/current-store', () => ({ ...jest.requireActual('@/store/current-store'), dispatch: jest.fn() }));

test('quick typing sends one request; suggestions stay until newer ones arrive, and older ones are dropped', () => {
  jest.useFakeTimers();
  const asked = () => jest.mocked(dispatch).mock.calls.map(([action]) => action as Record<string, unknown>);
  const answer = (at: number, term: string) =>
    act(() => void (asked()[at] as { success: (reply: object) => void }).success({ suggestions: [{ term }] }));
  const { result, rerender } = renderHook((text: string) => useAutocomplete(text, 1000), { initialProps: 'l' });
  jest.advanceTimersByTime(900);
  rerender('li');
  jest.advanceTimersByTime(1000);
  rerender('lip');
  jest.advanceTimersByTime(1000);
  expect(asked().map(({ term }) => term)).toEqual(['li', 'lip']);

  answer(1, 'lipstick');
  answer(0, 'liner');
  rerender('lips');
  expect(result.current).toEqual({ text: 'lip', reply: { suggestions: [{ term: 'lipstick' }] } });
  jest.useRealTimers();
});

test('suggestions keep their order, without empty groups or duplicates', () => {
  const groups = suggestionGroups({
    products: [{ name: 'Rose Lipstick' }, { name: 'Rose Lipstick' }, {}],
    facets: [
      { code: 'category', values: [{ name: 'Lips' }] },
      { code: 'productBrandCode', values: [] },
    ],
    suggestions: [{ term: 'lipstick' }, {}],
  });
  expect(groups.map(({ names }) => names)).toEqual([['lipstick'], ['Lips'], ['Rose Lipstick']]);
});

test.each([
  ['Rose Lipstick', 'lip', 'Rose [Lip]stick'],
  ['Lip', 'LIP', '[Lip]'],
  ['保濕精華', '精華', '保濕[精華]'],
  ['Toner', '(', 'Toner'],
])('%s under "%s" reads %s', (name, typed, expected) => {
  const parts = matchedParts(name, typed).map(({ value, isHighlighted }) => (isHighlighted ? `[${value}]` : value));
  expect(parts.join('')).toBe(expected);
});

test('texts from the backend are never interpreted as markup', () => {
  expect(asWords('cream:price-asc:category:hair')).toBe('cream price-asc category hair');
  expect(['50% off', 'rose%20toner'].map(decoded)).toEqual(['50% off', 'rose toner']);
  expect(codesAsText('A1,B2')).toBe('BP_A1 BP_B2');
});
