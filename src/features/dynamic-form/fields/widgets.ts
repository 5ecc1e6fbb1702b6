import type { FormField } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { isCodeField } from '../rules/code-step';
import { AddressLineField } from './AddressLineField';
import { CaptchaComponent } from './CaptchaComponent';
import { CheckBoxComponent } from './CheckBoxComponent';
import { CodeField } from './CodeField';
import { DateField } from './DateField';
import { ProductsField } from './EnquiryProductList';
import { MenberCardNum } from './MenberCardNum';
import { MobileField } from './MobileField';
import { MultilineField } from './MultilineField';
import { PhotoField } from './PhotoField';
import { RadioOptions } from './RadioOptions';
import { SelectField } from './SelectField';
import { SwitchInput } from './SwitchInput';
import { TextField } from './TextField';
import { TitleField } from './TitleField';
import { TwoColumnTextGroup } from './TwoColumnTextGroup';
import type { FieldWidget } from './widget';

type Fits = (field: FormField) => boolean;

const kind =
  (...types: string[]): Fits =>
  (field) =>
    types.includes(field.type ?? '');
const special =
  (specialType: string): Fits =>
  (field) =>
    field.specialType === specialType;
const named =
  (name: string): Fits =>
  (field) =>
    field.name === name;

/** The widget of each field. The first matching row is used. */
const widgets: [fits: Fits, widget: FieldWidget][] = [
  [special(C.FORM_VIEW_SPECIALTYPE_TNC), CheckBoxComponent],
  [kind(C.FORM_VIEW_TYPE_TITLE), TitleField],
  [kind(C.FORM_VIEW_TYPE_DISPLAY_TEXT, C.FORM_VIEW_TYPE_QX1_SPECIAL_EMAIL_DISPLAY_TEXT), TwoColumnTextGroup],
  [kind(C.FORM_VIEW_TYPE_SPECIAL_MOBILE_PHONE), MobileField],
  [special(C.FORM_VIEW_SPECIAL_TYPE_DATE), DateField],
  [kind(C.FORM_VIEW_TYPE_SELECT, C.FORM_VIEW_TYPE_MOBILE_COUNTRY_CODE), SelectField],
  [kind(C.FORM_VIEW_TYPE_CHECKBOX), CheckBoxComponent],
  [kind(C.FORM_VIEW_TYPE_TOGGLER), SwitchInput],
  [kind(C.FORM_VIEW_TYPE_RADIO), RadioOptions],
  [kind(C.FORM_VIEW_TYPE_CAPTCHA), CaptchaComponent],
  [kind(C.FORM_VIEW_TYPE_SELECTIVE_PRODUCTS), ProductsField],
  [kind(C.FORM_VIEW_TYPE_ATTACHMENT), PhotoField],
  [special(C.FORM_VIEW_SPECIAL_TYPE_MULTILINE), MultilineField],
  [isCodeField, CodeField],
  [named(C.FORM_VIEW_NAME_DATE_OF_BIRTH), DateField],
  [named(C.FORM_VIEW_NAME_MEMBERCARDNUM), MenberCardNum],
  [named(C.FORM_VIEW_NAME_ADDRESS_LINE), AddressLineField],
];

/** An unknown type is rendered as a text field. */
export const widgetOf = (field: FormField): FieldWidget => widgets.find(([fits]) => fits(field))?.[1] ?? TextField;
