import { type ComponentType, createContext, type ReactNode, use } from 'react';
import type { FormField } from '@/records/form';

export interface Focusable {
  focus(): void;
}

/**
 * What the form view hands to the widget of a field. A widget keeps no value and checks nothing: it draws `value` and
 * `error` (with `FieldMessage`, which announces it) and reports what the shopper does. The functions never change.
 */
export interface FieldWidgetProps {
  /** Label, placeholder, `readOnly`, `optionList` and the rest of the definition. */
  field: FormField;
  value: string;
  /** In the shopper's language. */
  error?: string;
  isRequired: boolean;
  /** The new value as the form keeps it: "true" or "false", an option's id, "token|typed". */
  onChange(value: string): void;
  /** The shopper has left the field or made a choice: from now on its error shows. */
  onBlur(): void;
  /** The return key: on to the next field, or the form is sent. */
  onSubmitEditing(): void;
  /** Asks again for an option list that did not arrive. Call it when a choice without options is opened. */
  reloadOptions(): void;
  /** For a mobile number: the field of its country code, which has no row of its own. */
  countryCode?: { field: FormField; value: string; onChange(value: string): void };
  /** Goes to the control that takes the focus when the field is the first in error. */
  ref(control: Focusable | null): void;
}

export type FieldWidget = ComponentType<FieldWidgetProps>;

/** What a screen tells single widgets, through the form view's properties of the same names. */
export interface FieldExtras {
  /** One-time codes: what stands before the code, a refused code, focus at the start, the get-code button. */
  otpPrefix?: string;
  isSubmitError?: boolean;
  shouldAutoFocus?: boolean;
  getOtpBtn?: ReactNode;
  /** The get-code button beside a mobile number was pressed. */
  onRightBtnSelect?(): void;
  /** Addresses: the ways to the suggestions, to the map and back to typing, and the pin. */
  shouldGoToAutoSuggestion?(initialValue: string): void;
  shouldGoToAutoSuggestionMapView?(initialValue?: string): void;
  goToManuallyEnterAddress?(): void;
  shouldShowMiniMap?: boolean;
  displayLatitude?: number;
  displayLongitude?: number;
}

type Surroundings = FieldExtras & { formId?: string; defaultValues?: object };

export const FieldExtrasContext = createContext<Surroundings>({});

/** Apart from the properties, so that only the widgets that ask are drawn again with their screen. */
export const useFieldExtras = (): Surroundings => use(FieldExtrasContext);
