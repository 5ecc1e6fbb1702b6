import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { useFloatingBar } from '../../layout/floating-bar';
import type { Rows } from '../../layout/row-order';
import type { BlockProps } from '../../page/types';
import { MainBigImageModule } from './MainBigImageModule';
import { MainImageModule } from './MainImageModule';

/** Only the large gallery has space for the social-proof banner. */
function Pictures({ page: { variant, promotions, extras } }: BlockProps) {
  const { covered } = useFloatingBar();
  const product = { pdpData: variant, promotionData: promotions };
  return BuConfigFlags.isShowPDPSocialProofMessaging() ? (
    <MainBigImageModule
      {...product}
      socialProofMessages={extras.socialProofMessages}
      PromotionIconPaddingTop={covered}
    />
  ) : (
    <MainImageModule {...product} />
  );
}

export const pictureRows: Rows = { images: { Block: Pictures } };
