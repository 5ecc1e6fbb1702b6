import type { FieldWidgetProps } from './widget';

/** The props of the kit's labelled fields that come from a definition. */
export const lookOf = ({ field, error, isRequired }: FieldWidgetProps) => ({
  label: field.label || field.placeholder || '',
  hint: field.additionalInfo || field.description,
  disabled: field.readOnly,
  baseColor: field.color,
  testID: field.name,
  error,
  isRequired,
});
