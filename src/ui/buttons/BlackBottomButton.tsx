import { type StyleProp, View, type ViewStyle } from 'react-native';
import { DockedButton, type DockedButtonProps } from './DockedButton';

/** A `DockedButton` that follows the content of a page that scrolls. The style is that of its ground. */
export const BlackBottomButton = ({
  style,
  ...button
}: Omit<DockedButtonProps, 'style'> & { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <DockedButton {...button} />
  </View>
);
