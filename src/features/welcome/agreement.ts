import type { TermsRecord } from '@/records/app-config';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { currentStore, dispatch } from '@/store/current-store';
import { LocalStorage } from '@/store/local-storage';
import { underOverlay } from '@/store/under-overlay';

/** The accepted version by market, until the middleware has been told. */
const unsentKey = (market: string) => `UNSENT_TERMS_VERSION_${market}`;

async function send(versionNo: number, market: string): Promise<void> {
  try {
    await ask((onSuccess, onFailure) => AppConfigActions.postBuTermsAgreement(versionNo, onSuccess, onFailure));
    await LocalStorage.saveItem(unsentKey(market), '');
  } catch {
    // The next start tries again.
  }
}

/** Terms without a readable version are the first. */
export const versionOf = (terms: TermsRecord | undefined): number => Number.parseInt(String(terms?.versionNo), 10) || 1;

/** While the terms are open, a return to the app does not open them a second time. */
export function setTermsShowing(isShowing: boolean): void {
  dispatch(AppConfigActions.setBuTermsShowing(isShowing, 'ALL'));
}

/** Records the shopper's consent. Never rejects: an unreachable middleware does not keep them out. */
export async function agreeTo(terms: TermsRecord | undefined): Promise<void> {
  const market = currentStore.region();
  const versionNo = versionOf(terms);
  await underOverlay(async () => {
    await LocalStorage.saveItem(unsentKey(market), versionNo);
    await send(versionNo, market);
  });
  dispatch(AppConfigActions.setBuTermsAgreement(versionNo, market));
  setTermsShowing(false);
}

/** Sends a consent again that did not reach the middleware when it was given. */
export async function resendAgreement(): Promise<void> {
  const market = currentStore.region();
  const versionNo = await LocalStorage.getItem(unsentKey(market));
  if (versionNo) await send(Number(versionNo), market);
}
