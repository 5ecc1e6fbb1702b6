export { LiveStreamBridge } from './live-stream-bridge';
export { loadShopItems } from './requests';
export { StatusBadge } from './StatusBadge';
