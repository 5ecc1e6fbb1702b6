import type { FieldOption } from './app-config';

/** A form that the server defines, in steps. */
export interface FormDefinition {
  id?: string;
  /** Where the values of all steps go in the end, and by which method. */
  submit?: string;
  requestMethod?: string;
  steps?: FormStep[];
}

export interface FormStep {
  id?: string;
  /** Where the step's values are checked. */
  submit?: string;
  fields?: FormField[];
}

export interface FormField {
  id?: string;
  type?: string;
  /** The list that a field's options come from. */
  fieldOptionType?: string;
  fieldOptions?: FieldOption[];
}
