import { useEffect, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import type { Coordinate } from '@/ui/map/region';
import { ownPosition } from './own-position';
import { Permissions } from './permissions';

async function findPosition(checkOnly: boolean, explainFirst = false): Promise<Coordinate | undefined> {
  const isAllowed = await new Promise<boolean>((resolve) => {
    Permissions.requestLocationPermission(
      () => resolve(true),
      () => resolve(false),
      checkOnly,
      false,
      explainFirst,
    );
  });
  return isAllowed ? ownPosition() : undefined;
}

/**
 * The shopper's position, if allowed. `locate` asks for the permission, and explains a refusal with the text of
 * `refusedKey`. With `asksAtOnce` the page does both when it opens.
 */
export function usePosition(refusedKey = 'storeLocator_alert_noPosition', asksAtOnce = false) {
  const [found, setFound] = useState<{ position?: Coordinate }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    let isOpen = true;
    findPosition(!asksAtOnce, asksAtOnce).then((position) => {
      if (!isOpen) return;
      setFound((newer) => newer ?? { position });
      if (asksAtOnce && !position) Dialogs.showLocal(refusedKey);
    });
    return () => {
      isOpen = false;
    };
  }, []);

  async function locate(): Promise<Coordinate | undefined> {
    const position = await findPosition(false);
    if (position) setFound({ position });
    else Dialogs.showLocal(refusedKey);
    return position;
  }

  return { isSettled: Boolean(found), position: found?.position, locate };
}
