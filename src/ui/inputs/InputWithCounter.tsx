import { type Ref, useId, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { CustomText } from '../text/CustomText';
import { CustomTextInput } from '../text/CustomTextInput';
import { Palette, Spacing, Typography } from '../tokens/design-tokens';
import { fieldTextStyle } from './FieldFrame';
import { FieldMessage } from './FieldMessage';
import { useDraftGuard } from './use-draft-guard';

interface Props extends Pick<TextInputProps, 'placeholder' | 'inputAccessoryViewID' | 'testID' | 'editable'> {
  title?: string;
  /** The field is controlled, so that its parent can add a phrase or clear it. */
  value: string;
  onChange(content: string): void;
  onFocus?(): void;
  /** The shopper has left the box. The error of an empty required box is a blank. */
  onEndEditing?(content: string, error: string): void;
  maxTextLength?: number;
  hideMaxTextLength?: boolean;
  isRequired?: boolean;
  customConstraint?(content: string): string | undefined;
  /** An error from the parent; it takes precedence over that of `customConstraint`. */
  error?: string;
  hint?: string;
  ref?: Ref<TextInput>;
}

/** A text box with several lines that counts its characters. */
export function InputWithCounter(props: Props) {
  const { title = '', value, onChange, onFocus, onEndEditing, maxTextLength, hideMaxTextLength, ...rest } = props;
  const { isRequired, customConstraint, error: ownersError, hint, ...entry } = rest;
  const messageId = useId();
  const [ownError, setOwnError] = useState('');
  const [isFocused, setFocused] = useState(false);
  const error = ownersError || ownError;
  useDraftGuard(value);
  const name = title.replace(/\s*\*$/, '');

  const leave = () => {
    const found = customConstraint?.(value) ?? (isRequired && !value ? ' ' : '');
    setFocused(false);
    setOwnError(found);
    onEndEditing?.(value, found);
  };
  return (
    <View>
      {name !== '' && (
        <CustomText aria-hidden variant="body" color={error ? 'error' : 'text'} style={styles.title}>
          {isRequired || name !== title ? `${name} *` : name}
        </CustomText>
      )}
      <View style={[styles.box, isFocused && styles.focused, Boolean(error) && styles.wrong]}>
        <CustomTextInput
          {...entry}
          {...{ 'aria-invalid': Boolean(error), 'aria-required': isRequired, 'aria-describedby': messageId }}
          aria-label={name || entry.placeholder}
          multiline
          allowFontScaling={false}
          value={value}
          maxLength={maxTextLength}
          placeholderTextColor={Palette.textMuted}
          onChangeText={onChange}
          onFocus={() => {
            setFocused(true);
            setOwnError('');
            onFocus?.();
          }}
          onBlur={leave}
          style={styles.entry}
        />
        {Boolean(maxTextLength) && !hideMaxTextLength && (
          <CustomText isTiny color="textSecondary" style={styles.counter}>
            {`${value.length}/${maxTextLength}`}
          </CustomText>
        )}
      </View>
      <FieldMessage id={messageId} error={error.trim()} hint={hint} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: Spacing.smaller },
  box: {
    borderWidth: 1,
    borderColor: Palette.fill,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.fill,
  },
  focused: { borderColor: Palette.accent },
  wrong: { borderColor: Palette.error },
  entry: { ...fieldTextStyle, height: 96, padding: Spacing.small, textAlignVertical: 'top' },
  counter: {
    alignSelf: 'flex-end',
    fontSize: Typography.zeplin.font10,
    paddingHorizontal: Spacing.small,
    paddingBottom: Spacing.smaller,
  },
});
