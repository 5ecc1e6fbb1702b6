import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { systemFont } from './system-font';

/** The bare text field under every input: it takes the same font as `CustomText`. */
export function CustomTextInput({ style, ...others }: TextInputProps & { ref?: Ref<TextInput> }) {
  return (
    <TextInput allowFontScaling={false} {...others} style={[style, systemFont(StyleSheet.flatten(style) ?? {})]} />
  );
}
