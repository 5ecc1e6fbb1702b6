import { Dialogs } from '@/alerts/dialogs';

/**
 * Closes a page after a successful request, and confirms it over the page below. However the alert is dismissed, the
 * request cannot be sent a second time.
 */
export function leaveWithAlert(
  navigation: { isFocused(): boolean; goBack(): void },
  ...alert: Parameters<typeof Dialogs.showLocalWithTitle>
): void {
  if (navigation.isFocused()) navigation.goBack();
  Dialogs.showLocalWithTitle(...alert);
}
