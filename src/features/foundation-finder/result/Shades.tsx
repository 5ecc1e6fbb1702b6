import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FinderResults } from '@/records/foundation-finder';
import { dispatch } from '@/store/current-store';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Pager, type PagerHandle } from '@/ui/layout/Pager';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { reportMemberEvent, reportShade } from '../analytics';
import { FoundationProductCard } from './FoundationProductCard';
import { NoShade } from './NoShade';
import { FoundationFinderResultHelper, isShade, type Variety, varieties } from './result-helper';

const BEST = varieties.indexOf('best');
/** A card that is only scrolled past is not reported. */
const SETTLED_AFTER = 300;

/** The three shades as swatches, and below them their cards to swipe through. */
export function Shades({ results, resultId = 0 }: { results: FinderResults; resultId?: string | number }) {
  const pager = useRef<PagerHandle>(null);
  const [activeIndex, setActiveIndex] = useState(BEST);
  const [disliked, setDisliked] = useState<Partial<Record<Variety, boolean>>>({});

  const reported = useRef<Variety>('best');
  useEffect(() => {
    const type = varieties[activeIndex];
    if (!type || type === reported.current) return;
    const timer = setTimeout(() => {
      reported.current = type;
      reportShade(results[type]);
      reportMemberEvent('RECOMMEND', { type });
    }, SETTLED_AFTER);
    return () => clearTimeout(timer);
  }, [activeIndex, results]);

  function dislike(type: Variety): void {
    reportMemberEvent('EMOJI');
    const productCode = results[type]?.base_product_code ?? '';
    const isDisliked = !disliked[type];
    const mark = (isMarked: boolean) => setDisliked((all) => ({ ...all, [type]: isMarked }));
    mark(isDisliked);
    const opinion = { isLike: isDisliked ? 0 : 1, resultId, productCode } as const;
    // A failure shows no alert, so the mark is taken back.
    dispatch(FoundationFinderActions.postFoundationProductLike(opinion, undefined, () => mark(!isDisliked)));
  }

  return (
    <View style={styles.block}>
      <View role="tablist" style={styles.swatches}>
        {FoundationFinderResultHelper.toCarouselList(results).map(({ type, label, hexcolor }, index) => (
          <CustomTouchableOpacity
            key={type}
            role="tab"
            aria-selected={index === activeIndex}
            onPress={() => pager.current?.turnTo(index)}
            style={styles.swatch}
          >
            <View style={[styles.ring, index === activeIndex && styles.chosen]}>
              <View style={[styles.colour, hexcolor ? { backgroundColor: `#${hexcolor}` } : styles.none]} />
            </View>
            <CustomText variant={index === activeIndex ? 'bodyStrong' : 'body'} style={styles.label}>
              {label}
            </CustomText>
          </CustomTouchableOpacity>
        ))}
      </View>
      <Pager ref={pager} initialPage={BEST} onPageChange={setActiveIndex} dotsStyle={null}>
        {varieties.map((type) => {
          const product = results[type];
          return (
            <View key={type} style={styles.page}>
              {isShade(product) ? (
                <FoundationProductCard
                  product={product}
                  disliked={!!disliked[type]}
                  onDislike={() => dislike(type)}
                  shouldShowNotForSensitive={results.sensitiveSkin}
                />
              ) : (
                <NoShade />
              )}
            </View>
          );
        })}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.small, marginHorizontal: -Spacing.base },
  swatches: { flexDirection: 'row', paddingHorizontal: Spacing.base },
  swatch: { flex: 1, alignItems: 'center', gap: Spacing.smallest },
  ring: { padding: 3, borderWidth: 3, borderRadius: 36, borderColor: 'transparent' },
  chosen: { borderColor: Palette.price },
  colour: { width: 56, height: 56, borderRadius: 28 },
  none: { borderWidth: 1, borderStyle: 'dashed', borderColor: Palette.textMuted },
  label: { textAlign: 'center' },
  page: { flexGrow: 1, paddingHorizontal: Spacing.base },
});
