import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import { explainRefusal } from '@/flows/permission-refusal';
import { Permissions } from '@/flows/permissions';
import { hasSettings } from '@/platform/open-address';
import { pickPhoto } from '@/platform/photos';

export type Subject = 'camera' | 'model';

/** A shopper who has chosen the model is not asked for the camera again until the app ends. */
let prefersModel = false;

export function rememberModelChoice(isPreferred: boolean): void {
  prefersModel = isPreferred;
}

export const mayUseCamera = () =>
  new Promise<boolean>((answer) =>
    Permissions.requestCameraPermission(
      () => answer(true),
      () => answer(false),
    ),
  );

/** The source for trying colours. A refusal is explained: phones offer their settings, browsers the drawn model. */
export async function chooseSubject(): Promise<Subject | undefined> {
  if (prefersModel) return 'model';
  if (await mayUseCamera()) return 'camera';
  if (hasSettings) return void explainRefusal('camera');
  prefersModel = await confirm({
    title: I18n.translate('permission_camera_title'),
    message: I18n.translate('tryOn_camera_refused'),
    no: I18n.translate('general_cancel'),
    yes: I18n.translate('tryOn_use_model'),
  });
  return prefersModel ? 'model' : undefined;
}

/** A photo of the album; undefined when it is refused, cancelled or cannot be read. */
export async function pickFromAlbum(onAllowed?: () => void): Promise<string | undefined> {
  const isAllowed = await new Promise<boolean>((answer) =>
    Permissions.requestAlbumPermission(
      () => answer(true),
      () => answer(false),
    ),
  );
  if (!isAllowed) return void explainRefusal('album');
  onAllowed?.();
  return (await pickPhoto().catch(() => undefined))?.uri;
}
