import { FormViewConstants as C } from './form-view-constants';

interface Field {
  type?: string;
  fieldOptionType?: string;
}

interface Form {
  steps?: { fields?: Field[] }[];
}

const needsOptions = ({ type, fieldOptionType }: Field) =>
  type === C.FORM_VIEW_TYPE_SELECT || fieldOptionType === 'MOBILE_COUNTRY_CODE';

/** The option lists that a form's fields choose from, in the order of the fields. */
export function getOptionListKeys(form: Form | null | undefined): string[] {
  const fields = form?.steps?.flatMap((step) => step.fields ?? []) ?? [];
  return fields.filter(needsOptions).flatMap(({ fieldOptionType }) => fieldOptionType || []);
}
