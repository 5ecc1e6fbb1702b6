import { inMarket } from '@test/in-market';
import { render, screen } from '@testing-library/react-native';
import { I18n } from '@/config/language/i18n';
import { highlightedParts } from '@/rules/product/highlighted-parts';
import { HitCountText, type HitStats, HitStatsContext } from './HitCountText';

test.each<[string, object, string]>([
  [
    'a match at the start',
    { name: 'Lipstick', _highlightResult: { name: { value: '<em>Lip</em>stick' } } },
    '[Lip]stick',
  ],
  ['two matches', { _highlightResult: { name: { value: 'a <em>b</em> c <em>d</em>' } } }, 'a [b] c [d]'],
  ['no marks for the field', { name: 'Lipstick', _highlightResult: {} }, 'Lipstick'],
  ['no such field', {}, ''],
])('%s', (_case, hit, expected) => {
  const parts = highlightedParts({ attribute: 'name', hit });
  expect(parts.map(({ value, isHighlighted }) => (isHighlighted ? `[${value}]` : value)).join('')).toBe(expected);
});

beforeAll(async () => {
  inMarket('tvysg');
  await I18n.setI18nConfig();
});

test.each<[HitStats | undefined, boolean, string | null]>([
  [{ nbHits: 0 }, false, '0 items'],
  [{ nbHits: 0 }, true, '(0 out of 0)'],
  [{ nbHits: 3 }, true, '(3 out of 3)'],
  [{ nbHits: 120 }, true, '(4 out of 120)'],
  [{ nbHits: 120, nbSortedHits: 7, areHitsSorted: true }, false, '7 items'],
  [undefined, false, null],
])('the count of %p, matching %p', (stats, isMatchingProduct, expected) => {
  render(
    <HitStatsContext.Provider value={stats}>
      <HitCountText isMatchingProduct={isMatchingProduct} />
    </HitStatsContext.Provider>,
  );
  if (expected) expect(screen.getByText(expected)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});
