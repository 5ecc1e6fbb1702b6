/*
 * Shows a facet's values as a column of checkbox rows, used for categories, delivery methods and
 * the purchase method, with a lone checkbox for a prescription. The facet's values are first
 * filtered and turned into plain rows; rows for home delivery and convenience stores are then
 * added, and the finished list is cut to the limit. Ticks come from the facet data or the props,
 * and a press is passed on to the owner.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import type { SearchFacet, SearchFacetValue } from '@/records/product';
import { TestIds } from '@/ui/test-ids';
import { CheckRow } from './CheckRow';
import { Common } from './Common';
import { type FacetSectionProps, useFacetChoice } from './use-facet-choice';

interface Props extends FacetSectionProps {
  /** The section of delivery methods, with a row for home delivery, which is not a facet. */
  isStorePickupAllowed?: boolean;
  isStoreHomeDStatus?: boolean;
  /**
   * Home delivery has its own callback because there is no facet value to hand to choose.
   */
  onIsStoreHomeDClick?: () => void;
  isConveniencePickupAllowedData?: SearchFacet;
}

/**
 * Added rows count towards this limit too, as the list is cut after they are in place.
 */
const ROWS = 7;
const isTrue = ({ name }: SearchFacetValue) => name === 'true';

/** Values one below the other: categories, or the delivery methods. */
export function FilterCategory(props: Props) {
  const {
    isStorePickupAllowed,
    isStoreHomeDStatus = false,
    onIsStoreHomeDClick,
    isConveniencePickupAllowedData,
  } = props;
  const { facet, choose } = useFacetChoice(props);
  const [limit, setLimit] = useState(ROWS);
  if (!facet) return null;
  const { name = '', values = [] } = facet;

  if (name === 'Prescription') {
    const value = values.find(isTrue);
    return (
      <Common isShowTitle={false}>
        <CheckRow title={name} isChecked={value?.selected === true} onClick={() => value && choose(value)} />
      </Common>
    );
  }

  // Compared with a translated text, so the facet's name must be in the app's current language to
  // be recognised.
  const isPurchaseMethod = name === I18n.translate('search_algolia_filter_purchaseMethod');
  const hasCounts = !isPurchaseMethod && facet.code !== 'isStorePickupAllowed';
  const labelOf = (value: SearchFacetValue): string => {
    if (isPurchaseMethod || value.name === 'subscribableFlag') return I18n.translate('plp_filter_subscribable_flag');
    return isStorePickupAllowed && isTrue(value) ? I18n.translate('filter_click') : (value.name ?? '');
  };

  // The purchase method keeps only its "true" value, and the delivery section drops "false".
  // Categories keep all their values.
  const rows = values
    .filter((value) => (isPurchaseMethod ? isTrue(value) : !isStorePickupAllowed || value.name !== 'false'))
    .map((value) => ({
      title: labelOf(value),
      count: hasCounts ? (value.count ?? 0) : undefined,
      isChecked: value.selected === true,
      onClick: () => choose(value),
    }));
  if (isStorePickupAllowed) {
    const title = I18n.translate('filter_homed');
    rows.unshift({ title, count: undefined, isChecked: isStoreHomeDStatus, onClick: () => onIsStoreHomeDClick?.() });
  }
  // This row needs both a "true" value in the extra facet and a market with convenience stores.
  const convenience = isConveniencePickupAllowedData?.values?.find(isTrue);
  if (convenience && marketFacts().hasConvenienceStores) {
    rows.push({
      title: I18n.translate('filter_covenience'),
      count: undefined,
      isChecked: convenience.selected === true,
      onClick: () => choose(convenience),
    });
  }
  // Checked only now, because a facet without values of its own may still have gained a row above.
  if (rows.length === 0) return null;

  // With 10 rows, 7 are shown along with the link; pressing it sets the limit to 10, and the
  // link's text becomes empty.
  const desc = rows.length > limit ? I18n.translate('filter_label_all', { R1: name }) : '';
  return (
    <Common title={facet.displayName ?? name} more={{ desc, click: () => setLimit(rows.length) }}>
      <View>
        {rows.slice(0, limit).map((row, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat, and the rows keep their places
          <CheckRow key={at} {...row} testID={TestIds.plpViewFilterName} />
        ))}
      </View>
    </Common>
  );
}
