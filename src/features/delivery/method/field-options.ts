import { asList } from '@/basics/as-list';
import type { FieldOption } from '@/records/app-config';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';

/** One of the backend's option lists, by its name. */
export async function loadOptions(name: string): Promise<FieldOption[]> {
  const answer = await ask<{ fieldOptions?: FieldOption[] }>((done, failed) =>
    AppConfigActions.getFieldOption(name, done, failed),
  );
  return asList(answer?.fieldOptions);
}
