import { FieldGroup } from './FieldGroup';
import { AttachmentComponent } from './lazy-widgets';
import type { FieldWidgetProps } from './widget';

/** One photo, stored as a data URL. */
export const PhotoField = (props: FieldWidgetProps) => (
  <FieldGroup of={props}>
    <AttachmentComponent attachment={props.value} buttonRef={props.ref} onChange={(data) => props.onChange(data)} />
  </FieldGroup>
);
