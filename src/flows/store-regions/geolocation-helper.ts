import { asList } from '@/basics/as-list';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { ownPosition } from '@/flows/own-position';
import { TessapassModule } from '@/platform/geofencing';
import type { TessapassRegion } from '@/records/store';
import { currentStore, dispatch } from '@/store/current-store';
import { StoreActions } from '@/store/store/actions';
import { Permissions } from '../permissions';
import { type Area, areaAt, isArea } from './areas';
import { enterRegion, storeProgramme } from './greeting';

const WATCH_INTERVAL = 900_000;

let areas: Area[] = [];
let timer: ReturnType<typeof setInterval> | undefined;
let unsubscribe: (() => void) | undefined;

async function checkPosition(): Promise<void> {
  const position = (await Permissions.isLocationReadGranted()) && (await ownPosition());
  if (!position) return;
  const area = areaAt(position, areas);
  if (area?.id === currentStore.state()?.store.tessapassRegion?.id) return;
  dispatch(StoreActions.setTessapassRegion(area ?? null));
  if (area) await enterRegion(area);
}

/** Notifications for shoppers who come near a store. */
export const GeolocationHelper = {
  /** Watches these areas instead of the previous ones. */
  async setRegion(regions: TessapassRegion[] | undefined): Promise<void> {
    areas = asList(regions).filter(isArea);
    clearInterval(timer);
    if (areas.length > 0) timer = setInterval(checkPosition, WATCH_INTERVAL);
    const settings = {
      landingUrl: BuConfigFlags.getTessapassLandingUrl(),
      quietHours: BuConfigFlags.getTessapassQuietHours(),
      language: await I18n.getCurrentLangCode(),
    };
    await storeProgramme({ ...settings, areas });
    await TessapassModule.watch(
      areas.map(({ id, latitude, longitude, radius }) => ({ identifier: String(id), latitude, longitude, radius })),
    );
    if (areas.length > 0) await checkPosition();
  },

  /** Watches the current market's areas from now on: their list may still be loading, and changes with the market. */
  followMarket(): void {
    const listOf = () => currentStore.state()?.app.tessacardRegionList;
    let list = listOf();
    GeolocationHelper.setRegion(list);
    unsubscribe?.();
    unsubscribe = currentStore.get()?.subscribe(() => {
      if (list === listOf()) return;
      list = listOf();
      GeolocationHelper.setRegion(list);
    });
  },
};
