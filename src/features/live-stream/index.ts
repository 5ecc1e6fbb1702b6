export { LiveStreamBridge } from './live-stream-bridge';
