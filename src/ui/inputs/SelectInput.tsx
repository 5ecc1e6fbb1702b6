import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing } from '../tokens/design-tokens';
import { ButtonField } from './ButtonField';
import { OptionSheet } from './OptionSheet';
import { SelectInputEvent, usePicker } from './use-picker';

interface Props {
  data: string[];
  /** Shown until a choice is made: the parent's choice, or a placeholder. By default the first entry. */
  value?: string;
  /** What is chosen here, for the sheet's title and for screen readers. */
  label?: string;
  onConfirm?(choice: [string]): void;
  /** On every press, also when disabled. */
  onPress?(): void;
  disable?: boolean;
  isNecessary?: boolean;
  /** `value` is the field's title, and the choice is shown under it. */
  showTitle?: boolean;
  /** Always shows `value`: the parent controls the choice. */
  shouldCompareValue?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A compact drop-down over a list of texts. A labelled field with ids is a `PickerInput`. */
export function SelectInput(props: Props) {
  const { data, value = '', label, disable, isNecessary, showTitle, style } = props;
  const { isOpen, open, close } = usePicker(SelectInputEvent.hide);
  // A choice stays until the parent passes another value, or a list without it.
  const [choice, setChoice] = useState<{ text: string; under: string }>();
  if (choice && (choice.under !== value || !data.includes(choice.text))) setChoice(undefined);
  const own = props.shouldCompareValue ? undefined : choice?.text;
  const shown = own ?? (value || data[0] || '');

  const press = () => {
    props.onPress?.();
    // An empty list may still be loading for a parent that is told of the press: it then fills the open sheet.
    if (!disable && (data.length > 0 || props.onPress)) open();
  };
  // A parent that is told of every press can explain why the field is disabled.
  const disabled = disable && !props.onPress;
  return (
    <>
      {showTitle ? (
        <ButtonField
          {...{ disabled, style }}
          label={value}
          text={own ?? ''}
          isRequired={isNecessary}
          testID={TestIds.selecteInput}
          onPress={press}
        />
      ) : (
        <CustomTouchableOpacity
          {...TestIds.testID(TestIds.selecteInput)}
          aria-label={label && label !== shown ? `${label}, ${shown}` : shown}
          disabled={disabled}
          onPress={press}
          style={[styles.row, style]}
        >
          <CustomText variant="body" color={disable ? 'textMuted' : 'text'} style={[styles.text, props.textStyle]}>
            {isNecessary ? `${shown} *` : shown}
          </CustomText>
          <AppImage
            source={Images.icon_arrow_down_black()}
            tintColor={disable ? Palette.border : Palette.text}
            style={styles.arrow}
          />
        </CustomTouchableOpacity>
      )}
      <OptionSheet
        isOpen={isOpen}
        title={showTitle ? value : label}
        options={data.map((text) => ({ id: text, label: text }))}
        chosenId={shown}
        onChoose={({ id }) => {
          setChoice({ text: id, under: value });
          props.onConfirm?.([id]);
        }}
        onClose={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  text: { flexGrow: 1, flexShrink: 1 },
  arrow: { width: 16, height: 16 },
});
