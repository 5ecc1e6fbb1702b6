import { useEffect, useRef, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { Interruptions } from '@/navigation/interruptions';
import { deviceLanguages } from '@/platform/device-languages';
import { tellNotLoaded } from '@/platform/not-loaded';
import { useOnForeground } from '@/ui/layout/use-on-foreground';
import { loadFonts } from '@/ui/tokens/load-fonts';
import { store } from './store';

/**
 * Loads the texts in the device's language, and again when the shopper has changed that while the app was away. Returns
 * how often they have been loaded: 0 until they are there.
 */
export function useTexts(): number {
  const [version, setVersion] = useState(0);
  const loadedFor = useRef('');

  const load = async (): Promise<void> => {
    const languages = deviceLanguages().join();
    if (languages === loadedFor.current) return;
    loadedFor.current = languages;
    await Promise.all([store.restored, loadFonts()]);
    try {
      await I18n.setI18nConfig();
      setVersion((before) => before + 1);
    } catch {
      loadedFor.current = '';
      tellNotLoaded();
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: at the start
  useEffect(() => void load(), []);
  // New texts render every page anew, and empty its fields.
  useOnForeground(() => Interruptions.whenWelcome(load));
  return version;
}
