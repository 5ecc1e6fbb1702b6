import { RegionService } from '@/config/region-service';
import { currentStore } from '@/store/current-store';

/**
 * The market that requests are for, in paths, headers and services alike: the chosen one, else the build's. Only a form
 * that a mailed link opens may come from another one, and is sent there.
 */
export const requestMarket = (): string => currentStore.region() || RegionService.getRegion();
