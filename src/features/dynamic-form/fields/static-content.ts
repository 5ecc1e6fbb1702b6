import type { StaticContentEntry } from '@/records/app-config';
import { useAppSelector } from '@/store/use-app-selector';

/** Finds the middleware's links, texts and pictures by their keys. */
export function useStaticContent(): (key: string | undefined) => StaticContentEntry | undefined {
  const entries = useAppSelector((state) => state.app.staticContentList);
  return (key) => (key ? entries?.find((entry) => entry.key === key) : undefined);
}
