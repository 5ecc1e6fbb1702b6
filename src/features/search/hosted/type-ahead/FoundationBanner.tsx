import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { FoundationComponent } from '@/features/foundation-finder';
import { NavigationService } from '@/navigation/navigation-service';
import { ModifaceHelper } from '@/rules/try-on/modiface-helper';

function open(): void {
  if (ModifaceHelper.isEnableModiface()) NavigationService.push('ModifaceLandingPage', { foundation: true });
  else NavigationService.push('FoundationFinder');
}

/** A banner for the foundation finder, in markets that advertise it under the empty search bar. */
export function FoundationBanner() {
  const layout = {
    image: MessageCatalogue.getMessage('SEARCH_BANNER_IMAGE'),
    title: MessageCatalogue.getMessage('SEARCH_BANNER_TITLE'),
    subTitle: MessageCatalogue.getMessage('SEARCH_BANNER_SUBTITLE'),
    arrow: MessageCatalogue.getMessage('foundation_pink_arrow'),
  };
  const isShown = layout.image && BuConfigFlags.isFoundationFinderOn() && BuConfigFlags.isFoundationSearchBannerOn();
  return isShown ? <FoundationComponent layout={layout} buttonAction={open} /> : null;
}
