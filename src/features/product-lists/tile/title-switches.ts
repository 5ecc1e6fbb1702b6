/*
 * Holds two remote switches for brand titles in module state that all tiles share. The first
 * subscriber starts the load, and its end notifies the listeners, which read the switches again.
 */
import { useSyncExternalStore } from 'react';
import { remoteConfig } from '@/platform/remote-config';

const plain = { isBold: false, hasComma: false };
let switches = plain;
let isAsked = false;
const listeners = new Set<() => void>();

async function load(): Promise<void> {
  try {
    remoteConfig.setDefaults({ plp_brand_is_bold: 'false', plp_brand_have_comma: 'false' });
    await remoteConfig.fetchAndActivate();
    const isBold = remoteConfig.getBoolean('plp_brand_is_bold');
    const hasComma = remoteConfig.getBoolean('plp_brand_have_comma');
    // With both off the old object stays: a new one would count as a change and re-render each
    // subscribed tile.
    if (isBold || hasComma) switches = { isBold, hasComma };
  } catch {
    switches = plain;
  }
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  if (!isAsked) load();
  // Stays true after a failed load too, so later subscribers don't ask again.
  isAsked = true;
  return () => listeners.delete(listener);
}

/** How titles set off the brand. Asked once for all tiles. */
export const useTitleSwitches = () => useSyncExternalStore(subscribe, () => switches);
