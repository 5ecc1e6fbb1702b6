import { useEffect, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { ownPosition } from '@/flows/own-position';
import { Permissions } from '@/flows/permissions';
import type { Coordinate } from '@/ui/map/region';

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

/** The shopper's position, if allowed. Only `locate` asks for the permission, and explains a refusal. */
export function usePosition() {
  const [found, setFound] = useState<{ position?: Coordinate }>();

  useEffect(() => {
    findPosition(true).then((position) => setFound((newer) => newer ?? { position }));
  }, []);

  async function locate(): Promise<boolean> {
    const position = await findPosition(false);
    if (position) setFound({ position });
    else Dialogs.showLocal('storeLocator_alert_noPosition');
    return Boolean(position);
  }

  return { isSettled: Boolean(found), position: found?.position, locate };
}
