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
  const load: PageLoad<Profile> = useLoad(() => loadProfile(isMember, provider, load.data), String(isMember));
  useOnReturn(() => load.status === 'ready' && load.refresh());

  const hasLanded = useRef(false);
  useEffect(() => {
    if (load.status !== 'ready' || hasLanded.current) return;
    hasLanded.current = true;
    FaEventLog.sendFAEventLog(FaEventName.BP_LANDING, { eventLabel, gaLoginStatus: FaTracker.getLoginStatus() });
  });
  return load;
}
