/*
 * Finds the products for a member's personal tab. The recommendation service is asked first; if it
 * fails or sends no list, two CMS requests in a row lead to the codes chosen by editors. Either
 * way the codes end up in one product search.
 */
import type { CmsComponent, CmsPage } from '@/records/cms';
import { queryOfCodes } from '@/rules/content/product-codes';
import { MemberSession } from '@/session/member-session';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';
import { CategoryActions } from '@/store/category/actions';
import { PdpActions } from '@/store/pdp/actions';
import { PAGE_SIZE, type Question } from './tab-loader';

const labels = ['EXCLUSIVE_FOR_YOU', 'EXCLUSIVE_FOR_YOU_DEFAULT'];

/** The codes that editors chose for shoppers without a history. */
async function defaultCodes(): Promise<string[]> {
  const page = await ask<CmsPage>((done, failed) =>
    CategoryActions.getCmsContentPages({ pageType: 'ContentPage' }, done, failed),
  );
  const tabs = (page.contentSlots?.contentSlot ?? [])
    .filter(({ slotId }) => slotId === 'PersonalizationTabSlot')
    .flatMap(({ components }) => components?.component ?? [])
    .findLast(({ typeCode }) => typeCode === 'Web3PersonalizationTabComponent');
  if (!tabs?.nestedComponents) return [];
  // The ids are separated by spaces but requested with an encoded comma: "a b" becomes "a%2Cb".
  const ids = tabs.nestedComponents.replace(/ /g, '%2C');
  const { component = [] } = await ask<{ component?: CmsComponent[] }>((done, failed) =>
    AppDecorateActions.getCmsComponents('DEFAULT', ids, done, failed, 5),
  );
  // If several components carry an accepted label, the last one counts.
  return component.findLast(({ label = '' }) => labels.includes(label))?.productCodes?.split(' ') ?? [];
}

/** The recommendation service's choice for the member, else the editors' choice for everybody. */
export async function fetchPersonalProducts(): Promise<Question | undefined> {
  // An encoded space takes the place of a missing or empty member number.
  const memberNumber = MemberSession.getUserProfile()?.loyaltyInformation?.memberNumber || '%20';
  // A failure is turned into a missing answer, so both take the same way to the editors' codes.
  const answer = await ask((done, failed) =>
    PdpActions.getPersonalizedProductRecommendation({ memberNumber }, done, failed),
  ).catch(() => undefined);
  const { _id, recommends } = answer ?? {};
  const codes = recommends ?? (await defaultCodes());
  if (codes.length === 0) return undefined;
  // Only the service's own choice carries its id; the editors' products are not credited to it.
  return {
    query: queryOfCodes(codes),
    pageSize: PAGE_SIZE,
    limit: codes.length,
    recommendation: recommends ? { _id } : undefined,
  };
}
