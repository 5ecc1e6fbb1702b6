import { StyleSheet, View } from 'react-native';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { FieldMessage } from '@/ui/inputs/FieldMessage';
import { Spacing } from '@/ui/tokens/design-tokens';
import { TermConditions, TermsAndPrivacy, useLinkedSentence } from './consent-texts';
import type { FieldWidgetProps } from './widget';

/** A checkbox whose text may contain links. A consent without its own links gets the app's sentence. */
export function CheckBoxComponent({ field, value, error, onChange, ref }: FieldWidgetProps) {
  const content = field.label || field.description || '';
  const { text, hasLinks } = useLinkedSentence(content);
  const isConsent = field.specialType === C.FORM_VIEW_SPECIALTYPE_TNC;
  const hideCheckBox = field.type !== C.FORM_VIEW_TYPE_CHECKBOX;
  const sentence = hasLinks ? (
    <TermsAndPrivacy content={content} />
  ) : (
    isConsent && <TermConditions {...{ hideCheckBox }} />
  );
  if (hideCheckBox) return <View style={styles.sentence}>{sentence}</View>;

  const hint = field.additionalInfo || (field.label && field.description);
  return (
    <View>
      <Checkbox
        ref={ref}
        label={text}
        isChecked={value === 'true'}
        hasError={Boolean(error)}
        disabled={field.readOnly}
        testId={field.name}
        onChange={(isChecked) => onChange(String(isChecked))}
      >
        {sentence}
      </Checkbox>
      {Boolean(error || hint) && <FieldMessage error={error} hint={hint} />}
    </View>
  );
}

const styles = StyleSheet.create({ sentence: { paddingVertical: Spacing.small } });
