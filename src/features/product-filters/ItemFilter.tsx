/*
 * Runs the filter panel of a product list: each chosen value carries a ready query, which is
 * searched, and the answer's facets become the next set of sections. All results are gathered in
 * one visit record and reach the owner only when the panel closes after a press on apply;
 * cancelling passes none of them on. Apply sets a flag, and an effect waits for a running search
 * before it closes the panel. Each answer, failure or reset raises the version, which builds the
 * sections anew.
 */
import { Fragment, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ProductSearchResult, SearchFacet, SearchFacetValue } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { searchParameters } from '@/rules/product-list/search-parameters';
import { Colors } from '@/ui/tokens/design-tokens';
import { Animate, type AnimateHandle } from './Animate';
import { ChosenValues } from './ChosenValues';
import { CommonOptions } from './CommonOptions';
import { chosenValues } from './chosen-values';
import { FilterButtons } from './FilterButtons';
import { FilterCategory } from './FilterCategory';
import { FilterSections } from './FilterSections';
import { busyStyle, FilterColors, priceColours } from './filter-styles';
import { Price } from './Price';
import { useRestoredFocus } from './restored-focus';
import type { ItemFilterProps, PriceBounds } from './types';
import { useFilterSearch } from './use-filter-search';

/** What the shopper did since the panel opened. */
interface Visit {
  /**
   * Starts as the list's own data, so the panel has facets and a total before the first search.
   */
  answer?: ProductSearchResult;
  /** The query of the last search; undefined when nothing was searched or all was reset. */
  query?: string;
  isFiltered: boolean;
  /**
   * Null when no price range is chosen; handed to the owner on closing.
   */
  currentPrice: PriceBounds | null;
  isHomeDelivery: boolean;
  /** Counts the answers: each re-renders the sections. */
  version: number;
}

/**
 * The currency is taken from the first product that has a price, and only if that price is an
 * object with a formatted text.
 */
const currencyOf = (answer: ProductSearchResult | undefined): string => {
  const price = answer?.products?.find((product) => product.price)?.price;
  return ProductUtils.getPriceHeader(typeof price === 'object' ? price.formattedValue : undefined);
};

