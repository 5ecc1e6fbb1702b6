import type { BrandDetail, Breadcrumb } from '@/records/catalogue';
import type { CmsComponent } from '@/records/cms';

/** Shared by the blocks of one content page. */
export interface PageContext {
  /** The name of the page's template; some blocks look different by it. */
  template?: string;
  /** The props of the screen that shows the page. */
  host?: {
    route?: { name?: string; params?: { code?: string; title?: string } };
    code?: string;
    subCategory?: { name?: string };
  };
  /** The components that the slots refer to by uid. */
  components?: CmsComponent[];
  breadcrumbs?: Breadcrumb[];
  brandDetail?: BrandDetail;
  supplierName?: string;
  /** Whether the screen is in front. */
  isFocus?: boolean;
  /** The visible card of the first banner section, counted from 1. */
  activeIndex?: number;
  setActiveIndex?: (index: number) => void;
  isPromotion?: boolean;
  fallbackTitle?: string;
  /** Overrides the shop-all link's target. */
  onPressShopAll?: () => void;
}

/** Renders the components of one slot, or nothing when they don't allow it. */
export interface BlockProps {
  components: CmsComponent[];
  page: PageContext;
}

/** Whether the page's template contains that text, case-insensitively. */
export const isTemplate = ({ template }: PageContext, kind: string): boolean =>
  Boolean(template?.toLowerCase().includes(kind));

/** The loaded components for a list of uids, in its order. Unknown uids are skipped. */
export const findComponents = ({ components = [] }: PageContext, uids: string[]): CmsComponent[] =>
  uids.flatMap((uid) => components.find((component) => component.uid === uid) ?? []);
