import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { noFocusOutline } from '../gestures/key-presses';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing } from '../tokens/design-tokens';
import { FieldFrame, fieldTextStyle } from './FieldFrame';
import { FieldMessage } from './FieldMessage';
import { FieldButton, type Picture } from './input-buttons';

/** What the fields that open a picker have in common. */
export interface ButtonFieldProps {
  label: string;
  error?: string;
  hint?: string;
  isRequired?: boolean;
  disabled?: boolean;
  /** Shows a button that clears the choice. */
  onClear?(): void;
  baseColor?: string;
  lineType?: 'solid' | 'none';
  testID?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

interface Props extends ButtonFieldProps {
  text: string;
  icon?: Picture;
  onPress(): void;
}

/** Looks like a text field, but is pressed instead of typed into. Its name is its label and its text: "City, Taipei". */
export function ButtonField(props: Props) {
  const { label, text, error, hint, isRequired, disabled, baseColor, testID, onClear } = props;
  const button = useRef<View>(null);
  useImperativeHandle(props.ref, () => button.current as View);
  const messageId = useId();
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={props.style}>
      <FieldFrame
        {...{ label, isRequired, baseColor, isFocused }}
        isFloating={text !== ''}
        isInvalid={Boolean(error)}
        isDisabled={disabled}
        hasLine={props.lineType !== 'none'}
      >
        <CustomTouchableOpacity
          {...{ ref: button, disabled, testID, 'aria-describedby': messageId }}
          {...noFocusOutline}
          aria-label={[label, text].filter(Boolean).join(', ')}
          onPress={() => props.onPress()}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.button}
        >
          <CustomText numberOfLines={2} style={[styles.text, disabled && styles.fixed]}>
            {text}
          </CustomText>
          <AppImage
            source={props.icon ?? Images.icon_arrow_down_black()}
            tintColor={error ? Palette.error : disabled ? Palette.border : Palette.textMuted}
            style={styles.icon}
          />
        </CustomTouchableOpacity>
        {onClear && !disabled && text !== '' && (
          <FieldButton
            icon={Images.icon_close()}
            name={I18n.translate('ui_button_clear')}
            onPress={() => {
              onClear();
              // The button disappears, and must not take the keyboard's focus with it.
              button.current?.focus();
            }}
          />
        )}
      </FieldFrame>
      <FieldMessage id={messageId} error={error} hint={hint} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center' },
  text: { ...fieldTextStyle, flex: 1, paddingVertical: Spacing.smaller },
  fixed: { color: Palette.textMuted },
  icon: { width: 20, height: 20, marginHorizontal: Spacing.small },
});
