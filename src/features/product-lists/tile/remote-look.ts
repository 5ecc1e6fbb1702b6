import { useSyncExternalStore } from 'react';
import { remoteConfig } from '@/platform/remote-config';
import { Colors } from '@/ui/tokens/design-tokens';

/** What the business tries out on tiles without a new version of the app. */
interface RemoteLook {
  isBrandBold: boolean;
  /** Between brand and name. */
  hasComma: boolean;
  stepperColour: string;
  /** Of the signs on the picture; absent for their usual sizes. */
  firstSignSize?: number;
  secondSignSize?: number;
}

let look: RemoteLook = { isBrandBold: false, hasComma: false, stepperColour: Colors.black };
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
  // Without the service the usual look stays.
  if (!isAsked) load().catch(() => undefined);
  isAsked = true;
  return () => listeners.delete(listener);
}

/** Asked once for all tiles. */
export const useRemoteLook = (): RemoteLook => useSyncExternalStore(subscribe, () => look);
