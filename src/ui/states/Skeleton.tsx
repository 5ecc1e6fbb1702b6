import { memo, type ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Colors, Spacing, Theme } from '../tokens/design-tokens';
import { Pulse } from './Pulse';

const { zeplinSize } = Theme;

interface GroupProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A placeholder for loading content. Everything inside pulses together. */
export const Skeleton = ({ children, style }: GroupProps) => (
  <Pulse accessible role="progressbar" aria-label={I18n.translate('ui_label_loading')} style={style}>
    {children}
  </Pulse>
);

interface BoxProps {
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

/** A grey shape: by default a line of text. */
export const SkeletonBox = ({ width = '100%', height = zeplinSize(12), style }: BoxProps) => (
  <View style={[styles.box, { width, height }, style]} />
);

const times = (count: number, draw: (index: number) => ReactNode) => Array.from({ length: count }, (_, i) => draw(i));

interface TilesProps {
  count?: number;
  /** The width of one tile. By default two share the row. */
  width?: number;
  /** In one horizontal row, as in a strip. */
  isStrip?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Product tiles. */
export const SkeletonTiles = ({ count = 4, width, isStrip = false, style }: TilesProps) => (
  <Skeleton style={[styles.tiles, isStrip && styles.strip, style]}>
    {times(count, (index) => (
      <View key={index} style={[styles.tile, { width: width ?? (isStrip ? zeplinSize(140) : '47%') }]}>
        <SkeletonBox height="auto" style={styles.picture} />
        <SkeletonBox />
        <SkeletonBox width="70%" />
        <SkeletonBox width="40%" height={zeplinSize(16)} />
      </View>
    ))}
  </Skeleton>
);

interface ListProps {
  count?: number;
  style?: StyleProp<ViewStyle>;
}

/** Rows with a picture and two lines. */
export const SkeletonList = memo(function SkeletonList({ count = 4, style }: ListProps) {
  return (
    <Skeleton style={[styles.list, style]}>
      {times(count, (index) => (
        <View key={index} style={styles.row}>
          <SkeletonBox width={zeplinSize(56)} height={zeplinSize(56)} />
          <View style={styles.lines}>
            <SkeletonBox width="80%" />
            <SkeletonBox width="50%" />
          </View>
        </View>
      ))}
    </Skeleton>
  );
});

/** A banner, as wide as its place. */
export const SkeletonBanner = ({ height = zeplinSize(160), style }: Pick<BoxProps, 'height' | 'style'>) => (
  <Skeleton style={style}>
    <SkeletonBox height={height} style={styles.banner} />
  </Skeleton>
);

const styles = StyleSheet.create({
  box: { borderRadius: Spacing.smallest, backgroundColor: Colors.lineGrey },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Spacing.large },
  strip: { flexWrap: 'nowrap', justifyContent: 'flex-start', columnGap: Spacing.small, overflow: 'hidden' },
  tile: { gap: Spacing.smaller },
  picture: { aspectRatio: 1, borderRadius: Spacing.rounded.small },
  list: { gap: Spacing.base },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  lines: { flex: 1, gap: Spacing.smaller },
  banner: { borderRadius: Spacing.rounded.small },
});
