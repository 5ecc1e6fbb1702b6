import type { FieldWidgetProps } from './widget';

/** What the kit's labelled fields take from a definition. */
export const lookOf = ({ field, error, isRequired }: FieldWidgetProps) => ({
  label: field.label || field.placeholder || '',
  hint: field.additionalInfo || field.description,
  disabled: field.readOnly,
  baseColor: field.color,
  testID: field.name,
  error,
  isRequired,
});
