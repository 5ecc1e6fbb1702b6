import type { FieldOption } from '@/records/app-config';
import type { FormDefinition, FormField } from '@/records/form';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { fieldsOf, fieldValue } from '../rules/fields';
import { parentOf, parentValueOf, staticListKey, withCascadedList, withStaticList } from '../rules/options';
import { fieldKey } from './form-state';

interface Owner {
  definition(): FormDefinition | undefined;
  changeAt(step: number, index: number, change: (field: FormField) => FormField): void;
}

const storedList = (key: string): FieldOption[] | undefined => currentStore.state()?.app.optionsList[key];
const isOption = (option: FieldOption | null) => option?.id !== undefined;

/**
 * Synchronises the option lists of a form's fields with its values. Static lists are shared through the store. A
 * cascading list is kept in its field alone, so that no form shows what was loaded for another's parent.
 */
export class OptionLists {
  /** The last request of each cascading field. An answer to an earlier one is stale. */
  private asked = new Map<string, { parentValue: string }>();
  private underWay = new Set<Promise<unknown>>();

  constructor(private owner: Owner) {}

  /** Gives every field its list; `freshKeys` have just been loaded. */
  start(freshKeys: string[]): void {
    const keys = this.listFields().flatMap(({ field, fields }) => staticListKey(field, fields) ?? []);
    this.takeStoredLists(freshKeys);
    this.loadStatic([...new Set(keys)].filter((key) => !freshKeys.includes(key)));
    this.followParents();
  }

  /** Loads the lists whose parent has changed since the last check. */
  followParents(): void {
    for (const { step, index } of this.listFields()) {
      const fields = fieldsOf(this.owner.definition(), step);
      const field = fields[index] ?? {};
      const parentValue = parentValueOf(field, fields);
      const before = this.asked.get(fieldKey(step, index));
      if (parentValue === undefined || parentValue === before?.parentValue) continue;
      // A saved address may contain a place by its label, which is replaced by an id when the parent's list arrives.
      const isSameChoice =
        !before ||
        parentOf(field, fields)?.optionList?.some(
          ({ id, label }) => id === parentValue && label === before.parentValue,
        );
      this.loadCascade(step, index, parentValue, Boolean(isSameChoice));
    }
  }

  reload(step: number, index: number): void {
    const fields = fieldsOf(this.owner.definition(), step);
    const field = fields[index];
    if (!field || field.optionList?.length || this.underWay.size > 0) return;
    const key = staticListKey(field, fields);
    const parentValue = this.asked.get(fieldKey(step, index))?.parentValue;
    if (key) this.loadStatic([key]);
    else if (parentValue) this.loadCascade(step, index, parentValue, true);
  }

  /** Resolves when no list is loading any more. */
  async settled(): Promise<void> {
    while (this.underWay.size > 0) await Promise.all(this.underWay);
  }

  private listFields() {
    const steps = this.owner.definition()?.steps ?? [];
    return steps.flatMap(({ fields = [] }, step) => fields.map((field, index) => ({ field, fields, step, index })));
  }

  private track(work: Promise<unknown>): void {
    const tracked = work.finally(() => this.underWay.delete(tracked));
    this.underWay.add(tracked);
  }

  private takeStoredLists(keys: string[]): void {
    for (const { field, fields, step, index } of this.listFields()) {
      const key = staticListKey(field, fields);
      if (key && keys.includes(key)) this.owner.changeAt(step, index, (now) => withStaticList(now, storedList(key)));
    }
  }

  /** If a list fails to load, the one stored at an earlier visit is used. */
  private loadStatic(keys: string[]): void {
    if (keys.length === 0) return;
    const take = () => this.takeStoredLists(keys);
    this.track(ask((done, failed) => FormActions.getOptionList(keys, done, failed)).then(take, take));
  }

  /**
   * `keepsValue`: the value was set together with its parent's, as for a saved address, and stays whatever the list
   * contains.
   */
  private loadCascade(step: number, index: number, parentValue: string, keepsValue: boolean): void {
    const request = { parentValue };
    this.asked.set(fieldKey(step, index), request);
    const take = (options: FieldOption[]) => {
      if (this.asked.get(fieldKey(step, index)) !== request) return;
      const optionList = options.filter(isOption);
      this.owner.changeAt(step, index, (field) =>
        keepsValue && fieldValue(field) ? { ...field, optionList } : withCascadedList(field, optionList),
      );
    };
    if (!parentValue) {
      take([]);
      return;
    }
    const field = fieldsOf(this.owner.definition(), step)[index];
    // The old options are removed at once; the choice stays until the new list arrives, which may contain it too.
    this.owner.changeAt(step, index, (now) => ({ ...now, optionList: [] }));
    const query = { fieldName: field?.fieldOptionType ?? '', parentValue };
    this.track(
      ask<FieldOption[]>((done, failed) => AppConfigActions.getFieldOptionByParentValue(query, done, failed)).then(
        take,
        () => take([]),
      ),
    );
  }
}
