import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { floor10 } from '@/basics/floor10';
import { I18n } from '@/config/language/i18n';
import { FilterPrice } from '@/features/product-filters';
import type { ProductSearchResult } from '@/records/product';
import { getPriceChangeQuery, readRange } from '@/rules/product-list/filter-query';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { formatPoints } from '@/ui/text/format-points';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { Points } from '../../points/Points';
import { POINTS_FACET, queryOf } from '../reward-rules';

interface Props {
  reply: ProductSearchResult;
  isFiltered: boolean;
  onSearch: (query: string) => void;
  onFilter: () => void;
}

/** Above the products: the range of points with its slider, the number of products, and the filter button. */
export function RewardsPanel({ reply, isFiltered, onSearch, onFilter }: Props) {
  const facet = reply.facets?.find(({ code }) => code === POINTS_FACET);
  const values = facet?.values ?? [];
  const top = Math.max(0, ...values.map(({ code }) => floor10(code)));
  const query = queryOf(reply);
  // Shown while the reply to it is loading.
  const [chosen, setChosen] = useState<{ reply: ProductSearchResult; lower: string; upper: string }>();
  const { lower = '0', upper = '0' } = (chosen?.reply === reply ? chosen : readRange(query)) ?? {};
  const total = reply.pagination?.totalResults;

  const chooseRange = (min: number, max: number) => {
    const next = getPriceChangeQuery(min, max, reply);
    if (!next) return;
    setChosen({ reply, lower: String(min), upper: String(max) });
    onSearch(next);
  };
  return (
    <View style={styles.panel}>
      <Card title={I18n.translate('redemptionCentreHome_label_wtRewardsCanIGet')}>
        <View style={styles.row}>
          <Points points={floor10(lower)} />
          <CustomText variant="body">-</CustomText>
          <Points points={upper === '*' ? top : Math.min(floor10(upper), top)} />
        </View>
        {top > 0 && (
          <View style={styles.row}>
            <CustomText variant="caption" color="textMuted">
              0
            </CustomText>
            <View style={styles.grows}>
              <FilterPrice
                key={query}
                // The slider starts at no points, not at the cheapest product.
                facet={{ ...facet, values: [{ code: '0' }, ...values] }}
                queryValue={query}
                hiddenTextInput
                onPriceChange={chooseRange}
                style={styles.slider}
              />
            </View>
            <CustomText variant="caption" color="textMuted">
              {formatPoints(top)}
            </CustomText>
          </View>
        )}
      </Card>
      <View style={styles.row}>
        <CustomText variant="body" color="textSecondary" style={styles.grows}>
          {total !== undefined && I18n.translate('redemptionCentreHome_label_items', { R1: total })}
        </CustomText>
        <View>
          <Button
            kind="secondary"
            isSmall
            icon={Images.icon_filter()}
            label={I18n.translate('redemptionCentreHome_label_filter')}
            onPress={onFilter}
          />
          {isFiltered && <View testID="isFiltered" style={styles.dot} />}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: Spacing.base, gap: Spacing.small },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  slider: { marginHorizontal: Spacing.smaller },
  grows: { flex: 1 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: Palette.price,
  },
});
