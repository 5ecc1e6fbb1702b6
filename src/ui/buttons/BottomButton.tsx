import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DockedButton, type DockedButtonProps } from './DockedButton';

/**
 * A `DockedButton` that lies over the foot of a page without a `Screen`, such as a picture that fills it. Leave
 * `Buttons.bottomHeightRef` of room under the content.
 */
export const BottomButton = ({
  backgroundViewStyle,
  ...button
}: DockedButtonProps & { backgroundViewStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.foot, backgroundViewStyle]}>
    <DockedButton {...button} />
  </View>
);

const styles = StyleSheet.create({ foot: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 10 } });
