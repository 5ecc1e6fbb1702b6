import { Dialogs } from '@/alerts/dialogs';
import { untilAlertCloses } from '@/alerts/until-alert-closes';
import { NavigationService } from '@/navigation/navigation-service';

/**
 * Confirms a successful request over its page, which closes together with the alert, however that is dismissed. Resolves
 * then: a button that awaits it cannot send the request a second time.
 */
export async function leaveWithAlert(
  page: { isFocused(): boolean },
  alert: Parameters<typeof Dialogs.showLocalWithTitle>,
  pagesToClose = 1,
): Promise<void> {
  Dialogs.showLocalWithTitle(...alert);
  await untilAlertCloses();
  // The shopper may have left before the answer came.
  if (page.isFocused()) NavigationService.pop(pagesToClose);
}
