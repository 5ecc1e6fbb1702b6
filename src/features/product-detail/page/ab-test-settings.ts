import { useEffect, useState } from 'react';
import { remoteConfig } from '@/platform/remote-config';
import { Palette } from '@/ui/tokens/design-tokens';

const defaults = {
  position_of_product_recommendation: 'fourth',
  app_pdp_add_to_cart_bg_colour: Palette.action as string,
  app_pdp_add_to_cart_text_colour: Palette.textOnDark as string,
};

/** A remote configuration with which the business tests variants of the page without a new version of the app. */
export type AbTestSettings = typeof defaults;

/** The page never waits for it: the defaults are used until it arrives, and when it fails. */
export function useAbTestSettings(): AbTestSettings {
  const [look, setLook] = useState(defaults);
  useEffect(() => {
    const read = () => Object.entries(defaults).map(([key, value]) => [key, remoteConfig.getString(key) || value]);
    remoteConfig.setDefaults(defaults);
    remoteConfig.fetchAndActivate().then(
      () => setLook(Object.fromEntries(read())),
      () => undefined,
    );
  }, []);
  return look;
}
