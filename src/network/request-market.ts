import { RegionService } from '@/config/region-service';
import { currentStore } from '@/store/current-store';

/** The market that requests are for, in paths, headers and services alike: the chosen one, else the build's. */
export const requestMarket = (): string => currentStore.region() || RegionService.getRegion();
