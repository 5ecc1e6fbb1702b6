export { LiveStreamBridge } from './live-stream-bridge';
export { loadShopItems, loadVideos } from './requests';
export { StatusBadge } from './StatusBadge';
export { usePollingLoad } from './use-polling-load';
