import type { GlowscanTaggingData } from '@/records/beauty-profile';
import type { OwnProducts } from './purchases/use-own-products';

/** What the beauty profile gives each of its cards. */
export interface CardProps {
  /** Missing when it could not be loaded. */
  tagging: GlowscanTaggingData | undefined;
  own: OwnProducts;
  /** The configuration's categories for the make-up hot picks. */
  crownCategories: string;
}
