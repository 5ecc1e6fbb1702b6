import { StyleSheet } from 'react-native';
import type { AlgoliaProductWsDTO } from '@/records/product';
import { highlightedParts } from '@/rules/product/highlighted-parts';
import { ProductUtils } from '@/rules/product/product-utils';
import { toMultilingualField } from '@/rules/product/record-kind';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, TextStyles, Typography } from '@/ui/tokens/design-tokens';
import type { TileProduct } from '../types';
import { useAbTestSettings } from './ab-test-settings';
import type { TileLayout } from './tile-layout';

/** A field of a hit; matches with the search are bold. */
function MatchedField({ hit, field }: { hit: AlgoliaProductWsDTO; field: 'brand' | 'name' }) {
  return highlightedParts({ hit, attribute: toMultilingualField(field) }).map(({ value, isHighlighted }, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text keep their places
    <CustomText key={at} style={[styles.inherited, isHighlighted && styles.bold]}>
      {value}
    </CustomText>
  ));
}

interface Props {
  product?: TileProduct | null;
  isHit?: boolean;
  form: TileLayout;
  /** The brand has a separate line. */
  isMakeUp?: boolean;
}

/** Brand and name in one text. */
export function TileName({ product, form, isHit, isMakeUp }: Props) {
  const { isBrandBold, hasComma } = useAbTestSettings();
  const lines = (form === 'column' ? 3 : 2) + (isMakeUp && form === 'row' ? 1 : 0);
  if (isHit) {
    const hit = product as AlgoliaProductWsDTO;
    return (
      <CustomText numberOfLines={lines} style={styles.name}>
        <MatchedField hit={hit} field="brand" /> <MatchedField hit={hit} field="name" />
      </CustomText>
    );
  }
  return (
    <CustomText numberOfLines={lines} style={styles.name}>
      <CustomText style={[styles.brand, (isBrandBold || isMakeUp) && styles.bold]}>
        {ProductUtils.getPDPBrandName(product)}
        {isMakeUp ? '\n' : ' '}
      </CustomText>
      {hasComma && ', '}
      {ProductUtils.getPDPProductName(product)}
    </CustomText>
  );
}

const { font12 } = Typography.zeplin;
const styles = StyleSheet.create({
  name: { fontSize: font12, lineHeight: TextStyles.caption.lineHeight, color: Colors.brownishGrey },
  // Nested texts would otherwise have their own size and colour.
  inherited: { fontSize: undefined, color: undefined },
  brand: { fontSize: font12, color: Colors.black, fontFamily: Typography.fontFamily.medium },
  bold: { fontFamily: Typography.fontFamily.bold },
});
