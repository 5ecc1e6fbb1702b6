import { type ComponentProps, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlgoliaInsights } from '@/analytics/algolia-insights';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { ProductGrid } from '@/features/product-lists';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';
import { Chip } from '@/ui/inputs/Chip';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonTiles } from '@/ui/states/Skeleton';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { KeywordPanel } from '../../keywords/KeywordPanel';
import { NothingFound } from '../../NothingFound';
import { HighlightText } from '../HighlightText';
import { HitCountText, HitStatsContext } from '../HitCountText';
import { hitList } from '../hit-list';
import type { HostedIndex } from '../hosted-index';
import { findAhead } from './find-ahead';

interface Props {
  index: HostedIndex;
  text: string;
  onSearch: (text: string) => void;
  onCategory: (category: string) => void;
}

type HitChipProps = ComponentProps<typeof HighlightText> &
  Pick<ComponentProps<typeof Chip>, 'label' | 'onPress' | 'testId'>;

const HitChip = ({ label, onPress, testId, ...field }: HitChipProps) => (
  <Chip label={label} onPress={onPress} testId={testId}>
    <HighlightText {...field} />
  </Chip>
);

const matchingProducts = () => (
  <View style={styles.header}>
    <CustomText role="heading" variant="heading">
      {I18n.translate('search_algolia_matching_products')}
    </CustomText>
    <HitCountText isMatchingProduct />
  </View>
);

/** Keywords, products, categories and help pages for the text in the search bar, and never for an earlier one. */
export function TypeAhead({ index, text, onSearch, onCategory }: Props) {
  const { status, data, reload } = useLoad(() => findAhead(index, text), text);
  const hasNothing = data?.products.length === 0;
  useEffect(() => {
    if (hasNothing) InsiderTracker.setZeroSearchedCustomAttribute(text);
  }, [hasNothing, text]);

  if (status === 'failed') return <LoadFailed hasPicture onRetry={reload} />;
  if (!data) return <SkeletonTiles count={2} style={styles.padded} />;
  const { products, stats, keywords, categories, pages } = data;
  const keywordPanel = keywords.length > 0 && (
    <KeywordPanel
      title={I18n.translate('search_algolia_suggested_keyword')}
      testID={TestIds.viewHotKeywordsAlgoria}
      titleTestID={TestIds.textHotKeywordsTitle}
    >
      {keywords.map((hit) => (
        <HitChip
          key={hit.objectID}
          hit={hit}
          attribute="query"
          label={hit.query}
          testId={TestIds.buttonHotKeywordsTag}
          onPress={() => onSearch(hit.query)}
        />
      ))}
    </KeywordPanel>
  );
  if (hasNothing) {
    return (
      <>
        {keywordPanel}
        <NothingFound text={text} />
      </>
    );
  }
  return (
    <HitStatsContext.Provider value={stats}>
      {keywordPanel}
      {matchingProducts()}
      <ProductGrid
        {...hitList(index.productIndex, products, AlgoliaInsights.sendEventProductView)}
        scrollEnabled={false}
      />
      <View style={styles.padded}>
        <Button
          kind="secondary"
          label={I18n.translate('search_algolia_button_all_results')}
          onPress={() => onSearch(text)}
        />
      </View>
      {categories.length > 0 && (
        <KeywordPanel title={I18n.translate('search_algolia_categories')} titleTestID={TestIds.textCategoriesTitle}>
          {categories.map(({ hit, category }) => (
            <HitChip
              key={hit.objectID}
              hit={hit}
              attribute="query"
              categories={category}
              label={`${hit.query}, ${category}`}
              testId={TestIds.buttonCategoriesTag}
              onPress={() => onCategory(category)}
            />
          ))}
        </KeywordPanel>
      )}
      {pages.length > 0 && (
        <KeywordPanel title={I18n.translate('search_algolia_pages')} titleTestID={TestIds.textPagesTitle}>
          {pages.map((hit) => (
            <HitChip
              key={hit.objectID}
              hit={hit}
              attribute="Title"
              label={hit.Title ?? ''}
              testId={TestIds.buttonPagesTag}
              onPress={() => NavigationService.push('Webview', { url: hit.Url ?? '' })}
            />
          ))}
        </KeywordPanel>
      )}
    </HitStatsContext.Provider>
  );
}

const styles = StyleSheet.create({
  padded: { padding: Spacing.base },
  header: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: Spacing.smaller,
    paddingHorizontal: Spacing.base,
    paddingTop: Spacing.base,
  },
});
