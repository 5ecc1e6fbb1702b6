import { HuaweiDevice } from '@/config/huawei-device';
import { currentPosition } from '@/platform/position';
import type { Coordinate } from '@/ui/map/region';

/** Where the shopper is, as far as the phone can tell. Ask for the permission first. */
export async function ownPosition(): Promise<Coordinate | undefined> {
  const known =
    HuaweiDevice.isHuaweiDevice() &&
    (await new Promise<Coordinate | undefined>((resolve) =>
      HuaweiDevice.getLocation(resolve, () => resolve(undefined)),
    ));
  if (known) return known;
  const position = await currentPosition();
  // Some phones report zeros while they have no position.
  return position?.latitude && position.longitude ? position : undefined;
}
