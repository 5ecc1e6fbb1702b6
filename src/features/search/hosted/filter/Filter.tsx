import { Fragment, useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { AlgoliaInsights } from '@/analytics/algolia-insights';
import { I18n } from '@/config/language/i18n';
import { Animate, type AnimateHandle, CommonOptions, FilterButtons, FilterSections } from '@/features/product-filters';
import type { HostedIndex } from '../hosted-index';
import { type Facets, PRICE, type Refinements, valuesOf } from '../result-query';
import { Color } from './Color';
import { Range } from './Range';

interface Props {
  index: HostedIndex;
  facets: Facets;
  refinements: Refinements;
  /** The number of products with the current refinements, once it is known. */
  count?: number;
  hasFailed: boolean;
  onChange: (refinements: Refinements) => void;
  onClose: () => void;
}

function titleOf(attribute: string): string {
  const name = attribute === 'avg_rating' ? 'rating' : attribute.replace(/_(en|th|id|vi)$/, '');
  return I18n.translate(`search_algolia_filter_${name}`);
}

/** The index stores these in English for all languages. */
const stockKeys = new Map([
  ['in stock', 'pdp_label_inStock'],
  ['out of stock', 'pdp_label_oos'],
]);

/** `code` is the value itself, `name` the text for the shopper. */
function shownValue(attribute: string, value: { name: string; count: number; selected: boolean }) {
  const key = attribute === 'availability' && stockKeys.get(value.name.toLowerCase());
  return { ...value, code: value.name, name: key ? I18n.translate(key) : value.name };
}

/** The filter panel of the hosted search. Every choice is searched at once: Apply only closes it. */
export function Filter({ index, facets, refinements, count, hasFailed, onChange, onClose }: Props) {
  const panel = useRef<AnimateHandle>(null);
  const [isScrollEnabled, setIsScrollEnabled] = useState(true);
  const { refinementList, price } = refinements;

  const close = () => {
    // A price that is still being typed counts when its field is left.
    Keyboard.dismiss();
    panel.current?.hide(onClose);
  };
  const reset = () => {
    onChange({ refinementList: {} });
    close();
  };

  const toggle = (attribute: string, label: string) => {
    const before = refinementList[attribute] ?? [];
    const chosen = before.includes(label) ? before.filter((one) => one !== label) : [...before, label];
    const isAboutStore = attribute === 'availability' && index.expressStoreToken !== '';
    onChange({
      ...refinements,
      refinementList: { ...refinementList, [attribute]: chosen },
      // In stock and out of stock together are all products of the store.
      ...(isAboutStore && { availability: chosen.length === 1 ? chosen[0] : undefined }),
    });
  };

  function section(attribute: string) {
    if (attribute === PRICE) {
      return (
        <Range
          indexName={index.productIndex}
          prices={facets.prices}
          range={price}
          refine={(range) => onChange({ ...refinements, price: range })}
          onPriceChangeStart={() => setIsScrollEnabled(false)}
          onPriceChangeEnd={() => setIsScrollEnabled(true)}
        />
      );
    }
    const name = titleOf(attribute);
    const values = valuesOf(facets.counts[attribute], refinementList[attribute]);
    if (attribute === 'colorCode') {
      return <Color title={name} values={values} onToggle={(label) => toggle(attribute, label)} />;
    }
    const facet = AlgoliaInsights.toFacetData({ name, code: attribute, values });
    return (
      <CommonOptions
        isAlgolia
        facetData={{ ...facet, values: facet.values.map((value) => shownValue(attribute, value)) }}
        clickAction={(value) => toggle(attribute, value.code ?? '')}
      />
    );
  }

  return (
    <Animate ref={panel} label={I18n.translate('plp_toolbar_filter')} onCancel={close}>
      <FilterSections scrollEnabled={isScrollEnabled} style={styles.sections}>
        {AlgoliaInsights.getFilterAttribute().map((attribute) => (
          <Fragment key={attribute}>{section(attribute)}</Fragment>
        ))}
      </FilterSections>
      <FilterButtons
        reset={I18n.translate('checkout_clickCollectFilter_button_reset')}
        apply={I18n.translate('checkout_eCoupon_button_apply')}
        count={count}
        hasFailed={hasFailed}
        onReset={reset}
        onApply={close}
      />
    </Animate>
  );
}

const styles = StyleSheet.create({ sections: { flex: 1 } });
