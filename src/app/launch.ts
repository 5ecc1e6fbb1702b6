import { FirstFrame } from '@/platform/first-frame';
import { mount } from './mount';

/**
 * Phones carry the whole bundle, and also run it without a screen, for a push message or a geofence: there the start
 * waits until its page is mounted.
 */
export function launch(): void {
  FirstFrame.expect();
  mount();
}
