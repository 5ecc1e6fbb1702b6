import { type Ref, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { STEP_SIZE, StepButton } from '../buttons/StepButton';
import { Pulse } from '../states/Pulse';
import { TestIds } from '../test-ids';
import { CustomTextInput } from '../text/CustomTextInput';
import { Colors, Typography } from '../tokens/design-tokens';

interface Props {
  /** For measuring, to place a tool tip. */
  ref?: Ref<View>;
  /** The text in the field. It is controlled by the parent. */
  value: string;
  /** What is counted, for screen readers, where a page has several of these. */
  subject?: string;
  onMinus: () => void;
  onPlus: () => void;
  /** Called for every change while typing; contains digits only. */
  onChangeText: (text: string) => void;
  /** Called with the text when the shopper leaves the field or presses "done". */
  onEndEditing?: (text: string) => void;
  /** A change is being sent to the bag: the number is animated. */
  isBusy?: boolean;
  disabled?: boolean;
  /** Test ids of minus, field and plus. */
  testIds?: readonly [minus: string, field: string, plus: string];
  style?: StyleProp<ViewStyle>;
}

const ofBag = [TestIds.btnCartMinusQty, TestIds.inputCartQty, TestIds.btnCartPlusQty] as const;

/** Minus, an editable quantity, and plus, always open: for the product page and the lines of the bag. */
export function QuantityField({
  ref,
  value,
  subject,
  onMinus,
  onPlus,
  onChangeText,
  onEndEditing,
  isBusy = false,
  disabled = false,
  testIds = ofBag,
  style,
}: Props) {
  const field = useRef<TextInput>(null);
  const color = disabled ? Colors.coolGrey : Colors.black;
  const named = (key: string) => [I18n.translate(key), subject].filter(Boolean).join(', ');
  return (
    <View
      ref={ref}
      role="group"
      aria-label={named('controls_quantity_label')}
      aria-busy={isBusy}
      style={[styles.frame, style]}
    >
      <StepButton
        {...TestIds.testID(testIds[0])}
        sign="minus"
        color={color}
        disabled={disabled}
        aria-label={named('controls_quantity_button_less')}
        onPress={onMinus}
      />
      <Pulse isOn={isBusy} style={styles.middle}>
        <CustomTextInput
          ref={field}
          {...TestIds.testID(testIds[1])}
          aria-label={named('controls_quantity_label')}
          allowFontScaling={false}
          value={value}
          editable={!disabled}
          inputMode="numeric"
          returnKeyType="done"
          selectTextOnFocus
          onChangeText={(text) => onChangeText(text.replace(/\D/g, ''))}
          onBlur={() => onEndEditing?.(value)}
          onSubmitEditing={() => field.current?.blur()}
          style={[styles.number, { color }]}
        />
      </Pulse>
      <StepButton
        {...TestIds.testID(testIds[2])}
        sign="plus"
        color={color}
        disabled={disabled}
        aria-label={named('controls_quantity_button_more')}
        onPress={onPlus}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: 120,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderColor: Colors.coolGrey,
    borderRadius: 18,
    backgroundColor: Colors.white,
  },
  middle: { flex: 1, height: '100%' },
  number: {
    width: '100%',
    height: '100%',
    minHeight: STEP_SIZE,
    padding: 0,
    textAlign: 'center',
    fontFamily: Typography.fontFamily.medium,
    fontSize: Typography.zeplin.font16,
  },
});