/** The filter panel of a product list. Every choice is searched at once, so that counts and options follow each tap. */
export function ItemFilter(props: ItemFilterProps) {
  const { apiData, firstTimeData, isStoreHomeDStatus = false } = props;
  const panel = useRef<AnimateHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [isApplied, setIsApplied] = useState(false);
  const [isScrollEnabled, setIsScrollEnabled] = useState(true);
  const { search, drop, isSearching, hasFailed } = useFilterSearch();
  const [visit, setVisit] = useState<Visit>(() => ({
    answer: apiData,
    isFiltered: props.isFiltered ?? false,
    currentPrice: props.currentPrice ?? null,
    isHomeDelivery: isStoreHomeDStatus,
    version: 0,
  }));
  const { ref: sections, noteFocus } = useRestoredFocus(visit.version);
  // The focus must be noted before the state is set: the raised version remounts the sections, and
  // the focused element goes with them. An empty change is still useful, as it remounts them with
  // the same data.
  const change = (next: Partial<Visit>) => {
    noteFocus();
    setVisit((now) => ({ ...now, ...next, version: now.version + 1 }));
  };

  const choose = (value: SearchFacetValue & { currentPrice?: PriceBounds }) => {
    const query = value.query?.query?.value ?? '';
    // A price choice brings its own bounds. After another choice the previous bounds are kept
    // while the new query still contains priceValue; removing the price from the query clears
    // them.
    const currentPrice = value.currentPrice ?? (query.includes('priceValue') ? visit.currentPrice : null);
    search({
      query,
      pageSize: props.limitProductNumber ?? 20,
      otherQuery: { ...searchParameters(props.isFromSearch), ...(props.sort && { sort: props.sort }) },
      // The visit takes over the query and the bounds only with their answer, so a failed search
      // leaves the last good state whole.
      onSuccess: (answer) => change({ answer, query, isFiltered: true, currentPrice }),
      // The sections show the current state again.
      onFailure: () => {
        // Takes back a waiting press on apply; left set, it would let the effect below close the
        // panel with the previous answer.
        setIsApplied(false);
        change({});
      },
    });
  };

  // Used by both cancel and apply. The owner's callbacks are passed as done, to be run by the
  // panel's hide.
  const close = (done: () => void) => {
    drop();
    panel.current?.hide(done);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: it closes once, when the last choice is answered
  useEffect(() => {
    // A press on apply during a search does nothing yet: the effect runs again when isSearching
    // changes.
    if (!isApplied || isSearching) return;
    close(() => {
      // Skipped when nothing was searched or all was reset, as there is no query to report.
      if (visit.query !== undefined) props.currentQuery?.(visit.query);
      props.getCurrentPrice?.(visit.currentPrice);
      props.filterHomeDChange?.(visit.isHomeDelivery);
      // Home delivery is not part of a search, so switching it on counts as filtering here. If it
      // was already on when the panel opened, it doesn't count by itself.
      props.onClickApply(visit.answer, visit.isFiltered || (!isStoreHomeDStatus && visit.isHomeDelivery));
    });
  }, [isApplied, isSearching]);

  // Needs no search: the first answer is put back and the choices are cleared in one change.
  // Without that first answer it does nothing. The panel stays open, and the owner learns of the
  // reset only through apply.
  const reset = () => {
    if (!firstTimeData) return;
    drop();
    const nothing = { query: undefined, isFiltered: false, currentPrice: null, isHomeDelivery: false };
    change({ answer: firstTimeData, ...nothing });
  };

  const { answer } = visit;
  // Read from the list's own data and not from the latest answer, so the prefix stays even if a
  // choice leaves no products.
  const priceHeader = currencyOf(apiData);
  const total = answer?.pagination?.totalResults;

  // Chooses the section by the facet's code, in the order of the answer. A code without a case of
  // its own goes to CommonOptions, which may still decide to show nothing.
  const section = (facet: SearchFacet) => {
    switch (facet.code) {
      case 'category':
        return !props.isDisableFilterCategory && <FilterCategory facetData={facet} clickAction={choose} />;
      case 'priceValue':
        return (
          <Price
            facet={facet}
            productData={answer}
            apiData={apiData}
            priceHeader={priceHeader}
            colorOption={priceColours}
            onPriceChangeStart={() => setIsScrollEnabled(false)}
            onPriceChangeEnd={() => setIsScrollEnabled(true)}
            onPriceChange={choose}
          />
        );
      // Home delivery is switched with setVisit and not with change: there is nothing to search,
      // and the sections needn't be remounted. The convenience facet is looked up here to become a
      // row of this section.
      case 'isStorePickupAllowed':
        return (
          <FilterCategory
            isStorePickupAllowed
            facetData={facet}
            isConveniencePickupAllowedData={answer?.facets?.find(({ code }) => code === 'isConveniencePickupAllowed')}
            isStoreHomeDStatus={visit.isHomeDelivery}
            onIsStoreHomeDClick={() => setVisit((before) => ({ ...before, isHomeDelivery: !before.isHomeDelivery }))}
            clickAction={choose}
          />
        );
      case 'ovraIsRefillPack':
        return null;
      default:
        return <CommonOptions facetData={facet} productDataLength={total} clickAction={choose} />;
    }
  };

  // The sections wait for onOpened, while the buttons and their count are there from the start.
  return (
    <Animate
      ref={panel}
      label={I18n.translate('plp_toolbar_filter')}
      onOpened={() => setIsOpen(true)}
      onCancel={() => close(props.onCancel)}
    >
      <View style={styles.page}>
        <FilterSections
          ref={sections}
          scrollEnabled={isScrollEnabled}
          aria-busy={isSearching}
          style={[styles.sections, isSearching && busyStyle]}
        >
          {isOpen && (
            <Fragment key={visit.version}>
              <ChosenValues chosen={chosenValues(answer, firstTimeData, priceHeader)} onRemove={choose} />
              {answer?.facets?.map((facet) => (
                <Fragment key={facet.code}>{section(facet)}</Fragment>
              ))}
            </Fragment>
          )}
        </FilterSections>
        <FilterButtons
          reset={I18n.translate('checkout_clickCollectFilter_button_reset')}
          apply={I18n.translate('checkout_eCoupon_button_apply')}
          count={total}
          hasFailed={hasFailed}
          onReset={reset}
          onApply={() => setIsApplied(true)}
        />
      </View>
    </Animate>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  sections: { flex: 1, backgroundColor: FilterColors.ground },
});
