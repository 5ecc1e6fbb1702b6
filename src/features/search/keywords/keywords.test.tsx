/*
 * Tests the stored history, the three keyword panels and the calculation of fitting tags. A small
 * Redux store stands in for the app's: it fixes the market and records each action, so a test can
 * answer a request by calling the success callback of the last one. History tests go through the
 * storage modules and compare the whole stored object, which shows that other markets are left
 * alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { legacy_createStore } from 'redux';
import { KeyValue } from '@/platform/key-value';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { type RootState, rootReducer } from '@/store/root-reducer';
import { SearchGuessYouWantToSearch } from './SearchGuessYouWantToSearch';
import { SearchHistoryKeyword } from './SearchHistoryKeyword';
import { SearchTopTenKeyword } from './SearchTopTenKeyword';
import { searchHistory } from './search-history';
import { type TagBox, tagsThatFit } from './tags-that-fit';
import { useGuesses } from './use-keywords';

jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));

const requests: AppAction[] = [];
/**
 * Builds a state from the real reducer's defaults and makes it current. The store part is spread
 * last, so the region given here wins over anything in the extra state.
 */
const inMarket = (region: string, state: object = {}) => {
  const start = rootReducer(undefined, { type: 'start' });
  const store = legacy_createStore(
    (before: RootState | undefined, action: AppAction) => {
      // Actions are noted but change nothing. Redux's own first action lands here too, and the
      // list is shared by all tests, so only its last entry is of use.
      requests.push(action);
      return before ?? start;
    },
    { ...start, ...state, store: { ...start.store, region, language: 'en-HK' } } as RootState,
  );
  currentStore.keep(store as never);
};

describe('search history', () => {
  const key = StorageKey.SEARCH_HISTORY_HOTKEYWORD;
  const stored = async () => JSON.parse((await LocalStorage.getItem(key)) ?? 'null');

  test('newest first, without duplicates, separate for each market, and none lost between pages', async () => {
    // This text is not JSON: loading has to give an empty list and leave an empty object in its
    // place.
    await LocalStorage.saveItem(key, 'no record');
    inMarket('tvysg');
    expect(await searchHistory.load()).toEqual([]);
    expect(await stored()).toEqual({});
    await searchHistory.add('yuzu');
    inMarket('tvyhk');
    // The four calls start without waiting for one another, yet no text may be lost. The second
    // "a" is not added again and does not move to the front, while "A" counts as a different text.
    await Promise.all(['a', 'b', 'A', 'a'].map(searchHistory.add));
    expect(await stored()).toEqual({ tvysg: ['yuzu'], tvyhk: ['A', 'b', 'a'] });
    await searchHistory.clear();
    expect(await stored()).toEqual({ tvysg: ['yuzu'], tvyhk: [] });
  });

  test('a failed read does not delete the history of any market', async () => {
    await LocalStorage.saveItem(key, '{"tvysg":["yuzu"],"tvyhk":["a"]}');
    inMarket('tvyhk');
    const failure = new Error('The storage is busy');
    // Two failures are queued, so that both the load and the add below meet one. The add must then
    // write nothing: saving a list built on a failed read would wipe both markets.
    jest.spyOn(KeyValue, 'read').mockRejectedValueOnce(failure).mockRejectedValueOnce(failure);
    expect(await searchHistory.load()).toEqual([]);
    await searchHistory.add('b');
    expect(await stored()).toEqual({ tvysg: ['yuzu'], tvyhk: ['a'] });
  });

  test('the panel shows the six newest searches, and a press repeats one', () => {
    const search = jest.fn();
    const texts = ['1', '2', '3', '4', '5', '6', '7'];
    render(<SearchHistoryKeyword historyHotKeyword={texts} searchProcess={search} clearHistory={jest.fn()} />);
    // Of seven texts the last is beyond the limit of six.
    expect(screen.queryByText('7')).toBeNull();
    fireEvent.press(screen.getByText('6'));
    expect(search).toHaveBeenCalledWith('6');
    screen.rerender(<SearchHistoryKeyword historyHotKeyword={[]} searchProcess={search} clearHistory={jest.fn()} />);
    expect(screen.toJSON()).toBeNull();
  });
});

