import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { FieldMessage } from '@/ui/inputs/FieldMessage';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { lookOf } from './look';
import { Radio } from './Radio';
import type { FieldWidgetProps } from './widget';

/** A question with "yes" and "no". Neither is chosen until the field has a value. */
export function SwitchInput(props: FieldWidgetProps) {
  const { label, hint, error, isRequired, disabled, testID } = lookOf(props);
  const answer = (value: string) => ({
    isInline: true,
    disabled,
    hasError: Boolean(error),
    isChosen: props.value === value,
    onPress: () => props.onChange(value),
  });
  return (
    <View>
      <View role="radiogroup" aria-label={label} testID={testID} style={styles.row}>
        <CustomText variant="body" style={styles.label}>
          {isRequired ? `${label} *` : label}
        </CustomText>
        <Radio ref={props.ref} label={I18n.translate('common_yes')} {...answer('true')} />
        <Radio label={I18n.translate('common_no')} {...answer('false')} />
      </View>
      {Boolean(error || hint) && <FieldMessage error={error} hint={hint} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.base },
  label: { width: '66%', flexGrow: 1, flexShrink: 1, paddingVertical: Spacing.smallest },
});
