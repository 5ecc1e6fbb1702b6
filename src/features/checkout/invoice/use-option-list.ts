import { useEffect, useState } from 'react';
import { asList } from '@/basics/as-list';
import type { FieldOption } from '@/records/app-config';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';

/** The options of a list such as "CITY/TW": none while it is loading or has failed, and never another key's. */
export function useOptionList(key: string | undefined) {
  const [loaded, setLoaded] = useState<{ key: string; options: FieldOption[] }>();
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt asks again
  useEffect(() => {
    if (!key) return;
    let isCurrent = true;
    const keep = (reply?: { fieldOptions?: FieldOption[] }) =>
      isCurrent && setLoaded({ key, options: asList(reply?.fieldOptions) });
    dispatch(AppConfigActions.getFieldOption(key, keep));
    return () => {
      isCurrent = false;
    };
  }, [key, attempt]);

  const options = loaded && loaded.key === key ? loaded.options : [];
  return {
    options,
    labels: options.map(({ label = '' }) => label),
    loadIfMissing: () => options.length === 0 && setAttempt(attempt + 1),
  };
}
