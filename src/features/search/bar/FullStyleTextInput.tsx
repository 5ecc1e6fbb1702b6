import { type Ref, useState } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle } from 'react-native';
import { CustomTextInput } from '@/ui/text/CustomTextInput';
import { Colors } from '@/ui/tokens/design-tokens';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
  /** Styles while the field is empty. */
  placeholderStyle?: StyleProp<TextStyle>;
}

/** A search field whose placeholder may look unlike the typed text. */
export function FullStyleTextInput({
  placeholderStyle,
  placeholderTextColor = Colors.warmGrey,
  style,
  onChange,
  ...others
}: Props) {
  const [isEmpty, setIsEmpty] = useState(!others.value);
  return (
    <CustomTextInput
      {...others}
      placeholderTextColor={placeholderTextColor}
      returnKeyType="search"
      onChange={(event) => {
        setIsEmpty(event.nativeEvent.text === '');
        onChange?.(event);
      }}
      style={[style, isEmpty && placeholderStyle]}
    />
  );
}
