import { I18n } from '@/config/language/i18n';
import { Colors } from '@/ui/tokens/design-tokens';

interface Frame {
  background: string;
  contentBackground: string;
  rightButton?: 'share' | 'search';
  showsBag: boolean;
}

const { grey, whiteSeven, whiteFour } = Colors;

/** The frame of the content, by the page's template. */
export function frameOf(template = '', isExpress = false): Frame {
  const name = template.toLowerCase();
  if (name.includes('brandlanding')) {
    return { background: grey, contentBackground: whiteSeven, rightButton: 'share', showsBag: false };
  }
  if (name.includes('promotionlanding') || name.includes('categorylanding')) {
    const rightButton = isExpress ? 'search' : undefined;
    return { background: whiteSeven, contentBackground: whiteSeven, rightButton, showsBag: true };
  }
  const ground = name.includes('serviceandevent') ? whiteFour : whiteSeven;
  return { background: ground, contentBackground: ground, showsBag: false };
}

interface Names {
  template?: string;
  /** Set by the opener. Even when empty, it overrides all names but the brand's. */
  title?: string;
  brand?: string;
  /** Also set by the opener, and used until the brand's record is loaded. */
  name?: string;
  category?: string;
  page?: string;
}

export function titleOf({ template = '', title, brand, name, category, page }: Names): string {
  if (template.toLowerCase().includes('serviceandevent')) {
    return I18n.translate('storeServiceLanding_title_serviceDetails');
  }
  return title || brand || (title ?? (name || category || page || ''));
}
