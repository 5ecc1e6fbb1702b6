/*
 * Draws one tappable box that is either a chip with text or, without a label, a bare coloured
 * swatch. It keeps no state: `active` comes from the parent, and a tap only calls `onPress`. The
 * fill is settled by the order of the style array, where a later entry overrides an earlier one.
 * memo skips a render while the props are shallowly equal, so a parent that passes a new `onPress`
 * each time renders it again.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { FilterColors } from './filter-styles';

interface Props {
  active?: boolean;
  /** Without it the tag is a plain swatch. */
  label?: string;
  /** Name for screen readers, where the tag shows no text. */
  'aria-label'?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  size?: 'mini' | 'auto' | 'max';
  /**
   * Applies while active too: given alone, it covers the chosen fill, and only the border still
   * shows the choice.
   */
  backgroundColor?: string;
  /**
   * Colours the box and its border while active, and wins over `backgroundColor`.
   */
  backgroundColorActive?: string;
  /** A star follows the label. */
  isReview?: boolean;
  /** Shown in place of the label, with a star between. */
  isRating?: { name?: string; count?: number };
}

/** A value of a filter that a tap selects or deselects. */
export const Tag = memo(function Tag(props: Props) {
  const { active = false, label, size = 'auto', backgroundColor, backgroundColorActive, isRating } = props;
  // The colour comes last, so `textStyle` can't change it.
  const text = [styles.text, props.textStyle, { color: active ? Colors.white : FilterColors.chipText }];
  const activeFill = active && backgroundColorActive;
  return (
    <CustomTouchableOpacity
      aria-label={props['aria-label']}
      aria-pressed={active}
      onPress={props.onPress}
      customHitSlop={reach}
      style={[
        styles.tag,
        active && styles.active,
        sizes[size],
        props.style,
        !!backgroundColor && { backgroundColor },
        !!activeFill && { backgroundColor: activeFill, borderColor: activeFill },
      ]}
    >
      {label ? (
        <View style={styles.content}>
          <CustomText numberOfLines={isRating ? undefined : 1} style={text}>
            {isRating ? isRating.name : label}
          </CustomText>
          {(isRating || props.isReview) && <AppImage source={Images.star()} style={styles.star} />}
          {isRating && <CustomText style={[text, styles.count]}>{isRating.count}</CustomText>}
        </View>
      ) : null}
    </CustomTouchableOpacity>
  );
});

/**
 * These constants may stand below the component because its body runs at render, after the module
 * has been evaluated.
 */
const { zeplinSize } = Theme;
const reach = { top: -zeplinSize(3), bottom: -zeplinSize(3), left: -zeplinSize(5), right: -zeplinSize(5) };
/**
 * Merged after `styles.tag`: mini makes a square of 30 by 30, while max keeps the width of 100 and
 * gives up the padding.
 */
const sizes = StyleSheet.create({ mini: { width: 30 }, auto: { width: 'auto' }, max: { paddingHorizontal: 0 } });
const styles = StyleSheet.create({
  tag: {
    width: 100,
    height: 30,
    maxWidth: '100%',
    marginBottom: 10,
    marginRight: 10,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: FilterColors.chip,
    borderTopLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: FilterColors.chip,
  },
  active: { borderColor: FilterColors.chosen, backgroundColor: FilterColors.chosen },
  content: { flexDirection: 'row', alignItems: 'center' },
  text: {
    flexShrink: 1,
    fontFamily: Typography.fontFamily.regular,
    fontSize: Typography.zeplin.font12,
    lineHeight: 30,
    letterSpacing: 0,
    textAlign: 'center',
  },
  star: { width: 12, height: 12, marginLeft: 5 },
  count: { marginLeft: 5 },
});
