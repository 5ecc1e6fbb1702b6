import { I18n } from '@/config/language/i18n';
import type { CmsComponent } from '@/records/cms';
import { isTemplate, type PageContext } from '../page-context';

interface ShopAll {
  title: string;
  /** What all the products have in common. */
  name?: string;
  target?: string;
}

/** The target of a page's shop-all link: all products of its brand, category or promotion. */
export function shopAllOf(link: CmsComponent, page: PageContext): ShopAll {
  const { brandDetail, breadcrumbs = [] } = page;
  const own = link.name ?? '';
  const named = (name: string | undefined) =>
    name ? I18n.translate('landing_label_shopAll').replace('{R1}', () => name) : own;

  if (isTemplate(page, 'brandlanding')) {
    const { name, brandUrl } = brandDetail ?? {};
    return { title: named(name), name, target: brandUrl };
  }
  if (isTemplate(page, 'categorylanding')) {
    const last = breadcrumbs.at(-1);
    const name = (breadcrumbs.find(({ isKeySearch }) => isKeySearch) ?? last)?.name;
    return { title: named(name), name, target: last?.categoryCode && `/c/${last.categoryCode}` };
  }
  if (isTemplate(page, 'promotionlanding')) {
    return { title: link.linkName || own, name: link.linkName, target: link.url };
  }
  return { title: own };
}

/**
 * The list of the page's products. The address of a brand or main category would open its landing page, which is this
 * very one.
 */
export function ownProducts(page: PageContext): { fullQuery: string } | { category: string } | undefined {
  const { brandDetail, breadcrumbs = [] } = page;
  if (isTemplate(page, 'brandlanding')) {
    return brandDetail?.code ? { fullQuery: `:mostRelevant:productBrandCode:${brandDetail.code}` } : undefined;
  }
  const [main, below] = breadcrumbs;
  return isTemplate(page, 'categorylanding') && main?.categoryCode && !below
    ? { category: main.categoryCode }
    : undefined;
}
