import { useEffect, useRef, useState } from 'react';

export interface SheetRequests {
  /** The name of the change that is under way. */
  busyWith: string | undefined;
  /** Starts a change of the cart, unless one is under way: each may undo what another relies on. */
  run(name: string, change: () => Promise<void>, onFailure: (error: unknown) => void): Promise<void>;
  isOpen(): boolean;
}

/** `onLateEnd` hears of a change that ended after the sheet had closed. */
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
