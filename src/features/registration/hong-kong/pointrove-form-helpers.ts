import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { FormViewConstants as C, FormViewHelpers } from '@/features/dynamic-form';
import type { FormDefinition, FormField } from '@/records/form';

/** The field in the form in which the engine sends what the loyalty programme expects. */
function asSent({ dependsOnField, dependsOnFieldValueIsIn, dependsOnFieldValueIsNotIn, ...field }: FormField) {
  if (field.type === C.FORM_VIEW_TYPE_HIDDEN && field.name !== C.FORM_VIEW_NAME_OVERSEA_MOBILE_NUMBER_COUNTRY_CODE) {
    return field.defaultValue === undefined ? {} : { ...field, inputValue: undefined };
  }
  const isEmailOptional = field.name === C.FORM_VIEW_NAME_EMAIL && BuConfigFlags.isPointroveGoGreenOn();
  return isEmailOptional ? { ...field, defaultValue: field.defaultValue ?? '' } : field;
}

export const PointroveFormHelpers = {
  /**
   * The request of a step and, after the last step, the one that ends the form. Unlike the engine's, these contain
   * every field whether it is visible or not, and a hidden field always sends its default.
   */
  getStepData(form: FormDefinition | undefined, step: number): ReturnType<typeof FormViewHelpers.getStepData> {
    if (!form?.steps?.[step]) return [{}];
    const steps = form.steps.map((one) => ({ ...one, fields: one.fields?.map(asSent) }));
    return FormViewHelpers.getStepData({ ...form, steps }, step);
  },
};
