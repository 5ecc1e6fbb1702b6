import { useSelector } from 'react-redux';
import type { RootState } from '@/store/root-reducer';

/** Whether the home is shown without colours, as a market does while it mourns. */
export const useGreyScale = (): boolean =>
  useSelector(
    ({ app, store }: RootState) => app.buConfigList[store.region]?.config?.IS_GREY_SCALE_SCREEN_ENABLED === true,
  );
