import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import { Permissions } from '@/flows/permissions';
import { hasSettings, openSettings } from '@/platform/open-address';

type Tell = (isGranted: boolean) => void;
const asking = (request: typeof Permissions.requestCameraPermission) => (tell: Tell) =>
  request(
    () => tell(true),
    () => tell(false),
  );

async function offerSettings(kind: string): Promise<void> {
  const text = (part: string) => I18n.translate(`gg_grant_${kind}_popup_${part}`);
  const question = { title: text('title'), message: text('message'), no: text('deny_label'), yes: text('agree_label') };
  if (await confirm(question)) await openSettings();
}

/**
 * Requests the permissions that the campaign's page needs, and offers the settings for each refusal. One alert would
 * replace another, so each waits for the previous one. A browser has no settings to offer, and asks by itself when a
 * page needs something.
 */
export async function promptForPermissions(isStillOpen: () => boolean): Promise<void> {
  if (!hasSettings) return;
  const checks = {
    push: Permissions.checkNotificationPermission,
    camera: asking(Permissions.requestCameraPermission),
    album: asking(Permissions.requestAlbumPermission),
  };
  for (const [kind, check] of Object.entries(checks)) {
    if (!isStillOpen()) return;
    const isGranted = await new Promise<boolean>(check);
    if (!isGranted && isStillOpen()) await offerSettings(kind);
  }
}
