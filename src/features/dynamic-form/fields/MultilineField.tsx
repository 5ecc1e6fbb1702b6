import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { InputWithCounter } from '@/ui/inputs/InputWithCounter';
import { lookOf } from './look';
import type { FieldWidgetProps } from './widget';

export function MultilineField(props: FieldWidgetProps) {
  const { field, value, onChange, onBlur, ref } = props;
  const { hint, error, isRequired, disabled, testID } = lookOf(props);
  return (
    <InputWithCounter
      {...{ ref, value, hint, error, isRequired, testID, onChange }}
      title={field.label}
      placeholder={field.placeholder}
      editable={!disabled}
      maxTextLength={field.constraints?.find(({ type }) => type === C.CONSTRAINT_TYPE_LENGTH)?.parameters?.max}
      onEndEditing={onBlur}
    />
  );
}
