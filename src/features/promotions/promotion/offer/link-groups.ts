import type { CmsComponent } from '@/records/cms';
import { splitIds } from '@/rules/content/landing-component-ids';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';

export interface LinkGroup {
  uid?: string;
  header?: string;
  links: CmsComponent[];
}

const inOrderOf = (uids: string | undefined, components: CmsComponent[]) =>
  [...new Set(splitIds(uids))].flatMap((id) => components.find(({ uid }) => uid === id) ?? []);

/** The groups in `sections`, each with its links, in the editors' order. One without links is left out. */
export const groupLinks = (sections: string | undefined, groups: CmsComponent[], links: CmsComponent[]): LinkGroup[] =>
  inOrderOf(sections, groups)
    .map(({ uid, header, iconLinkComponents }) => ({ uid, header, links: inOrderOf(iconLinkComponents, links) }))
    .filter((group) => group.links.length > 0);

async function fetchComponents(uids: string[]): Promise<CmsComponent[]> {
  if (uids.length === 0) return [];
  const answer = await ask<{ component?: CmsComponent[] }>((done, failed) =>
    AppDecorateActions.getCmsComponents('DEFAULT', uids.join(','), done, failed),
  );
  return answer.component ?? [];
}

export async function fetchLinkGroups(): Promise<LinkGroup[]> {
  const bar = await ask<CmsComponent | undefined>(AppDecorateActions.getCmsPromotionBarTabComponent);
  const groups = await fetchComponents(splitIds(bar?.sections));
  const links = await fetchComponents(groups.flatMap(({ iconLinkComponents }) => splitIds(iconLinkComponents)));
  return groupLinks(bar?.sections, groups, links);
}
