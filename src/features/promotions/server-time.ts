import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';

/** Sends one request, and sets the clock that `serverNow` reads. Returns the time in ISO 8601. */
export async function fetchServerTime(): Promise<string> {
  const answer = await ask<{ date?: string } | undefined>((done, failed) =>
    AppConfigActions.getServerTime(done, failed, false, currentStore.region()),
  );
  if (!answer?.date) throw new Error('The server told no time');
  return answer.date;
}
