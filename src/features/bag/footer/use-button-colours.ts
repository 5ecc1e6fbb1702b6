import { useEffect, useState } from 'react';
import { remoteConfig } from '@/platform/remote-config';
import { Palette } from '@/ui/tokens/design-tokens';

const defaults = {
  app_checkout_btn_bg_colour: Palette.action,
  app_checkout_btn_text_colour: Palette.textOnDark,
  app_mybag_next_btn_bg_colour: Palette.action,
  app_mybag_next_btn_text_colour: Palette.textOnDark,
};

function colourOf(key: keyof typeof defaults): string {
  const colour = remoteConfig.getString(key);
  return /^#[0-9a-f]{6}$/i.test(colour) ? colour : defaults[key];
}

/** The business can change the main button's colours without a new version of the app. */
export function useButtonColours(button: 'checkout' | 'mybag_next'): { ground: string; ink: string } {
  const [, setIsFetched] = useState(false);
  useEffect(() => {
    remoteConfig.setDefaults(defaults);
    remoteConfig.fetchAndActivate().then(
      () => setIsFetched(true),
      () => undefined,
    );
  }, []);
  return { ground: colourOf(`app_${button}_btn_bg_colour`), ink: colourOf(`app_${button}_btn_text_colour`) };
}
