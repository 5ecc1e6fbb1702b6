import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { CmsComponent, CmsPage } from '@/records/cms';
import { AppConfigActions } from '@/store/app-config/actions';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { dispatch } from '@/store/current-store';
import type { PageListener, PageSnapshot } from './types';

const contentOf = (cmsPage: CmsPage | undefined, slotId: string, uid: string): string =>
  (cmsPage?.contentSlots?.contentSlot ?? [])
    .filter((slot) => slot.slotId === slotId)
    .flatMap((slot) => slot.components?.component ?? [])
    .findLast((component) => component.uid === uid)?.content ?? '';

/** Without an answer the page keeps the earlier text. An empty one says that there is none. */
function loadContentPage({ page: { productCode, extras }, keep }: PageSnapshot): void {
  if (!BuConfigFlags.isEnableVOP()) return;
  const { vopBanner = '' } = extras;
  const take = (cmsPage?: CmsPage) =>
    keep({
      vopBanner: contentOf(cmsPage, 'InstallmentPlanSlot', 'InstallmentPlanComponent'),
      zarnel2message: contentOf(cmsPage, 'Zarnel2ProductDescriptionSlot', 'Zarnel2ProductDescriptionComponent'),
    });
  const keepEarlier = () => keep({ vopBanner });
  dispatch(
    AppConfigActions.getHybrisCmsPage({ fields: 'DEFAULT', pageType: 'ProductPage', productCode }, take, keepEarlier),
  );
}

function loadSubscriptionOffers({ page, keep }: PageSnapshot): void {
  const id = page.variant.ovraSubscriptionOffersInfo;
  const { subscriptionOffersHtml = '' } = page.extras;
  if (!page.setting.isSubscribe || !id) return;
  const take = (answer?: { component?: CmsComponent[] }) =>
    keep({ subscriptionOffersHtml: answer?.component?.find(({ name }) => name === id)?.content ?? '' });
  const keepEarlier = () => keep({ subscriptionOffersHtml });
  dispatch(AppDecorateActions.getCmsComponents('DEFAULT', id, take, keepEarlier));
}

export const loadSideContent: PageListener = ({ type }, moment) => {
  if (type === 'laidOut') loadContentPage(moment);
  if (type !== 'laidOut' && type !== 'variantChanged') return;
  loadSubscriptionOffers(moment);
  if (moment.page.setting.isFlashSale) dispatch(AppConfigActions.getServerTime());
};
