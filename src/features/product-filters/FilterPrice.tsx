/*
 * Lets the shopper choose a numeric range by dragging two thumbs or typing two bounds. The ends
 * come from the facet's values and the starting bounds from the query, both worked out once on
 * mounting. Dragging and typing both go through change, which updates the state and a ref
 * together, since the gesture is created once and can't see later renders. The owner hears of a
 * new range when a drag ends or a bound has been typed, not during the movement.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { floor10 } from '@/basics/floor10';
import { clamp } from '@/basics/geometry';
import { I18n } from '@/config/language/i18n';
import type { SearchFacet } from '@/records/product';
import { readRange } from '@/rules/product-list/filter-query';
import { useAppSelector } from '@/store/use-app-selector';
import { PanGesture } from '@/ui/gestures/pan-gesture';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import { BoundField } from './BoundField';
import { FilterColors } from './filter-styles';

interface Props {
  /** Its values' codes are numbers: the lowest and the highest are the ends of the slider. */
  facet?: SearchFacet;
  /** The current query, which determines the initial position of the thumbs. */
  queryValue?: string;
  onPriceChange?: (lower: number, upper: number) => void;
  /** A finger is on the slider: the surrounding scroll view should not scroll until the end. */
  onPriceChangeStart?: () => void;
  /**
   * Called at the end of each touch, before onPriceChange, even if no thumb was moved.
   */
  onPriceChangeEnd?: () => void;
  /**
   * Passed to floor10 for the ends, typed bounds and dragged values; a slider with a step rounds
   * dragged values to tenths instead.
   */
  decimalCount?: number;
  /** The range ends at the member's balance of points. */
  followWithMemberPointBalance?: boolean;
  hiddenTextInput?: boolean;
  /**
   * True by default, so the numbers beside the bar appear only where a caller passes false.
   */
  hiddenHorizontalPointLabel?: boolean;
  style?: StyleProp<ViewStyle>;
  colorOption?: { colors?: readonly [string, string]; icon?: ImageSource };
  /** Precedes the numbers: "HK$". */
  priceHeader?: string;
  /** For a hosted search: the bar begins at 0, and moves in tenths. A typed bound pushes the other one on. */
  isAlgolia?: boolean;
}

/**
 * Both are in the facet's own units; offsets on the bar are derived from them when drawing.
 */
interface Bounds {
  lower: number;
  upper: number;
}

/**
 * The size of a thumb and also its reach: a touch picks it up when less than 13 from its middle.
 */
const THUMB = 26;
/** The bar is inset by this distance on both sides; a thumb's middle is on its value. */
const INSET = 2.5;
/**
 * Only for these facets are the bounds read back from the query; others start at the ends of the
 * slider.
 */
const withQuery = ['priceValue', 'ovraMemRedemptionPoints'];

/**
 * Codes from 100 to 800 give the ends 100 and 800. With a balance of 500 they become 0 and 500, as
 * a finite limit also moves the lower end to 0. A facet without values gives 0 and 0, which the
 * drawing below must cope with.
 */
function endsOf({ facet, decimalCount }: Props, mostPoints: number): Bounds {
  const numbers = (facet?.values ?? []).map(({ code }) => floor10(code, decimalCount));
  if (numbers.length === 0) return { lower: 0, upper: 0 };
  const upper = Math.min(Math.max(...numbers), mostPoints);
  return { lower: mostPoints < Number.POSITIVE_INFINITY ? 0 : Math.min(...numbers), upper };
}

/**
 * Each bound that is not a number falls back on its own end. An upper bound above the slider's end
 * is lowered to it, for instance 900 to 800.
 */
function startingBounds({ facet, queryValue }: Props, ends: Bounds): Bounds {
  const range = withQuery.includes(facet?.code ?? '') ? readRange(queryValue) : undefined;
  if (!range) return ends;
  // Number('') is 0, so an empty lower bound is turned into NaN by hand; otherwise it would count
  // as a chosen 0 instead of falling back on the lowest end.
  const lower = range.lower === '' ? Number.NaN : Number(range.lower);
  const upper = Number(range.upper);
  return {
    lower: Number.isNaN(lower) ? ends.lower : lower,
    upper: Number.isNaN(upper) ? ends.upper : Math.min(upper, ends.upper),
  };
}

