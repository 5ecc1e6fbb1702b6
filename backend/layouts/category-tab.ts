import type { CmsComponent } from '@/records/cms';
import type { Call } from '../call';
import { topicsOf } from '../calls/recommendations';
import { mainCategories } from '../shop/categories';

/** The category tab's part of the content system: each main category refers to its list of topics. */
export const categoryNavigation = () => ({
  contentSlots: {
    contentSlot: [
      {
        slotId: 'Web3NavigationBarSlot',
        components: {
          component: [
            ...mainCategories.map(({ code }) => ({
              uid: `navigation-${code}`,
              link: { categoryCode: code },
              sections: `topics-${code}`,
            })),
            { uid: 'Web3BrandBarTabComponent' },
          ],
        },
      },
    ],
  },
});

/** The topics of every category, as links that carry a keyword and a label. */
export const topicComponents = (call: Call): CmsComponent[] =>
  mainCategories.flatMap(({ code }) => {
    const links = topicsOf(call, code).map(({ original, display }, at) => ({
      uid: `topic-${code}-${at}`,
      linkName: `${original}_${display}`,
    }));
    const iconLinkComponents = links.map(({ uid }) => uid).join(' ');
    return [{ uid: `topics-${code}`, typeCode: 'IconLinkListComponent', iconLinkComponents }, ...links];
  });
