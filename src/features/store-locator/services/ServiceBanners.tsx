import { type ComponentType, lazy, Suspense, useMemo } from 'react';
import type { HomeModuleProps, PressRecord } from '@/features/home';
import { DeepLink } from '@/navigation/deep-link';
import { modulesOf } from '@/navigation/features';
import type { PageComponentVO } from '@/records/page-component';
import { ask } from '@/store/ask';
import { PageComponentActions } from '@/store/page-component/actions';
import { useLoad } from '@/ui/states/page-load';

async function loadBanners() {
  const { data } = await ask<{ data?: { pageComponentVOList?: PageComponentVO[] }[] }>((done, failed) =>
    PageComponentActions.getPageComponentList('StoreServices', '', done, failed),
  );
  const hero = data?.[0]?.pageComponentVOList?.find(({ type }) => type === 'HERO_BANNER');
  return hero?.subComponent?.filter(({ image }) => image) ?? [];
}

/** The banners of the store services, in the home's image module. They are optional. */
export function ServiceBanners() {
  const banners = useLoad(loadBanners).data ?? [];
  const ImageModule = useMemo((): ComponentType<HomeModuleProps<{ itemList: object[] }>> | undefined => {
    const load = modulesOf('home').ImageModule;
    return load && lazy(load);
  }, []);
  if (!ImageModule || banners.length === 0) return null;

  function onPress({ index = 0 }: PressRecord): void {
    const link = banners[index]?.landingTarget;
    if (link) DeepLink.follow(link);
  }
  const itemList = banners.map(({ image }) => ({ uri: { en: image } }));
  return (
    <Suspense>
      <ImageModule config={{ itemList, lang: 'en', tvyComponentId: 'StoreServices', onPress }} />
    </Suspense>
  );
}
