import { NavigationService } from '@/navigation/navigation-service';
import type { EStampCampaign } from '@/records/estamp-campaign';
import { cmsImageAddress } from '@/rules/content/landing-image';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';

export const openStampCard = (item: EStampCampaign): void => NavigationService.navigate('EStampCouponPage', { item });

export function openCampaign({ estampCampaignCode }: EStampCampaign): void {
  if (estampCampaignCode) NavigationService.navigate('EStampDetailPage', { estampCampaignCode });
}

/** A campaign's banner or logo. */
export function pictureOf(picture: EStampCampaign['banner']): ImageSource {
  const uri = cmsImageAddress(picture?.media?.url);
  return uri ? { uri } : Images.icon_default_square();
}
