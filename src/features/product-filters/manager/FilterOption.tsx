/*
 * Draws one facet in one of three forms: a slider where `onPriceChange` is given, a single tick
 * for stock, or tags. The selection isn't kept here: it arrives with the facet, and a tap or a
 * range goes to the parent, whose next answer brings the new state. The only state is whether the
 * tags are opened out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { SearchFacet, SearchFacetValue } from '@/records/product';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { CheckRow } from '../CheckRow';
import { FilterPrice } from '../FilterPrice';
import { Tag } from '../Tag';
import { chosenNames } from '../use-facet-choice';
import { easeLayout, OptionSection } from './OptionSection';

interface Props {
  facet?: SearchFacet;
  queryValue?: string;
  /**
   * Used only in the slider's key, where a new number discards the slider's state.
   */
  droppedRanges: number;
  /** A value was tapped; gets the query that the backend offers for it. */
  onClickItem: (query: string) => void;
  /** Shows the facet as a range. */
  onPriceChange?: (min: number, max: number) => void;
}

const TAGS = 6;

/**
 * The order doesn't matter, but both codes must be there: a lone `true` is not a pair.
 */
const isYesNo = (values: SearchFacetValue[]) =>
  values.length === 2 && ['true', 'false'].every((code) => values.some((value) => value.code === code));

/** One facet of the rewards, rendered by its kind. */
export function FilterOption({ facet, queryValue, droppedRanges, onClickItem, onPriceChange }: Props) {
  // Stands above the early return because hooks must run in the same order at each render, with or
  // without values.
  const [isShowAllTag, setIsShowAllTag] = useState(false);
  const { code, name = '', values = [] } = facet ?? {};
  if (values.length === 0) return null;

  // A value without a query can't be searched, so tapping it does nothing.
  const click = (value: SearchFacetValue | undefined) => {
    const query = value?.query?.query?.value;
    if (query) onClickItem(query);
  };

  // Checked before the code, so a range wins over the other forms. The key holds the query and the
  // counter; when either changes, the slider is mounted anew and starts from `queryValue`.
  if (onPriceChange) {
    return (
      <OptionSection title={I18n.translate('ovraMemRedemptionPoints_label_title')}>
        <FilterPrice
          key={`${droppedRanges} ${queryValue}`}
          facet={facet}
          queryValue={queryValue}
          onPriceChange={onPriceChange}
        />
      </OptionSection>
    );
  }
  if (code === 'isInStock') {
    const yesNo = isYesNo(values);
    // In a pair the tick stands for `true`, wherever it is in the list; otherwise the first value
    // is used.
    const value = yesNo ? values.find((one) => one.code === 'true') : values[0];
    // The row already bears the name, so a title is added only for several values that are no such
    // pair.
    return (
      <OptionSection title={yesNo || values.length < 2 ? undefined : name}>
        <CheckRow title={name} isChecked={value?.selected === true} onClick={() => click(value)} />
      </OptionSection>
    );
  }

  // Opens the list for good: nothing sets it back while the component stays mounted. The easing is
  // requested before the change it applies to.
  const showAll = () => {
    easeLayout();
    setIsShowAllTag(true);
  };
  return (
    <OptionSection title={name} chosen={chosenNames(facet)}>
      <View style={styles.tags}>
        {(isShowAllTag ? values : values.slice(0, TAGS)).map((value) => (
          <Tag
            key={value.code ?? value.name}
            label={`${value.name ?? ''} (${value.count ?? ''})`}
            active={value.selected}
            backgroundColorActive={Colors.bondiBlue}
            onPress={() => click(value)}
          />
        ))}
      </View>
      {values.length > TAGS && !isShowAllTag && (
        <CustomTouchableOpacity onPress={showAll} hitSlop={10} style={styles.more}>
          <CustomText style={styles.moreText}>{I18n.translate('redemptionProduct_label_all') + name}</CustomText>
        </CustomTouchableOpacity>
      )}
    </OptionSection>
  );
}

const { zeplinSize } = Theme;
/**
 * `alignSelf` keeps the link as narrow as its text, so the rest of the line doesn't react to a
 * tap.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: zeplinSize(14), paddingLeft: zeplinSize(20) },
  more: { alignSelf: 'flex-start', marginLeft: zeplinSize(20), marginBottom: zeplinSize(14) },
  moreText: { fontSize: Typography.zeplin.font12, color: Colors.brownishGrey, textDecorationLine: 'underline' },
});
