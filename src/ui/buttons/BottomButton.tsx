import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useBottomInset } from '../layout/use-insets';
import { Spacing } from '../tokens/design-tokens';
import { LARGE_HEIGHT } from './Button';
import { DockedButton, type DockedButtonProps } from './DockedButton';

/** The space to leave under the content of its page. */
export const useBottomButtonHeight = (): number => LARGE_HEIGHT + 2 * Spacing.small + useBottomInset();

/** A `DockedButton` that is drawn over the foot of a page without a `Screen`, such as a full-screen image. */
export const BottomButton = ({
  backgroundViewStyle,
  ...button
}: DockedButtonProps & { backgroundViewStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.foot, backgroundViewStyle]}>
    <DockedButton {...button} />
  </View>
);

const styles = StyleSheet.create({ foot: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 10 } });
