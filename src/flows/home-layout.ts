import type { AppDecorateTab } from '@/records/home-layout';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { storeState } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';

/** For how long the answer is as good as a new one, in milliseconds. */
const FRESH = 10_000;

let ahead: { reader: string; time: number; layout: Promise<AppDecorateTab[]> } | undefined;

const request = () => ask<AppDecorateTab[]>(HomeActions.getAppDecorateListHome);

/** The layout is made for them. */
function currentReader(): string {
  const { region, language } = storeState().store;
  return [region, language, MemberSession.getMemberType(), MemberSession.getMemberNumber()].join();
}

/** The start requests the layout while the home's code is still loading, unless a link leads to another page. */
export function requestHomeLayout(): void {
  if (storeState().user.deeplink) return;
  ahead = { reader: currentReader(), time: Date.now(), layout: request() };
  // The home shows the failure.
  ahead.layout.catch(() => undefined);
}

/** The layout of the standard home. The first caller after the start gets the one that was requested ahead. */
export function loadHomeLayout(): Promise<AppDecorateTab[]> {
  const first = ahead;
  ahead = undefined;
  const isUsable = first?.reader === currentReader() && Date.now() - first.time < FRESH;
  return isUsable ? first.layout : request();
}
