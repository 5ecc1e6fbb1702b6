import { StyleSheet } from 'react-native';
import type { AlgoliaProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { toMultilingualField } from '@/rules/product/record-kind';
import { CustomText } from '@/ui/CustomText';
import { Colors, Theme, Typography } from '@/ui/design-tokens';
import type { TileProduct } from '../types';
import { useTitleSwitches } from './title-switches';

/** A field of a hit; what matches the search stands between tags. */
function MatchedField({ hit, field }: { hit: AlgoliaProductWsDTO; field: 'brand' | 'name' }) {
  const name = toMultilingualField(field);
  const text = hit._highlightResult?.[name]?.value ?? String((hit as Record<string, unknown>)[name] ?? '');
  // Every second part is a match.
  const parts = text.split(/<\/?em>|__\/?ais-highlight__/);
  return parts.map((part, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text keep their places
    <CustomText key={at} style={[styles.inherited, at % 2 === 1 && styles.bold]}>
      {part}
    </CustomText>
  ));
}

interface Props {
  product?: TileProduct | null;
  isHit?: boolean;
  lines: number;
  /** The brand has a line of its own. */
  isMakeUp?: boolean;
  isSmall?: boolean;
  /** Keeps the place of two lines, so that tiles side by side stay level. */
  isLevel?: boolean;
}

/** Brand and name in one text. */
export function TileName({ product, isHit, lines, isMakeUp, isSmall, isLevel }: Props) {
  const { isBold, hasComma } = useTitleSwitches();
  const style = [styles.name, isSmall && styles.small, isLevel && styles.level];
  if (isHit) {
    const hit = product as AlgoliaProductWsDTO;
    return (
      <CustomText numberOfLines={lines} style={style}>
        <MatchedField hit={hit} field="brand" /> <MatchedField hit={hit} field="name" />
      </CustomText>
    );
  }
  return (
    <CustomText numberOfLines={lines} style={style}>
      <CustomText style={[styles.inherited, styles.brand, (isBold || isMakeUp) && styles.bold]}>
        {ProductUtils.getPDPBrandName(product)}
        {isMakeUp ? '\n' : ' '}
      </CustomText>
      {hasComma && ', '}
      {ProductUtils.getPDPProductName(product)}
    </CustomText>
  );
}

const lineHeight = Theme.zeplinSize(17);
const styles = StyleSheet.create({
  name: { fontSize: Typography.zeplin.font12, lineHeight, color: Colors.brownishGrey },
  level: { minHeight: 2 * lineHeight },
  small: { fontSize: Typography.zeplin.font10, lineHeight: Theme.zeplinSize(14) },
  // Texts inside a text would otherwise bring the size and colour of their own.
  inherited: { fontSize: undefined, color: undefined },
  brand: { color: Colors.black },
  bold: { fontFamily: Typography.fontFamily.bold },
});
