export { LiveStreamBridge } from './live-stream-bridge';
export { StatusBadge } from './StatusBadge';
