import { useEffect, useState, useSyncExternalStore } from 'react';
import { FormModel } from './form-model';
import type { FormOptions } from './form-options';
import type { FormState } from './form-state';

/** The form of a function component; a class keeps `new FormModel(options)` in a member. Another form needs a new `key`. */
export function useForm(options: FormOptions): FormModel {
  const [form] = useState(() => new FormModel(options));
  useEffect(() => {
    form.options = options;
  });
  return form;
}

/** Draws the component again when what `select` answers is no longer the same. It must not build a new object. */
export function useFormState<Part>({ store }: FormModel, select: (state: FormState) => Part): Part {
  return useSyncExternalStore(store.subscribe, () => select(store.state));
}
