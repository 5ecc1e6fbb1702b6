import { I18n } from '@/config/language/i18n';
import { Colors } from '@/ui/tokens/design-tokens';

interface Frame {
  background: string;
  contentBackground: string;
  rightButton?: 'share' | 'search';
  showsBag: boolean;
}

const { grey, whiteSeven, whiteFour } = Colors;

/** What stands around the content, by the page's template. */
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
  /** Given by whoever opened the page. Empty, it still keeps out all names but the brand's. */
  title?: string;
  brand?: string;
  /** Given by the opener too, until the brand's record is there. */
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
