import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { ownPosition } from '@/flows/own-position';
import { Permissions } from '@/flows/permissions';
import type { Coordinate } from '@/ui/map/region';

async function findPosition(): Promise<Coordinate | undefined> {
  const isAllowed = await new Promise<boolean>((resolve) => {
    Permissions.requestLocationPermission(
      () => resolve(true),
      () => resolve(false),
      false,
      false,
      Platform.OS === 'android',
    );
  });
  return isAllowed ? ownPosition() : undefined;
}

/** Asks for the shopper's position at once, and explains how to allow it if there is none. `locate` asks again. */
export function useOwnPosition() {
  const [position, setPosition] = useState<Coordinate>();

  async function locate(isWanted = () => true): Promise<Coordinate | undefined> {
    const found = await findPosition();
    if (found) setPosition(found);
    else if (isWanted()) Dialogs.showLocal('gps_setup_tips');
    return found;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once a visit
  useEffect(() => {
    let isOpen = true;
    void locate(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, []);

  return { position, locate };
}
