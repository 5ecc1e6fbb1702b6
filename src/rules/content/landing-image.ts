import { EnvConstants } from '@/config/build/build-config';
import type { CmsComponent } from '@/records/cms';

/** The component's picture, as a path below the image host. The one for phones takes precedence. */
export const getLandingImageUrl = (component: CmsComponent | undefined): string | undefined =>
  component?.mediaForMobile?.url ?? component?.media?.url;

/** The address of a picture's path. Some records contain a whole address instead. */
export const cmsImageAddress = (path: string | undefined): string | undefined =>
  path && (/^https?:/.test(path) ? path : EnvConstants.TOLVARY_IMAGE() + path);
