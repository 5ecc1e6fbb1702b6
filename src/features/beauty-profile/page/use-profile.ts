import { useEffect, useRef, useState } from 'react';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FaTracker } from '@/analytics/fa-tracker';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { type PageLoad, useLoad } from '@/ui/states/page-load';
import { createProductsProvider } from '../products/products-provider';
import { loadProfile, type Profile } from './load-profile';

/** Loads the profile when the page opens, and again in the background when the shopper returns from a test. */
export function useProfile(isMember: boolean, eventLabel: string | undefined): PageLoad<Profile> {
  const [provider] = useState(createProductsProvider);
  // A reload empties the page, but what had loaded before stays if a request fails again.
  const [known] = useState(() => new WeakMap<PageLoad<Profile>, Profile>());
  const load: PageLoad<Profile> = useLoad(() => loadProfile(isMember, provider, known.get(load)), String(isMember));
  if (load.data) known.set(load, load.data);
  useOnReturn(() => load.status === 'ready' && load.refresh());

  // Once for a guest, and again for the member they sign in as.
  const landed = useRef<PageLoad<Profile>>(undefined);
  useEffect(() => {
    if (load.status !== 'ready' || landed.current === load) return;
    landed.current = load;
    FaEventLog.sendFAEventLog(FaEventName.BP_LANDING, { eventLabel, gaLoginStatus: FaTracker.getLoginStatus() });
  });
  return load;
}
