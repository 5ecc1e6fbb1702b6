import { useAppSelector } from '@/store/use-app-selector';

/** Whether the home is shown in grey, as during a period of mourning. */
export const useGreyScale = (): boolean =>
  useAppSelector(({ app, store }) => app.buConfigList[store.region]?.config?.IS_GREY_SCALE_SCREEN_ENABLED === true);
