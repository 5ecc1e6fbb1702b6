import { createContext, useContext, useEffect } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { announce } from '@/platform/announce';
import { itemCountText } from '@/rules/product-list/item-count';
import { CustomText } from '@/ui/text/CustomText';

export interface HitStats {
  nbHits: number;
  nbSortedHits?: number;
  areHitsSorted?: boolean;
}

/** The result of the surrounding hosted search; the pages that run one provide it. */
export const HitStatsContext = createContext<HitStats | undefined>(undefined);

/** The number of products on the type-ahead page. */
const PREVIEW = 4;

interface Props {
  css?: StyleProp<TextStyle>;
  /** How many of the hits the type-ahead page shows. */
  isMatchingProduct?: boolean;
}

/** The number of hits. Outside a hosted search there is none. */
export function HitCountText({ css, isMatchingProduct }: Props) {
  const stats = useContext(HitStatsContext);
  const count = (stats?.areHitsSorted === true ? stats.nbSortedHits : stats?.nbHits) ?? 0;
  const text = isMatchingProduct
    ? I18n.translate('search_hosted_label_shown', { R1: Math.min(PREVIEW, count), R2: count })
    : itemCountText(count);
  // Nobody is interrupted while typing.
  const isSaid = stats !== undefined && !isMatchingProduct;
  useEffect(() => {
    if (isSaid) announce(text);
  }, [isSaid, text]);
  return stats && <CustomText style={css}>{text}</CustomText>;
}
