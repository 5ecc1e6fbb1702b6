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

/** A rule for what may be entered in a field. */
export interface FieldConstraint {
  /** "required", "length", "pattern", "dynamicPattern" and others. */
  type?: string;
  /** Names the text that tells what is wrong. */
  msgCode?: string;
  /** The text itself, or a code of the message catalogue. */
  message?: string;
  /** The lowest is checked first. */
  priority?: number;
  parameters?: {
    min?: number;
    max?: number;
    regex?: string;
    /** The field whose value chooses among the patterns. */
    fieldCompare?: string;
    valuesCompare?: { entry?: { key?: string; value?: string }[] };
  };
}

export interface FormField {
  id?: string;
  name?: string;
  constraints?: FieldConstraint[];
  type?: string;
  /** A variant of the type. */
  specialType?: string;
  label?: string;
  placeholder?: string;
  defaultValue?: string;
  /** Where the value goes in request bodies, and where it is read from: paths such as "address.firstName". */
  dtoFields?: string[];
  dtoFieldsForDataRead?: string[];
  /** The list that a field's options come from. */
  fieldOptionType?: string;
  fieldOptions?: FieldOption[];
}
