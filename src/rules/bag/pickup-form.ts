import type { FieldConstraint, FormDefinition } from '@/records/form';

/** An invalid pattern forbids nothing. */
function matches(pattern: string | undefined, text: string): boolean {
  try {
    return new RegExp(pattern ?? '').test(text);
  } catch {
    return true;
  }
}

function holds({ type, parameters }: FieldConstraint, number: string, countryCode: string | undefined): boolean {
  switch (type) {
    case 'required':
      return number !== '';
    case 'pattern':
      return number === '' || matches(parameters?.regex, number);
    case 'dynamicPattern':
      return (
        parameters?.fieldCompare !== 'mobileNumberCountryCode' ||
        (parameters.valuesCompare?.entry ?? [])
          .filter(({ key }) => key === countryCode)
          .every(({ value }) => matches(value, number))
      );
    default:
      return true;
  }
}

/**
 * Checks the mobile number of the person who picks up an order. Returns the code of a message, or an empty text when it
 * is valid. Other fields are not checked here.
 */
export function checkCCFormSubmit(
  mobileNumber: string | null | undefined,
  countryCode: string | undefined,
  form: { data?: FormDefinition } | null | undefined,
  fieldName: string,
): string | undefined {
  if (fieldName !== 'mobileNumber') return undefined;
  const fields = form?.data?.steps?.[0]?.fields ?? [];
  const broken = fields
    .filter(({ name }) => name === fieldName)
    .flatMap(({ constraints }) => constraints ?? [])
    .find((constraint) => constraint.msgCode && !holds(constraint, mobileNumber ?? '', countryCode));
  return broken?.msgCode ?? '';
}