test('the first three keywords are listed first, in the order of the response, and a press searches each', () => {
  const search = jest.fn();
  const keywords = [4, 2, 1, 3].map((rank) => ({ rank, modifykeyword: `word ${rank}` }));
  // The fifth entry has no word. Its button is pressed like the others, but only four searches are
  // expected.
  render(<SearchTopTenKeyword keywords={[...keywords, { rank: 5 }]} searchProcess={search} />);
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(search.mock.calls.flat()).toEqual(['word 2', 'word 1', 'word 3', 'word 4']);
});

/**
 * Joins the hook to the panel as a screen would; nothing is drawn until the hook has keywords.
 */
function Guesses({ onPressItem }: { onPressItem: (keyword: string) => void }) {
  const keywords = useGuesses();
  return keywords && <SearchGuessYouWantToSearch keywords={keywords} onPressItem={onPressItem} />;
}

test('three keywords of the current language are shown, and more on request', () => {
  inMarket('tvyhk', { app: { buConfigList: { tvyhk: { SEARCH: { GUESS_YOU_WANT_ENABLE: true } } } } });
  const onPressItem = jest.fn();
  const all = ['Serum', 'Mask', 'Toner', 'Balm'];
  render(<Guesses onPressItem={onPressItem} />);
  // Filters the full list, so the result is in the order of that list and says nothing about the
  // order of the chips.
  const shown = () => all.filter((name) => screen.queryByRole('button', { name }));
  expect(screen.toJSON()).toBeNull();
  // Plays the server's answer. The store's language is en-HK, so the English list must be chosen;
  // with the other one none of the four names would be found.
  act(() => requests.at(-1)?.onSuccess({ reference_keyword_zh_hk: ['x'], Reference_Keyword_EN: all }));
  expect(shown()).toHaveLength(3);

  const chance = jest.spyOn(Math, 'random');
  // Fixes the random number and asks for a new draw. With four words and three places one is left
  // out: the last at 0, the first at 0.99.
  const drawnBy = (value: number) => {
    chance.mockReturnValue(value);
    fireEvent.press(screen.getByTestId('buttonGuessYouWantToSearchChange'));
    return shown();
  };
  expect(drawnBy(0)).toEqual(['Serum', 'Mask', 'Toner']);
  expect(drawnBy(0.99)).toEqual(['Mask', 'Toner', 'Balm']);
  chance.mockRestore();
  fireEvent.press(screen.getByText('Balm'));
  expect(onPressItem).toHaveBeenCalledWith('Balm');
});

// Each case gives the tags as x, y and width, then the width of the last tag and the expected
// count, in a block 200 wide. In the third case the second row ends at 190, and 190 + 10 + 60 is
// too wide; without its second tag, 90 + 10 + 60 = 160 fits, so two tags stay. In the first case
// everything is within two rows and no last tag is needed.
test.each<[string, number[][], number, number]>([
  [
    'two rows',
    [
      [0, 0, 100],
      [110, 0, 100],
      [0, 40, 200],
    ],
    60,
    3,
  ],
  [
    'a third row: the last tag stands behind the second row',
    [
      [0, 0, 200],
      [0, 40, 100],
      [0, 80, 200],
    ],
    60,
    2,
  ],
  [
    'the last tag pushes one out',
    [
      [0, 0, 200],
      [0, 40, 90],
      [100, 40, 90],
      [0, 80, 200],
    ],
    60,
    2,
  ],
  [
    'the last tag has the second row to itself',
    [
      [0, 0, 200],
      [0, 40, 190],
      [0, 80, 200],
    ],
    60,
    1,
  ],
])('tags that fit: %s', (_case, tags, last, expected) => {
  const boxes = tags.map(([x, y, width]) => ({ x, y, width, height: 30 }) as TagBox);
  expect(tagsThatFit(boxes, last, 10, { width: 200, height: 80 })).toBe(expected);
});
