import type { CmsComponent, CmsPage } from '@/records/cms';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';

/** The HTML texts of the components of one uid, in order. */
export const contentsOf = (components: CmsComponent[] | undefined, wanted: string): string[] =>
  (components ?? []).filter(({ uid }) => uid === wanted).map(({ content }) => content ?? '');

export const componentsOf = (page: CmsPage | undefined): CmsComponent[] =>
  (page?.contentSlots?.contentSlot ?? []).flatMap((slot) => slot.components?.component ?? []);

/** The content system's texts beside a product. */
export const loadProductContent = (productCode: string) =>
  ask<CmsPage | undefined>((done, failed) =>
    AppConfigActions.getHybrisCmsPage({ fields: 'DEFAULT', pageType: 'ProductPage', productCode }, done, failed),
  );
