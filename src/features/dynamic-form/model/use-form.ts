import { useEffect, useState, useSyncExternalStore } from 'react';
import { FormModel } from './form-model';
import type { FormOptions } from './form-options';
import type { FormState } from './form-state';

/**
 * The form of a function component; a class keeps `new FormModel(options)` in a field. Another form needs a new `key`.
 */
export function useForm(options: FormOptions): FormModel {
  const [form] = useState(() => new FormModel(options));
  useEffect(() => {
    form.options = options;
  });
  return form;
}

/** Renders the component again when the result of `select` has changed. It must not create a new object. */
export function useFormState<Part>({ store }: FormModel, select: (state: FormState) => Part): Part {
  return useSyncExternalStore(store.subscribe, () => select(store.state));
}
