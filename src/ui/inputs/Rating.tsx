import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { formatCount } from '@/rules/product/currency';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { AppImage } from '../media/AppImage';
import type { ImageSource } from '../media/image-source';
import { Images } from '../pictures/images';
import { Palette, Theme } from '../tokens/design-tokens';

interface Props {
  /** The displayed rating. A part of a star is drawn as a whole one: callers that don't want that round down. */
  number?: number;
  /** The shopper chooses the rating by pressing a star. */
  isSelectable?: boolean;
  /** The initial choice: five unless it is given. */
  defaultSelectableNumber?: number;
  onPress?: (stars: number) => void;
  /** Side of a star. */
  size?: number;
  imageFull?: ImageSource;
  imageEmpty?: ImageSource;
  /** Marks the star that was pressed last. */
  showTriangleView?: boolean;
  style?: StyleProp<ViewStyle>;
}

const counts = [1, 2, 3, 4, 5];

/** Five stars. */
export function Rating({
  number = 0,
  isSelectable = false,
  defaultSelectableNumber,
  onPress,
  size = Theme.zeplinSize(10),
  imageFull = Images.star_update(),
  imageEmpty = Images.star_grey_update(),
  showTriangleView = false,
  style,
}: Props) {
  const [chosen, setChosen] = useState(defaultSelectableNumber || counts.length);
  const [pressed, setPressed] = useState(chosen);
  const shown = isSelectable ? chosen : number;
  const press = (count: number) => {
    setPressed(count);
    if (!isSelectable) return;
    setChosen(count);
    onPress?.(count);
  };
  const sides = { width: size, height: size };
  const star = (count: number) => <AppImage source={shown > count - 1 ? imageFull : imageEmpty} style={sides} />;

  const name = I18n.translate('controls_rating_label', { R1: formatCount(shown) });
  // Stars that only display a rating leave the press to the tile around them.
  if (!isSelectable && !showTriangleView) {
    return (
      <View accessible role="img" aria-label={name} style={[styles.row, style]}>
        {counts.map((count) => (
          <View key={count} style={styles.star}>
            {star(count)}
          </View>
        ))}
      </View>
    );
  }
  const reach = Math.max(0, (44 - size) / 2);
  return (
    <View role="radiogroup" aria-label={name} style={[styles.row, style]}>
      {counts.map((count) => (
        <CustomTouchableOpacity
          key={count}
          role="radio"
          aria-label={I18n.translate('controls_rating_star', { R1: count })}
          aria-checked={shown === count}
          activeOpacity={1}
          hitSlop={{ top: reach, bottom: reach }}
          onPress={() => press(count)}
          style={styles.star}
        >
          {star(count)}
          {showTriangleView && count === pressed && <View style={styles.marker} />}
        </CustomTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { marginRight: 1 },
  marker: {
    position: 'absolute',
    top: '100%',
    alignSelf: 'center',
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: Palette.fill,
  },
});
