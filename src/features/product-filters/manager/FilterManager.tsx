/*
 * Lets a list of rewards be sorted and narrowed in a sliding panel and hands over the result only
 * on apply. Each choice is searched at once, and its answer replaces `response`, from which the
 * sections take their values and next queries. Apply merely sets `isApplied`; an effect closes the
 * panel when no search is under way, so the parent gets the answer to the last choice.
 * `orgResponse` stays as `show` received it.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ProductSearchResult } from '@/records/product';
import { checkSortQuery, getPriceChangeQuery } from '@/rules/product-list/filter-query';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import { Animate, type AnimateHandle } from '../Animate';
import { FilterButtons } from '../FilterButtons';
import { FilterSections } from '../FilterSections';
import { busyStyle } from '../filter-styles';
import { useFilterSearch } from '../use-filter-search';
import { FilterOption } from './FilterOption';
import { SortOptions } from './SortOptions';

export interface FilterManagerHandle {
  /** Opens the panel for an answer; a reset returns to the base answer. */
  show(answer: ProductSearchResult, baseAnswer?: ProductSearchResult): void;
}

interface Props {
  ref?: Ref<FilterManagerHandle>;
  onClickApply?: (answer: ProductSearchResult) => void;
}

/**
 * Held as one state, so both change together and undefined alone means that the panel is closed.
 */
interface Answers {
  response: ProductSearchResult;
  orgResponse: ProductSearchResult;
}

/**
 * Also the order of the sections; a code that the answer lacks leaves no gap.
 */
const facetCodes = ['ovraMemRedemptionPoints', 'category', 'masterBrandName', 'isInStock'];

/** The filter panel for rewards: sorts, points, categories, brands and stock. It renders nothing until it is shown. */
export function FilterManager({ ref, onClickApply }: Props) {
  const panel = useRef<AnimateHandle>(null);
  const [answers, setAnswers] = useState<Answers>();
  const [isApplied, setIsApplied] = useState(false);
  /** Counts the ranges of points that were chosen but do not apply: each renders the slider anew. */
  const [droppedRanges, setDroppedRanges] = useState(0);
  const { search, drop, isSearching, hasFailed } = useFilterSearch();

  useImperativeHandle(ref, () => ({
    show: (response, orgResponse = response) => setAnswers({ response, orgResponse }),
  }));

  // Pending searches are dropped first, so that no late answer changes the panel as it leaves. The
  // answers are cleared only after the slide, since without them nothing is rendered. `isApplied`
  // goes back to false, or the next opening would close at once.
  const close = (done?: () => void) => {
    drop();
    panel.current?.hide(() => {
      done?.();
      setAnswers(undefined);
      setIsApplied(false);
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: it closes once, when the last choice is answered
  useEffect(() => {
    // `answers` is not a dependency, so a new answer must be in state by the render in which
    // `isSearching` turns false.
    if (isApplied && !isSearching && answers) close(() => onClickApply?.(answers.response));
  }, [isApplied, isSearching]);

  if (!answers) return null;
  const { response, orgResponse } = answers;

  // Without a query the current one is kept, which is how a sort is chosen. Colons at the end are
  // cut off: `:new:` becomes `:new`.
  const choose = (query = response.currentQuery?.query?.value, sort?: string) =>
    search({
      query: checkSortQuery(query, sort, response).replace(/:+$/, ''),
      pageSize: response.pagination?.pageSize ?? 10,
      isForRewards: true,
      onSuccess: (answer) => setAnswers({ response: answer, orgResponse }),
      // The panel stays open after a failure, and the slider returns to the range of the last
      // answered query.
      onFailure: () => {
        setIsApplied(false);
        setDroppedRanges((count) => count + 1);
      },
    });

  const choosePoints = (min: number, max: number) => {
    const query = getPriceChangeQuery(min, max, response);
    // Undefined has to be caught here: `choose` would take it for the current query and search
    // again.
    if (query !== undefined) choose(query);
  };

  const reset = () => {
    drop();
    setAnswers({ response: orgResponse, orgResponse });
    // The query may be the same as before, so only the counter makes the slider forget a range
    // that was never answered.
    setDroppedRanges((count) => count + 1);
  };

  return (
    <Animate
      ref={panel}
      label={I18n.translate('plp_toolbar_filter')}
      maskStyle={styles.mask}
      style={styles.panel}
      onCancel={() => close()}
    >
      <FilterSections aria-busy={isSearching} style={isSearching && busyStyle}>
        <SortOptions sorts={response.sorts} onClickSort={(code) => choose(undefined, code)} />
        {facetCodes.map((code) => {
          const isPoints = code === 'ovraMemRedemptionPoints';
          // Decides whether the section appears at all: a facet that is gone from the current
          // answer is not brought back from the first one.
          const current = response.facets?.find((facet) => facet.code === code);
          // The slider keeps the whole range while the number of rewards decreases.
          const whole = isPoints && orgResponse.facets?.find((facet) => facet.code === code);
          return (
            <FilterOption
              key={code}
              facet={current && (whole || current)}
              queryValue={response.currentQuery?.query?.value}
              droppedRanges={droppedRanges}
              onClickItem={choose}
              onPriceChange={isPoints ? choosePoints : undefined}
            />
          );
        })}
      </FilterSections>
      <FilterButtons
        reset={I18n.translate('redemptionProduct_label_reset')}
        apply={I18n.translate('redemptionProduct_label_apply')}
        count={response.pagination?.totalResults}
        hasFailed={hasFailed}
        onReset={reset}
        onApply={() => setIsApplied(true)}
      />
    </Animate>
  );
}

/**
 * The width is worked out once, when the module loads, and doesn't follow a later change of the
 * screen.
 */
const styles = StyleSheet.create({
  mask: { backgroundColor: Colors.black50 },
  panel: { width: Math.min(ScreenDimensions.screenWidth * 0.81, Theme.zeplinSize(316)) },
});
