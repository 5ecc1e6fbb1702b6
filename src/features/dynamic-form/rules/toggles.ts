import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { FormField } from '@/records/form';
import { fieldValue, withValue } from './fields';

// A market may group switches, such as the channels of its promotions under "no promotions at all". The parent is on
// exactly when no child is.

function toggleGroup() {
  const mapping = BuConfigFlags.getToggleMapping();
  const isParent = ({ type, name }: FormField) =>
    Boolean(name && type === mapping?.PARENT_TYPE && mapping?.PARENT_NAME?.includes(name));
  const isChild = (field: FormField) => {
    if (!mapping?.CHILDREN_NAME || field.type !== mapping.CHILDREN_TYPE || isParent(field)) return false;
    try {
      return new RegExp(mapping.CHILDREN_NAME).test(field.name ?? '');
    } catch {
      return false;
    }
  };
  return { isParent, isChild };
}

const switched = (field: FormField, isOn: boolean) =>
  field.inputValue === String(isOn) ? field : withValue(field, String(isOn));

export function withToggleParent(fields: FormField[]): FormField[] {
  const { isParent, isChild } = toggleGroup();
  const isAnyOn = fields.some((field) => isChild(field) && fieldValue(field) === 'true');
  return fields.map((field) => (isParent(field) ? switched(field, !isAnyOn) : field));
}

/** The step after the rest of the group was adapted to the changed field. */
export function followToggle(fields: FormField[], changed: FormField): FormField[] {
  const { isParent, isChild } = toggleGroup();
  if (isChild(changed)) return withToggleParent(fields);
  if (!isParent(changed)) return fields;
  return fields.map((field) => (isChild(field) ? switched(field, fieldValue(changed) !== 'true') : field));
}
