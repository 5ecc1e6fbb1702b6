import type { FormField } from '@/records/form';
import { FormViewConstants as C } from '../constants';
import { TextField } from './TextField';
import { TitleField } from './TitleField';
import type { FieldWidget } from './widget';

/** Which widget draws which field. The first row that fits counts. */
const widgets: [fits: (field: FormField) => boolean, widget: FieldWidget][] = [
  [({ type }) => type === C.FORM_VIEW_TYPE_TITLE, TitleField],
];

/** A kind that the app does not know is drawn as a text field. */
export const widgetOf = (field: FormField): FieldWidget => widgets.find(([fits]) => fits(field))?.[1] ?? TextField;
