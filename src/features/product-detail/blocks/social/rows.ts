import { ProductUtils } from '@/rules/product/product-utils';
import type { Rows } from '../../layout/row-order';
import { BrandModule } from './BrandModule';
import { PdpRatingModule } from './PdpRatingModule';
import { ReviewAndShareModule } from './ReviewAndShareModule';

export const socialRows: Rows = {
  reviewAndShare: { Block: ReviewAndShareModule },
  brand: { Block: BrandModule, when: ({ variant }) => ProductUtils.getPDPBrandName(variant) !== '' },
  rating: { Block: PdpRatingModule },
};
