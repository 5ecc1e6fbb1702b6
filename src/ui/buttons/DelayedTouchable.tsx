import { type Insets, StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity, type CustomTouchableOpacityProps } from './CustomTouchableOpacity';

interface Props extends CustomTouchableOpacityProps {
  /** A second press area behind this one, as offsets from its edges: negative values reach outside. */
  customDelayHitSlop?: Insets;
}

/** The frame of a product tile. */
export function DelayedTouchable({ customDelayHitSlop, ...others }: Props) {
  const touchable = <CustomTouchableOpacity {...others} />;
  if (!customDelayHitSlop) return touchable;
  return (
    <View>
      <CustomTouchableOpacity
        aria-hidden
        tabIndex={-1}
        accessible={false}
        onPress={others.onPress}
        style={[styles.behind, customDelayHitSlop]}
      />
      {touchable}
    </View>
  );
}

const styles = StyleSheet.create({ behind: { position: 'absolute', zIndex: -1 } });
