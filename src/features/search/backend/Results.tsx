import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductList } from '@/features/product-lists';
import { Spacing } from '@/ui/tokens/design-tokens';
import { ShowMoreView } from '../keywords/ShowMoreView';
import { asWords } from '../search-text';
import { reportFound, reportNothingFound } from './backend-events';
import { NoResults } from './NoResults';
import { suggestedKeywords } from './suggestion-groups';
import { useAutocomplete } from './use-autocomplete';

export interface Search {
  text: string;
  /** The origin of the text, where the statistics distinguish that. */
  source?: 'suggestion' | 'voice' | 'codes';
}

interface Props extends Search {
  couponHeader?: ReactNode;
  onSearch: (keyword: string) => void;
}

function RelatedKeywords({ text, onSearch }: Pick<Props, 'text' | 'onSearch'>) {
  const { reply } = useAutocomplete(text) ?? {};
  const keywords = suggestedKeywords(reply).filter((one) => one.toLowerCase() !== text.toLowerCase());
  if (keywords.length === 0) return null;
  return (
    <View style={styles.related}>
      <ShowMoreView relatedKeywordsData={keywords} relatedKeywordsSearch={onSearch} />
    </View>
  );
}

/** The products of one search. The list loads them, and itself offers another try after a failure. */
export function Results({ text, source, couponHeader, onSearch }: Props) {
  const [hasNothing, setHasNothing] = useState(false);
  const hasFound = useRef(false);

  const onLoaded = (isSuccess: boolean, products: unknown[]) => {
    if (!isSuccess) return;
    if (products.length > 0) {
      hasFound.current = true;
      reportFound(text, products, source === 'suggestion');
    } else if (!hasFound.current) {
      // When a filter leaves no products, the list stays, so that the filter can be undone.
      reportNothingFound(text, source === 'voice');
      setHasNothing(true);
    }
  };

  if (hasNothing) return <NoResults text={text} />;
  return (
    <ProductList
      query={asWords(text)}
      isFromSearch
      showFilterBar
      handleIPhoneXPaddingBottom
      // A caller that passes products wants to see these, not advertisements before them.
      showAds={source !== 'codes'}
      isEnableLoading={false}
      addToCartAnimation={false}
      couponHeader={couponHeader}
      customFirstView={source !== 'codes' && <RelatedKeywords text={text} onSearch={onSearch} />}
      onApiCallIsSuccess={onLoaded}
    />
  );
}

const styles = StyleSheet.create({ related: { paddingHorizontal: Spacing.base, paddingVertical: Spacing.smaller } });
