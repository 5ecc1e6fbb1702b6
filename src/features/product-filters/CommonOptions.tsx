/*
 * Shows one facet of a search answer either as wrapping chips or, when its values are nothing but
 * "true" and "false", as a single checkbox. Both forms hand the pressed value to choose from
 * useFacetChoice and keep no selection of their own, so ticks and active chips follow the facet
 * data. The only state held here is how many chips are shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { SearchFacetValue } from '@/records/product';
import { TestIds } from '@/ui/test-ids';
import { Theme } from '@/ui/tokens/design-tokens';
import { CheckRow } from './CheckRow';
import { Common } from './Common';
import { Tag } from './Tag';
import { chosenNames, type FacetSectionProps, useFacetChoice } from './use-facet-choice';

interface Props extends FacetSectionProps {
  /** Products found so far. */
  productDataLength?: number;
  /**
   * Reaches only the chips. The checkbox form switches the title off, as its row already bears the
   * facet's name.
   */
  isShowTitle?: boolean;
}

/**
 * The number of chips shown until the shopper asks for all of them.
 */
const TAGS = 5;
/** Facets for other parts of the app. */
const hidden = [
  'categorieshierarchy',
  'modifaceproducts',
  'isconveniencepickupallowed',
  'hairproducts',
  'ovraskintype',
];

const isTrue = ({ name }: SearchFacetValue) => name === 'true';

/** Exactly "true", "false" or both. */
const isYesNo = (values: SearchFacetValue[]): boolean =>
  values.length > 0 && values.length <= 2 && values.every((value) => isTrue(value) || value.name === 'false');

/** Any other facet: its values as chips, or a single checkbox for yes and no. */
export function CommonOptions(props: Props) {
  const { isAlgolia, productDataLength = 0, isShowTitle } = props;
  const { facet, choose } = useFacetChoice(props);
  const [limit, setLimit] = useState(TAGS);
  const { code = '', name = '', values = [] } = facet ?? {};
  // The code is lowercased before the lookup, so an entry of the list must be in lower case to
  // match. This return has to stay below the hooks, which must run on every render.
  if (values.length === 0 || hidden.includes(code.toLowerCase())) return null;

  if (isYesNo(values)) {
    // Undefined when "false" is the only value: the box is then unticked and a press does nothing.
    const value = values.find(isTrue);
    const [first] = values;
    // All products have it: selecting it would change nothing.
    const isPointless = values.length === 1 && !first?.selected && first?.count === productDataLength;
    // With 40 products, a lone unselected value with a count of 40 is left out. A selected one
    // stays, so that it can be unticked.
    if (isAlgolia ? !value : isPointless) return null;
    return (
      <Common isShowTitle={false}>
        <CheckRow title={name} isChecked={value?.selected === true} onClick={() => value && choose(value)} />
      </Common>
    );
  }

  // Only the last part of a path is shown in the hint: "A> B> C" becomes "C", and a name without
  // the separator stays whole.
  const chosen = chosenNames(facet).map((one) => one.split('> ').at(-1));
  const isRating = name === I18n.translate('search_algolia_filter_rating');
  const hasCounts = isAlgolia || code !== 'ovraPurchaseMethod';
  // With 8 values and a limit of 5 the link has a text; pressing it raises the limit to 8, and the
  // text becomes empty.
  const desc = values.length > limit ? I18n.translate('filter_label_all', { R1: name }) : '';
  return (
    <Common
      title={name}
      isShowTitle={isShowTitle}
      hint={Common.hintTemplate(chosen.length, chosen.join(', '))}
      more={{ desc, click: () => setLimit(values.length) }}
    >
      <View style={styles.tags} testID={TestIds.plpViewFilterTag}>
        {values.slice(0, limit).map((value) => (
          <Tag
            key={value.code ?? value.name}
            label={hasCounts ? `${value.name} (${value.count})` : value.name}
            isRating={isRating ? { name: value.name, count: value.count } : undefined}
            active={value.selected}
            onPress={() => choose(value)}
          />
        ))}
      </View>
    </Common>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: Theme.zeplinSize(20) },
});
