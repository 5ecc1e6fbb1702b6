import { drawBanner, drawVideo } from './banner';
import { drawBrand } from './brand';
import { drawFloating } from './floating';
import { drawIcon } from './icon';
import { drawPackshot } from './packshot';

type Query = Record<string, string>;

/** Folders of the media host, and who draws their pictures. */
const folders: Record<string, (name: string, query: Query) => string | undefined> = {
  products: drawPackshot,
  brands: drawBrand,
  suppliers: drawBrand,
  banners: drawBanner,
  videos: drawVideo,
  floating: drawFloating,
  categories: drawIcon,
  icons: drawIcon,
  flags: drawIcon,
};

export function drawPicture(path: string, query: Query): string | undefined {
  const [folder = '', file = ''] = path.split('/');
  return folders[folder]?.(file.replace(/\.svg$/, ''), query);
}
