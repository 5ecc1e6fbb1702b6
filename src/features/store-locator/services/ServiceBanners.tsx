import type { ComponentType } from 'react';
import type { HomeModuleProps, PressRecord } from '@/features/home';
import { DeepLink } from '@/navigation/deep-link';
import { modulesOf } from '@/navigation/features';
import type { PageComponentEntry, PageComponentVO } from '@/records/page-component';
import { ask } from '@/store/ask';
import { PageComponentActions } from '@/store/page-component/actions';

interface Props {
  banners?: PageComponentEntry[];
  /** The home's image module. */
  ImageModule?: ComponentType<HomeModuleProps<{ itemList: object[] }>>;
}

/** Loads the banners together with the code that shows them, so that they appear at once. */
export async function loadServiceBanners(): Promise<Props> {
  const [{ data }, module] = await Promise.all([
    ask<{ data?: { pageComponentVOList?: PageComponentVO[] }[] }>((done, failed) =>
      PageComponentActions.getPageComponentList('StoreServices', '', done, failed),
    ),
    modulesOf('home').ImageModule?.(),
  ]);
  const hero = data?.[0]?.pageComponentVOList?.find(({ type }) => type === 'HERO_BANNER');
  return { banners: hero?.subComponent?.filter(({ image }) => image), ImageModule: module?.default };
}

/** The banners of the store services. They are optional. */
export function ServiceBanners({ banners = [], ImageModule }: Props) {
  if (!ImageModule || banners.length === 0) return null;

  function onPress({ index = 0 }: PressRecord): void {
    const link = banners[index]?.landingTarget;
    if (link) DeepLink.follow(link);
  }
  const itemList = banners.map(({ image }) => ({ uri: { en: image } }));
  return <ImageModule config={{ itemList, lang: 'en', tvyComponentId: 'StoreServices', onPress }} />;
}
