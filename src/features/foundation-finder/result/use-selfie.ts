import { useEffect, useState } from 'react';
import { LocalStorage } from '@/store/local-storage';
import type { FoundationResultParams } from '../routes';

const KEY = 'foundationFinderAvaterImage';

/** The selfie's address. It is stored for the visit after a sign-in, which gets no parameters. */
export function useSelfie({ avater_url, updateResult }: FoundationResultParams): string | undefined {
  const [stored, setStored] = useState<string>();
  useEffect(() => {
    if (avater_url) LocalStorage.saveItem(KEY, avater_url);
    else if (updateResult) LocalStorage.getItem(KEY).then((address) => setStored(address ?? ''));
  }, [avater_url, updateResult]);
  return avater_url ?? stored;
}
