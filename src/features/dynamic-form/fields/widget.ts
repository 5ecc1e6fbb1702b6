import { type ComponentType, createContext, type ReactNode, use } from 'react';
import type { FormField } from '@/records/form';

export interface Focusable {
  focus(): void;
}

/**
 * The props of a field's widget. A widget stores no value and validates nothing: it renders `value` and `error` (with
 * `FieldMessage`, which announces it) and reports what the shopper does. The functions are stable.
 */
export interface FieldWidgetProps {
  /** Label, placeholder, `readOnly`, `optionList` and the rest of the definition. */
  field: FormField;
  value: string;
  /** In the shopper's language. */
  error?: string;
  isRequired: boolean;
  /** The new value in the form's format: "true" or "false", an option's id, "token|typed". */
  onChange(value: string): void;
  /** The shopper has left the field or made a choice: from now on its error is shown. */
  onBlur(): void;
  /** The return key: moves to the next field, or submits the form. */
  onSubmitEditing(): void;
  /** Requests a missing option list again. Call it when a choice without options is opened. */
  reloadOptions(): void;
  /** For a mobile number: the field of its country code, which has no row of its own. */
  countryCode?: { field: FormField; value: string; onChange(value: string): void };
  /** Set on the control that takes the focus when the field is the first invalid one. */
  ref(control: Focusable | null): void;
}

export type FieldWidget = ComponentType<FieldWidgetProps>;

/** The props of single widgets, which a screen passes through the form view's props of the same names. */
export interface FieldExtras {
  /** One-time codes: the code's prefix, a refused code, focus at the start, the get-code button. */
  otpPrefix?: string;
  isSubmitError?: boolean;
  shouldAutoFocus?: boolean;
  getOtpBtn?: ReactNode;
  /** The get-code button beside a mobile number was pressed. */
  onRightBtnSelect?(): void;
  /** Addresses: buttons for the suggestions, for the map and back to typing, and the pin. */
  shouldGoToAutoSuggestion?(initialValue: string): void;
  shouldGoToAutoSuggestionMapView?(initialValue?: string): void;
  goToManuallyEnterAddress?(): void;
  shouldShowMiniMap?: boolean;
  displayLatitude?: number;
  displayLongitude?: number;
}

type Surroundings = FieldExtras & { formId?: string; defaultValues?: object };

export const FieldExtrasContext = createContext<Surroundings>({});

/** Not passed as props, so that only the widgets that use them re-render with their screen. */
export const useFieldExtras = (): Surroundings => use(FieldExtrasContext);
