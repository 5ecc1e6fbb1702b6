import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { UXCam } from '@/platform/uxcam';
import { Input, type InputHandle, type InputProps } from '../inputs/Input';
import { useDraftGuard } from '../inputs/use-draft-guard';
import { CustomTextInput } from '../text/CustomTextInput';
import { CodeBoxes } from './CodeBoxes';

export const CODE_LENGTH = 6;
/** One form has a labelled field instead of the boxes. */
export const hasLabelledCode = (formId?: string): boolean => formId === 'mobileForgottenPasswordByMemberInfoForm';
const KEYBOARD_DELAY = 500;
const secret = { secureTextEntry: true, textContentType: 'none', autoComplete: 'off' } as const;

interface Props {
  /** With it the code is controlled. */
  value?: string;
  /** On every change; owners may submit as soon as the code is complete. */
  onCodeChange?: (code: string) => void;
  /** Returns what is wrong with a code. Only the labelled field shows it. */
  customConstraint?: InputProps['customConstraint'];
  /** Colours the empty boxes. */
  isError?: boolean;
  /** Only the labelled field shows it. */
  error?: string;
  /** The code stays empty while this is set. */
  shouldFlushInput?: boolean;
  shouldAutoFocus?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Narrower boxes, which leave room for the code's prefix. */
  smallSizeForPrefix?: boolean;
  /** For a six-digit password: the digits are hidden, and the input has this name. */
  secretLabel?: string;
  formId?: string;
  /** Placed at the end of the labelled field. */
  getOtpBtn?: ReactNode;
  onSubmitEditing?: () => void;
  ref?: Ref<{ focus(): void }>;
}

/** Takes a six-digit one-time code: typed, pasted, or filled in by the system from a text message. */
export function VerificationCodeInput(props: Props) {
  const { shouldAutoFocus = false, shouldFlushInput = false } = props;
  const entry = useRef<TextInput>(null);
  const labelled = useRef<InputHandle>(null);
  useImperativeHandle(props.ref, () => ({ focus: () => (entry.current ?? labelled.current)?.focus() }), []);
  const [ownValue, setValue] = useState('');
  const value = props.value ?? ownValue;
  useDraftGuard(value);
  const [isFocused, setIsFocused] = useState(false);
  if (shouldFlushInput && ownValue) setValue('');

  // Android shows no keyboard for a field that is focused while its page is still sliding in.
  useEffect(() => {
    if (Platform.OS !== 'android' || !shouldAutoFocus) return;
    const timer = setTimeout(() => {
      entry.current?.blur();
      entry.current?.focus();
    }, KEYBOARD_DELAY);
    return () => clearTimeout(timer);
  }, [shouldAutoFocus]);

  function change(text: string) {
    // Truncated here and not by `maxLength`, which would lose the last digit of a pasted "123 456".
    const digits = text.replace(/\D/g, '');
    // The caret is always at the end, so a code that is pasted over a wrong one is appended to it.
    const isPastedOver = digits.length === value.length + CODE_LENGTH && digits.startsWith(value);
    const code = isPastedOver ? digits.slice(-CODE_LENGTH) : digits.slice(0, CODE_LENGTH);
    if (code === value) return;
    setValue(code);
    props.onCodeChange?.(code);
  }

  const input = {
    value,
    'aria-label': I18n.translate('oneTimeCode_label_code'),
    caretHidden: true,
    inputMode: 'numeric',
    returnKeyType: 'done',
    onSubmitEditing: props.onSubmitEditing,
    textContentType: 'oneTimeCode',
    autoComplete: Platform.OS === 'android' ? 'sms-otp' : 'one-time-code',
    ...(props.secretLabel && { ...secret, 'aria-label': props.secretLabel }),
  } satisfies TextInputProps;

  if (hasLabelledCode(props.formId)) {
    return (
      <View ref={UXCam.occludeSensitiveView}>
        <Input
          {...input}
          ref={labelled}
          isInvalid={props.isError}
          error={props.error}
          label={MessageCatalogue.getMessage('Verification Code*')}
          customConstraint={props.customConstraint}
          rightButton={props.getOtpBtn}
          onChange={change}
        />
      </View>
    );
  }
  return (
    <View ref={UXCam.occludeSensitiveView}>
      <CodeBoxes
        code={props.secretLabel ? '•'.repeat(value.length) : value}
        length={CODE_LENGTH}
        isFocused={isFocused}
        isError={props.isError}
        isSmall={props.smallSizeForPrefix}
      />
      <CustomTextInput
        {...input}
        ref={entry}
        aria-invalid={props.isError}
        autoFocus={shouldAutoFocus}
        selection={{ start: value.length, end: value.length }}
        onChangeText={change}
        onFocus={() => {
          setIsFocused(true);
          props.onFocus?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          props.onBlur?.();
        }}
        style={styles.entry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // It covers the boxes, so that a press focuses it and a long one offers to paste. iOS ignores a fully transparent
  // view.
  entry: {
    position: 'absolute',
    top: -10,
    bottom: -10,
    width: '100%',
    opacity: 0.02,
    color: 'transparent',
    fontSize: 16,
  },
});
