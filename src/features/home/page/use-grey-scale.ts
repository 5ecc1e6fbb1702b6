import { useAppSelector } from '@/store/use-app-selector';

/** Whether the home is shown without colours, as a market does while it mourns. */
export const useGreyScale = (): boolean =>
  useAppSelector(({ app, store }) => app.buConfigList[store.region]?.config?.IS_GREY_SCALE_SCREEN_ENABLED === true);
