/*
 * Renders a text as a button that remembers in its own state that it was pressed, and passes the
 * press on to its parent.
 */
import { useState } from 'react';
import type { GestureResponderEvent, StyleProp, TextStyle } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Colors } from '@/ui/tokens/design-tokens';

interface Props {
  content: string;
  style?: StyleProp<TextStyle>;
  onClick?: (event: GestureResponderEvent) => void;
}

/** A small text button. Its colour changes with the first press. */
export function ClickableText({ content, style, onClick }: Props) {
  const [isPressed, setPressed] = useState(false);
  function press(event: GestureResponderEvent): void {
    // Nothing sets this back, so the second colour stays until the component unmounts.
    setPressed(true);
    onClick?.(event);
  }
  // The colour is last in the style array and so wins over one in `style`.
  return (
    <CustomText
      role="button"
      onPress={press}
      style={[style, { color: isPressed ? Colors.deepPurple : Colors.secondary }]}
    >
      {content}
    </CustomText>
  );
}
