import { marketFacts } from '@/config/market-facts';
import type { PageComponentVO } from '@/records/page-component';
import { ask } from '@/store/ask';
import { PageComponentActions } from '@/store/page-component/actions';

interface PromotionPage {
  name?: string;
  pageComponentVOList?: PageComponentVO[];
}

/** The first page of a kind from the middleware. */
export async function fetchPage(keyType: string, code?: string) {
  const reply = await ask<{ data?: PromotionPage[] } | undefined>((done, failed) =>
    PageComponentActions.getPageComponentList(keyType, code, done, failed),
  );
  const { name, pageComponentVOList: list } = reply?.data?.[0] ?? {};
  return { name, components: Array.isArray(list) ? list : [] };
}

/** The two lists of announcements, by their page key. */
export const promotionKinds = {
  HotPromotion: { code: '', detail: 'HotPromotionDetail' },
  MemberPromotion: { code: undefined, detail: 'MemberPromotionDetail' },
} as const;

export type PromotionKind = keyof typeof promotionKinds;

export const hasMemberPromotions = (): boolean => Boolean(marketFacts().hasMemberPromotions);

export const fetchPromotions = async (kind: PromotionKind): Promise<PageComponentVO[]> =>
  (await fetchPage(kind, promotionKinds[kind].code)).components;

/** Member promotions are shared with the link of hot ones, so such an id may be in either list. */
export async function findPromotion(kind: PromotionKind, id: string | number): Promise<PageComponentVO | undefined> {
  const found = (await fetchPromotions(kind)).find((promotion) => String(promotion.id) === String(id));
  return found ?? (kind === 'HotPromotion' && hasMemberPromotions() ? findPromotion('MemberPromotion', id) : undefined);
}
