import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf } from '@/navigation/routes';
import { hasSettings } from '@/platform/open-address';
import { withCamera } from './with-camera';

/**
 * Opens the search by photo and barcode. On a phone, refusing the camera leads to the settings. A browser has no such
 * settings, and often no camera: there the page opens in any case, and offers the album and a typed code.
 */
export function openCameraSearch(params?: ParamsOf<'search_camera'>): void {
  const open = () => NavigationService.navigate(FAScreenNameNPageTypes.search_camera, params);
  if (hasSettings) withCamera(open);
  else open();
}
