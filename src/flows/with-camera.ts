import { hasSettings } from '@/platform/open-address';
import { explainRefusal } from './permission-refusal';
import { Permissions } from './permissions';

/** Continues with the camera once the shopper allows it; a refusal is explained. */
export function withCamera(next: () => void): void {
  Permissions.requestCameraPermission(next, () => explainRefusal('camera'));
}

/** The same on phones. In a browser it continues at once, to a page that asks by itself and works without a camera. */
export function withCameraOnPhones(next: () => void): void {
  if (hasSettings) withCamera(next);
  else next();
}
