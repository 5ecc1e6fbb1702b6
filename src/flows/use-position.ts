import { useEffect, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import type { Coordinate } from '@/ui/map/region';
import { ownPosition } from './own-position';
import { Permissions } from './permissions';

async function findPosition(checkOnly: boolean): Promise<Coordinate | undefined> {
  const isAllowed = await new Promise<boolean>((resolve) => {
    Permissions.requestLocationPermission(
      () => resolve(true),
      () => resolve(false),
      checkOnly,
    );
  });
  return isAllowed ? ownPosition() : undefined;
}

/**
 * The shopper's position, if allowed. Only `locate` asks for the permission, and explains a refusal with the text of
 * `refusedKey`.
 */
export function usePosition(refusedKey = 'storeLocator_alert_noPosition') {
  const [found, setFound] = useState<{ position?: Coordinate }>();

  useEffect(() => {
    findPosition(true).then((position) => setFound((newer) => newer ?? { position }));
  }, []);

  async function locate(): Promise<Coordinate | undefined> {
    const position = await findPosition(false);
    if (position) setFound({ position });
    else Dialogs.showLocal(refusedKey);
    return position;
  }

  return { isSettled: Boolean(found), position: found?.position, locate };
}