/** The range after a bound was typed. One typed beyond the other stops there; with a step it pushes that one on. */
function rangeWith(bound: keyof Bounds, typed: number, { lower, upper }: Bounds, ends: Bounds, step: number): Bounds {
  const isLower = bound === 'lower';
  // Without a step the other bound stays put: typing 600 as the lower bound of 100 to 400 gives
  // 400 to 400.
  if (!step) {
    return isLower
      ? { lower: clamp(typed, ends.lower, upper), upper }
      : { lower, upper: clamp(typed, lower, ends.upper) };
  }
  // Take ends of 10 and 100, a range of 20 to 50 and a step of 0.1. Typing 60 as the lower bound
  // gives 60 to 60.1. Typing 100 gives 100 to 100, because the push stops at the end.
  const value = clamp(typed, ends.lower, ends.upper);
  return isLower
    ? { lower: value, upper: value > upper ? Math.min(ends.upper, value + step) : upper }
    : { lower: value < lower ? Math.max(ends.lower, value - step) : lower, upper: value };
}

/**
 * A range chosen with two thumbs or two number fields. It reads its ends and thumbs when it mounts: pass a new key for
 * a new query.
 */
export const FilterPrice = memo(function FilterPrice(props: Props) {
  const { decimalCount = 0, hiddenTextInput = false, hiddenHorizontalPointLabel = true, priceHeader } = props;
  const balance = useAppSelector(({ points }) => points.userWsDTO?.pointBalanceInformation);
  // The state has no setter, so the ends stay fixed while mounted: a balance that arrives later
  // doesn't move them. A missing balance counts as 0.
  const [ends] = useState(() =>
    endsOf(props, props.followWithMemberPointBalance ? (balance?.overallPointsBalance ?? 0) : Number.POSITIVE_INFINITY),
  );
  const [bounds, setBounds] = useState(() => startingBounds(props, ends));
  // It stays 0 until the bar has been laid out. Until then offsets are 0 and movements are
  // ignored.
  const [barWidth, setBarWidth] = useState(0);
  // The thumb moved last is drawn on top where the two overlap.
  const [lastMoved, setLastMoved] = useState<keyof Bounds>('upper');
  const slider = useRef<View>(null);

  // Only the drawing starts at 0 for a hosted search; dragging and typing still stop at
  // ends.lower.
  const start = props.isAlgolia ? 0 : ends.lower;
  /** The smallest distance between the bounds. */
  const step = props.isAlgolia ? 0.1 : 0;
  const range = ends.upper - start;
  // On a bar 300 wide with ends of 100 and 800, the value 450 is halfway and gives 150. Values
  // outside the bar are held at its edges, and an empty range gives 0 instead of dividing by zero.
  const offsetOf = (value: number) => (range > 0 ? clamp((value - start) / range, 0, 1) * barWidth : 0);
  // With nothing to choose from, the upper thumb goes to the far edge, so the bar looks full and
  // the thumbs stay apart.
  const upperOffset = range > 0 ? offsetOf(bounds.upper) : barWidth;

  // The gesture is created once and reads the latest values.
  const now = useRef({ props, bounds, barWidth, lowerOffset: 0, upperOffset });
  now.current = { props, bounds, barWidth, lowerOffset: offsetOf(bounds.lower), upperOffset };

  const change = (next: Bounds) => {
    // The ref is written at once because the next movement, or the release, may come before the
    // new render and has to see this range.
    now.current.bounds = next;
    setBounds(next);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  const gesture = useMemo(() => {
    // The range when the finger came down. Travel is added to it, and the release compares with it
    // to tell whether anything changed.
    let before = bounds;
    let picked: (keyof Bounds)[] = [];
    return PanGesture.initPan(
      (_x, _y, pageX) => {
        now.current.props.onPriceChangeStart?.();
        before = now.current.bounds;
        picked = [];
        // The position arrives through a callback, and until then no thumb is picked. Subtracting
        // left and the inset turns the touch into an offset on the bar: at 182.5 with left at 20
        // it is 160, which picks a thumb at 150.
        slider.current?.measureInWindow((left) => {
          const isOn = (offset: number) => Math.abs(pageX - left - INSET - offset) < THUMB / 2;
          if (isOn(now.current.lowerOffset)) picked.push('lower');
          if (isOn(now.current.upperOffset)) picked.push('upper');
        });
      },
      (travel) => {
        // Where the thumbs overlap, the first movement decides which one is dragged.
        if (picked.length === 2) picked = travel < 0 ? ['lower'] : travel > 0 ? ['upper'] : picked;
        const [thumb] = picked;
        // Nothing moves if the touch missed both thumbs, if overlapping ones are still undecided,
        // or if the width is unknown.
        if (!thumb || picked.length > 1 || now.current.barWidth === 0) return;
        // With a width of 300 and a range of 700, a travel of 30 adds 70.
        const value = before[thumb] + (travel / now.current.barWidth) * range;
        // A thumb stops at the other one, or one step before it. The other bound can be taken from
        // before, as a drag moves only the picked thumb.
        const [from, to] = thumb === 'lower' ? [ends.lower, before.upper - step] : [before.lower + step, ends.upper];
        const moved = clamp(value, from, to);
        const next = step ? Math.round(moved * 10) / 10 : floor10(moved, decimalCount);
        setLastMoved(thumb);
        // Many small movements round to the same value; skipping those saves a render.
        if (next !== now.current.bounds[thumb]) change({ ...now.current.bounds, [thumb]: next });
      },
      () => {
        picked = [];
        const { lower, upper } = now.current.bounds;
        // Reported first and unconditionally, so that the owner can let its page scroll again even
        // after a touch that changed nothing.
        now.current.props.onPriceChangeEnd?.();
        if (lower !== before.lower || upper !== before.upper) now.current.props.onPriceChange?.(lower, upper);
      },
    );
  }, []);

  // A typed bound is a finished change, so it is limited, shown and reported in one go, without
  // the start and end calls of a drag.
  const type = (bound: keyof Bounds, typed: number) => {
    const next = rangeWith(bound, floor10(typed, decimalCount), bounds, ends, step);
    change(next);
    props.onPriceChange?.(next.lower, next.upper);
  };

  const { colors = [Colors.bondiBlue, Colors.bondiBlue], icon = Images.icon_redemption_centre_bullet() } =
    props.colorOption ?? {};
  // Subtracting half the thumb puts its middle, not its left edge, on the value. Its style lets
  // touches through to the slider, which decides by distance which thumb was meant.
  const thumb = (bound: keyof Bounds, offset: number) => (
    <View key={bound} testID={`${bound}-thumb`} style={[styles.thumb, { left: offset + INSET - THUMB / 2 }]}>
      <AppImage source={icon} style={styles.thumbImage} resizeMode="contain" />
    </View>
  );
  const thumbs = [thumb('lower', offsetOf(bounds.lower)), thumb('upper', upperOffset)];
  const label = (value: number, style: ViewStyle) => (
    <View style={style}>
      <CustomText numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
        {value}
      </CustomText>
    </View>
  );

  return (
    <View style={styles.row}>
      {!hiddenHorizontalPointLabel && label(bounds.lower, styles.lowerLabel)}
      <View style={[styles.block, props.style ?? styles.margins]}>
        {!hiddenTextInput && (
          <View style={styles.fields}>
            <BoundField
              name={I18n.translate('plp_filter_lowestPrice')}
              prefix={priceHeader}
              value={bounds.lower}
              onEnd={(typed) => type('lower', typed)}
            />
            <CustomText style={styles.to}>
              {I18n.translate(props.isAlgolia ? 'price_to' : 'redemptionProduct_label_to')}
            </CustomText>
            <BoundField
              name={I18n.translate('plp_filter_highestPrice')}
              prefix={priceHeader}
              value={bounds.upper}
              onEnd={(typed) => type('upper', typed)}
            />
          </View>
        )}
        <View ref={slider} {...gesture.panHandlers} style={[styles.slider, styles.still]}>
          <View style={styles.bar} onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout?.width ?? 0)} />
          <LinearGradient
            colors={colors}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[
              styles.bar,
              { left: offsetOf(bounds.lower) + INSET, right: undefined, width: upperOffset - offsetOf(bounds.lower) },
            ]}
          />
          {lastMoved === 'lower' ? thumbs.reverse() : thumbs}
        </View>
      </View>
      {!hiddenHorizontalPointLabel && label(bounds.upper, styles.upperLabel)}
    </View>
  );
});

