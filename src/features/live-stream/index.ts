export { LiveStreamBridge } from './live-stream-bridge';
export { loadCategories, loadShopItems, loadVideos } from './requests';
export { StatusBadge } from './StatusBadge';
export { usePollingLoad } from './use-polling-load';
