import type { TermsRecord } from '@/records/app-config';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { currentStore, dispatch } from '@/store/current-store';
import { LoadingActions } from '@/store/loading/actions';
import { LocalStorage } from '@/store/local-storage';

/** Holds the version that was agreed to in a market until the middleware has heard of it. */
const unsentKey = (market: string) => `UNSENT_TERMS_VERSION_${market}`;

async function send(versionNo: number, market: string): Promise<void> {
  try {
    await ask((onSuccess, onFailure) => AppConfigActions.postBuTermsAgreement(versionNo, onSuccess, onFailure));
    await LocalStorage.saveItem(unsentKey(market), '');
  } catch {
    // The next start tries again.
  }
}

/** While terms are in front, a return to the app does not open them a second time. */
export function setTermsShowing(isShowing: boolean): void {
  dispatch(AppConfigActions.setBuTermsShowing(isShowing, 'ALL'));
}

/** Records that the shopper agrees. Never fails: a middleware that cannot be reached does not keep them out. */
export async function agreeTo(terms: TermsRecord | undefined): Promise<void> {
  const market = currentStore.region();
  const version = Number.parseInt(String(terms?.versionNo), 10);
  const versionNo = Number.isNaN(version) ? 1 : version;
  dispatch(LoadingActions.isLoading(true));
  await LocalStorage.saveItem(unsentKey(market), versionNo);
  await send(versionNo, market);
  dispatch(AppConfigActions.setBuTermsAgreement(versionNo, market));
  setTermsShowing(false);
  dispatch(LoadingActions.isLoading(false));
}

/** Tells the middleware of an agreement that did not reach it when it was given. */
export async function resendAgreement(): Promise<void> {
  const market = currentStore.region();
  const versionNo = await LocalStorage.getItem(unsentKey(market));
  if (versionNo) await send(Number(versionNo), market);
}
