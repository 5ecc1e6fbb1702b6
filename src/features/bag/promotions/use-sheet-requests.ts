import { useEffect, useRef, useState } from 'react';

export interface SheetRequests {
  /** The name of the change that is in progress. */
  busyWith: string | undefined;
  /** Starts a change of the cart, unless one is in progress: they could interfere with each other. */
  run(name: string, change: () => Promise<void>, onFailure: (error: unknown) => void): Promise<void>;
  isOpen(): boolean;
}

/** `onLateEnd` is called when a change ends after the sheet has closed. */
export function useSheetRequests(onLateEnd: () => void): SheetRequests {
  const [busyWith, setBusyWith] = useState<string>();
  const sheet = useRef({ isBusy: false, isOpen: true }).current;
  useEffect(() => {
    sheet.isOpen = true;
    return () => {
      sheet.isOpen = false;
    };
  }, [sheet]);

  const run: SheetRequests['run'] = async (name, change, onFailure) => {
    if (sheet.isBusy) return;
    sheet.isBusy = true;
    setBusyWith(name);
    await change().catch(onFailure);
    sheet.isBusy = false;
    setBusyWith(undefined);
    if (!sheet.isOpen) onLateEnd();
  };
  return { busyWith, run, isOpen: () => sheet.isOpen };
}
