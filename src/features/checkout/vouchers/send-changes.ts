import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import type { NetworkError } from '@/network/network-error';
import { underOverlay } from '@/store/under-overlay';

/**
 * Sends the requests one after another, whether or not they fail, shows all failures in one alert, and closes the page.
 */
export async function sendChanges(requests: (() => Promise<unknown>)[], leave: () => void): Promise<void> {
  if (requests.length === 0) return leave();
  const failures: string[] = [];
  await underOverlay(async () => {
    for (const request of requests) {
      await request().catch((error?: Partial<NetworkError>) =>
        failures.push(error?.getMessage?.() || I18n.translate('general_default_error_message')),
      );
    }
  });
  if (failures.length === 0) return leave();
  Dialogs.showApiError(failures.join('\n'), { onOneBtnPress: leave });
}
