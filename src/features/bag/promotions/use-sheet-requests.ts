import { useEffect, useRef, useState } from 'react';

export interface SheetRequests {
  /** The name of the change that is in progress. */
  busyWith: string | undefined;
  /**
   * Starts a change of the cart, unless one is in progress: they could interfere with each other. Returns whether it was
   * made.
   */
  run(name: string, change: () => Promise<void>, onFailure: (error: unknown) => void): Promise<boolean>;
  /** Applies the codes that are typed and not used yet, by their fields. */
  typedCodes: Map<string, () => Promise<boolean>>;
  isOpen(): boolean;
}

/** `onLateEnd` is called when a change ends after the sheet has closed. */
export function useSheetRequests(onLateEnd: () => void): SheetRequests {
  const [busyWith, setBusyWith] = useState<string>();
  const sheet = useRef({ isBusy: false, isOpen: true, typedCodes: new Map() }).current;
  useEffect(() => {
    sheet.isOpen = true;
    return () => {
      sheet.isOpen = false;
    };
  }, [sheet]);

  const run: SheetRequests['run'] = async (name, change, onFailure) => {
    if (sheet.isBusy) return false;
    sheet.isBusy = true;
    setBusyWith(name);
    const isDone = await change().then(
      () => true,
      (error) => {
        onFailure(error);
        return false;
      },
    );
    sheet.isBusy = false;
    setBusyWith(undefined);
    if (!sheet.isOpen) onLateEnd();
    return isDone;
  };
  return { busyWith, run, typedCodes: sheet.typedCodes, isOpen: () => sheet.isOpen };
}
