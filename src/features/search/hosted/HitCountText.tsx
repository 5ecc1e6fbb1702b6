import { createContext, useContext } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';

export interface HitStats {
  nbHits: number;
  nbSortedHits?: number;
  areHitsSorted?: boolean;
}

/** What the hosted search around found; the pages that run one provide it. */
export const HitStatsContext = createContext<HitStats | undefined>(undefined);

/** The type-ahead page shows so many products. */
const PREVIEW = 4;

interface Props {
  css?: StyleProp<TextStyle>;
  /** How many of the hits the type-ahead page shows. */
  isMatchingProduct?: boolean;
}

/** The number of hits. Outside a hosted search there is none to show. */
export function HitCountText({ css, isMatchingProduct }: Props) {
  const stats = useContext(HitStatsContext);
  if (!stats) return null;
  const count = (stats.areHitsSorted === true ? stats.nbSortedHits : stats.nbHits) ?? 0;
  return (
    <CustomText style={css}>
      {isMatchingProduct ? `(${Math.min(PREVIEW, count)} out of ${count})` : `${count} items`}
    </CustomText>
  );
}
