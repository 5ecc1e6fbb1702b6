import { explainRefusal } from './permission-refusal';
import { Permissions } from './permissions';

/** Goes on with the camera once the shopper allows it; a refusal is explained. */
export function withCamera(next: () => void): void {
  Permissions.requestCameraPermission(next, () => explainRefusal('camera'));
}
