import { currentStore } from '@/config/current-store';
import { RegionService } from '@/config/region-service';

/** The market that requests are for, in paths, headers and services alike: the chosen one, else the build's. */
export const requestMarket = (): string => currentStore.region() || RegionService.getRegion();
