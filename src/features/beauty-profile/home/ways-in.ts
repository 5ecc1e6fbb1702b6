import { backendUrl } from '@/config/build/build-config';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { withCamera } from '@/flows/with-camera';
import { NavigationService } from '@/navigation/navigation-service';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { say } from '../page/catalogue';
import { HUEROOM_PAGE } from '../sections/hueroom-page';
import type { ServiceKey } from './home-cards';

const origin = { fromBeautyProfileModule: true };

/** The first time, the tutorial comes before the profile. It counts as seen however it ends. */
export async function openBeautyProfile(): Promise<void> {
  const isNew = (await LocalStorage.getItem(StorageKey.BP_TUTORIAL_POPED)) === 'false';
  if (isNew && BuConfigFlags.isEnableBeautyProfileTutorial()) {
    await LocalStorage.saveItem(StorageKey.BP_TUTORIAL_POPED, 'true');
    NavigationService.push('TutorialAndTourPage');
  } else NavigationService.push('GlowscanBeautyProfilePage', { eventLabel: 'Homepage' });
}

/** The button of a service that the shopper has not used yet. */
export const tryActions: Record<ServiceKey, () => void> = {
  foundation: () => NavigationService.push('ModifaceLandingPage', { foundation: true, ...origin }),
  glowscan: () => NavigationService.push('SkinAnalyzerPage', origin),
  seasonal: () =>
    NavigationService.push('Webview', {
      url: backendUrl('webShop') + HUEROOM_PAGE,
      title: say('BP.HUEROOM_TITLE'),
      ...origin,
    }),
  tintly() {
    const isNewLayout = BuConfigFlags.isEnableModifaceModifaceNewLayout();
    withCamera(() =>
      NavigationService.push(isNewLayout ? 'modiface_ar_main_page_v3' : 'modiface_ar_main_page', origin),
    );
  },
};

const bannerActions = new Map([
  ['foundationFinder', tryActions.foundation],
  ['glowscanLab', tryActions.glowscan],
  ['myHueroom', tryActions.seasonal],
  ['tintly', () => withCamera(() => NavigationService.push('ModifaceLandingPage', { tintly: true, ...origin }))],
]);

export const openBanner = (id = ''): void => bannerActions.get(id)?.();
