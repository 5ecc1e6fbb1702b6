import { useEffect, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { languages } from '@/config/language/languages';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

// The texts of the pages before the result. Editors change them in the catalogue and in content records; the app's own
// texts are the fallback.

type RecordKey = 'GLOWSCAN_LANDING' | 'GLOWSCAN_GUIDELINES' | 'GLOWSCAN_PHOTO_MODULE' | 'GLOWSCAN_LOADER';
type Fields = Partial<Record<string, string>>;

/** The app's own text has the catalogue's code as its key. */
export const catalogueText = (code: string) => MessageCatalogue.getMessage(code) || I18n.translate(code);

/** The record's entry in the shopper's language; an empty one after any error. */
async function loadFields(key: RecordKey): Promise<Fields> {
  try {
    const body = await ask((done, failed) => SkinAnalysisActions.getGlowscanHomepage({ key }, done, failed));
    const wanted = languages[currentStore.region()]?.mcms[await I18n.getDeviceLangOrCachedLang()];
    const details: Fields[] = JSON.parse(body.data?.configJson ?? '').details;
    return details.find(({ languageKey }) => languageKey === wanted) ?? {};
  } catch {
    return {};
  }
}

export function useContent(key: RecordKey) {
  const [fields, setFields] = useState<Fields>();
  useEffect(() => {
    loadFields(key).then(setFields);
  }, [key]);
  return {
    isLoaded: fields !== undefined,
    /** Editors write a line break as a backslash and an n. */
    text: (field: string) =>
      String(fields?.[field] || I18n.translate(`glowscan_${field}`)).replace(/(\\n|\n) */g, '\n'),
    picture: (field: string) => (fields?.[field] ? { uri: fields[field] } : undefined),
  };
}
