import type { FieldOption } from './app-config';
import type { TokenRecord, userWsDTO } from './member';

/** A form that the server defines, in steps. */
export interface FormDefinition {
  id?: string;
  /** Where the values of all steps are sent in the end, and with which method. */
  submit?: string;
  requestMethod?: string;
  steps?: FormStep[];
  /** The market that it was loaded from, if that is not the chosen one: it is sent there too. */
  market?: string;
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
  /** Code of the error text; the first one that the message catalogue contains is used. */
  code?: string;
  msgCode?: string;
  errorMessage?: string;
  /** The text itself, or a code of the message catalogue. */
  message?: string;
  /** The lowest is checked first. */
  priority?: number;
  deferred?: boolean;
  parameters?: {
    min?: number;
    max?: number;
    regex?: string;
    /** The field whose value must be the same, or chooses among the patterns. */
    fieldCompare?: string;
    valuesCompare?: { entry?: { key?: string; value?: string }[] };
  };
}

/** An input, or something that a form only displays. Every value is a text; checkboxes use "true" or "false". */
export interface FormField {
  id?: string;
  name?: string;
  constraints?: FieldConstraint[];
  type?: string;
  /** A variant of the type. */
  specialType?: string;
  label?: string;
  placeholder?: string;
  description?: string;
  additionalInfo?: string;
  defaultValue?: string;
  inputValue?: string;
  readOnly?: boolean;
  digitOnly?: boolean;
  /** A mobile number shows its country code. */
  displayPrefix?: boolean;
  showCleanButton?: boolean;
  displayType?: string[];
  /** Names of styles of the form view. */
  style?: string[];
  /** Where the value is written in request bodies, and where it is read from: paths such as "address.firstName". */
  dtoFields?: string[];
  dtoFieldsForDataRead?: string[];
  /** The option list of the field. */
  fieldOptionType?: string;
  /** The field whose value selects the list: a district's region. */
  fieldOptionParentField?: string;
  autoSelectFirstOption?: boolean;
  optionList?: FieldOption[];
  /** The field whose value decides whether this one is shown, checked and sent. */
  dependsOnField?: string;
  dependsOnFieldValueIsIn?: string[];
  dependsOnFieldValueIsNotIn?: string[];

  // The fields below are set by the app.
  /** Highlights a field that the shopper must check again. */
  color?: string;
  /** The field with the country code that is shown before this mobile number. */
  countryCodeField?: string;
  /** The country code as it is shown, such as "+852". */
  arrSelected?: string[] | '';
  /** The get-code button beside a mobile number: present, enabled, disabled after a request. */
  isRightBtn?: boolean;
  isEnableOTPBtn?: boolean;
  isLockRightBtn?: boolean;
  /** For a user id that may be a mobile number or an e-mail address. */
  placeholderMobile?: string;
  placeholderEmail?: string;
  constraintsMobile?: FieldConstraint[];
  constraintsEmail?: FieldConstraint[];
}

/** The backend's answer when it has sent a one-time code. */
export interface OtpTokenInfo {
  token?: string;
  /** The number or address that received the code. */
  target?: string;
  /** Precedes the code in the message. */
  prefix?: string;
  countryCode?: string;
  maxSendCount?: number;
  sendCount?: number;
  maxTrialCount?: number;
  trialCount?: number;
  /** Milliseconds until a new code may be requested. */
  smsTimespan?: number;
}

/** The answer to a step that was accepted. */
export interface FormStepReply {
  nextFormStepId?: string;
  otpTokenResponse?: OtpTokenInfo;
  /** The loyalty programme's data about somebody who got a member card in a store. */
  register?: { loyaltyInformation?: { memberNumber?: string; initialPassword?: string }; [detail: string]: unknown };
  token?: string;
}

/** A picture with a text to type. */
export interface Captcha {
  image?: string;
  token?: string;
}

/**
 * What a submitted form answers, which depends on the form: a next step, a sign-in, the member, the code of a return or
 * an enquiry; a sample form sends back what it got.
 */
export type FormAnswer = FormStepReply | TokenRecord | userWsDTO | { code?: string } | { received?: unknown };
