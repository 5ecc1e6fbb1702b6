import type { GlowscanTaggingData } from '@/records/beauty-profile';

/** What the beauty profile gives each of its cards. */
export interface CardProps {
  /** Missing when it could not be loaded. */
  tagging: GlowscanTaggingData | undefined;
  /** The configuration's categories for the make-up hot picks. */
  crownCategories: string;
}
