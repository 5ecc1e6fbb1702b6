import { StyleSheet, View, type ViewProps } from 'react-native';
import { initialWindow, isWideAndroid } from '../tokens/screen-dimensions';

/**
 * The content of a window. On Android's tablets and unfolded phones it stands in a phone-size frame in the middle, as
 * public/index.html shows it in wide browser windows; elsewhere this adds no view.
 */
export const PhoneFrame = ({ style, children }: ViewProps) =>
  isWideAndroid ? <View style={[styles.frame, style]}>{children}</View> : children;

const styles = StyleSheet.create({
  // Clipped: pages slide in from beyond its edge.
  frame: { flex: 1, width: initialWindow.width, maxWidth: '100%', alignSelf: 'center', overflow: 'hidden' },
});
