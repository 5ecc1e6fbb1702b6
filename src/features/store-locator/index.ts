export type { SelectionType } from './routes';
export { useFurtherPages, useStorePages } from './search/use-store-pages';
export { StoreLocatorCard } from './stores/StoreLocatorCard';
export { StoreMap } from './stores/StoreMap';
export { NO_POSITION, storeKey } from './stores/store-facts';