const { zeplinSize } = Theme;
// Higher than the thumbs, for fingers.
const HEIGHT = 44;
/**
 * The bar and the thumbs share one middle line: the bar starts at 20 and is 4 high, a thumb starts
 * at 9 and is 26 high, so both are centred on 22.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  block: { flex: 1 },
  margins: {
    marginTop: zeplinSize(5),
    marginLeft: zeplinSize(20),
    marginRight: zeplinSize(34),
    marginBottom: zeplinSize(5),
  },
  fields: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: zeplinSize(10),
    marginBottom: zeplinSize(6),
  },
  to: { fontSize: Typography.zeplin.font14, color: Colors.brownishGrey },
  slider: { height: HEIGHT },
  // A browser would scroll the page with the finger.
  still: { touchAction: 'none', cursor: 'pointer' } as ViewStyle,
  bar: {
    position: 'absolute',
    top: HEIGHT / 2 - 2,
    left: INSET,
    right: INSET,
    height: 4,
    borderRadius: 2,
    backgroundColor: FilterColors.track,
  },
  thumb: { position: 'absolute', top: (HEIGHT - THUMB) / 2, width: THUMB, height: THUMB, pointerEvents: 'none' },
  thumbImage: { width: THUMB, height: THUMB },
  label: { fontSize: Typography.zeplin.font14, textAlign: 'center' },
  lowerLabel: { minWidth: ScreenDimensions.screenWidth * 0.15 },
  upperLabel: { maxWidth: ScreenDimensions.screenWidth * 0.15 },
});
