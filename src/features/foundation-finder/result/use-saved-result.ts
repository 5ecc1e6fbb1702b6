import { useEffect, useRef, useState } from 'react';
import { offerToSaveResult } from '@/flows/offer-to-save-result';
import { useIsSigningIn } from '@/flows/use-is-signing-in';
import type { FinderResults } from '@/records/foundation-finder';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import type { FoundationResultParams } from '../routes';
import { FoundationFinderResultHelper } from './result-helper';

/** Assigns a result that a guest has saved to the member who signed in. */
async function claim(resultId: string): Promise<void> {
  try {
    const reply = await ask((done, failed) =>
      FoundationFinderActions.postFoundationFinderUserUpdate({ resultId }, done, failed),
    );
    if (reply?.status?.code !== 1000) throw { code: reply?.status?.code };
  } catch (failure) {
    offerToSaveResult(failure, () => claim(resultId));
  }
}

/**
 * Saves the result on arrival, and assigns it to the member when a guest signs in. Returns a function that resolves
 * with the saved result's id; it saves again if that has failed.
 */
export function useSavedResult(results: FinderResults | null | undefined, params: FoundationResultParams) {
  const [resultId, setResultId] = useState(() =>
    params.updateResult ? currentStore.state()?.foundationFinder.foudationResultData?.resultId : undefined,
  );
  const isOwnerless = useRef(!!params.updateResult);
  const saving = useRef<Promise<string>>(undefined);

  async function save(): Promise<string> {
    const body = FoundationFinderResultHelper.convertPayload(results, params.campaignData?.campaign.id ?? 0);
    if (!body) throw new Error('No result to save');
    isOwnerless.current = !MemberSession.isLogin();
    const { data } = await ask((done, failed) => FoundationFinderActions.postFoudationResultSave(body, done, failed));
    if (!data?.resultId) throw new Error('The result was not saved');
    setResultId(data.resultId);
    return data.resultId;
  }

  async function savedId(): Promise<string> {
    if (resultId) return resultId;
    saving.current ??= save().finally(() => {
      saving.current = undefined;
    });
    return saving.current;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, on arrival
  useEffect(() => {
    if (results && results.success !== false && !params.updateResult) savedId().catch(() => undefined);
  }, []);

  const isSigningIn = useIsSigningIn();
  useEffect(() => {
    if (isSigningIn || !resultId || !isOwnerless.current || !MemberSession.isLogin()) return;
    isOwnerless.current = false;
    claim(resultId);
  }, [isSigningIn, resultId]);

  return savedId;
}
