import { useSyncExternalStore } from 'react';
import { remoteConfig } from '@/platform/remote-config';
import { Colors } from '@/ui/tokens/design-tokens';

/** A remote configuration with which the business tests variants of the tiles without a new version of the app. */
interface AbTestSettings {
  isBrandBold: boolean;
  /** The space between brand and name. */
  hasComma: boolean;
  stepperColour: string;
  /** The sizes of the icons on the picture; undefined for the default ones. */
  firstSignSize?: number;
  secondSignSize?: number;
}

let look: AbTestSettings = { isBrandBold: false, hasComma: false, stepperColour: Colors.black };
let isAsked = false;
const listeners = new Set<() => void>();

async function load(): Promise<void> {
  remoteConfig.setDefaults({
    plp_brand_is_bold: 'false',
    plp_brand_have_comma: 'false',
    app_add_to_cart_border_colour: look.stepperColour,
  });
  await remoteConfig.fetchAndActivate();
  look = {
    isBrandBold: remoteConfig.getBoolean('plp_brand_is_bold'),
    hasComma: remoteConfig.getBoolean('plp_brand_have_comma'),
    stepperColour: remoteConfig.getString('app_add_to_cart_border_colour') || look.stepperColour,
    firstSignSize: remoteConfig.getNumber('pdp_first_icon_size') || undefined,
    secondSignSize: remoteConfig.getNumber('pdp_second_icon_size') || undefined,
  };
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  // Without the service the default look is used.
  if (!isAsked) load().catch(() => undefined);
  isAsked = true;
  return () => listeners.delete(listener);
}

/** Requested once for all tiles. */
export const useAbTestSettings = (): AbTestSettings => useSyncExternalStore(subscribe, () => look);
