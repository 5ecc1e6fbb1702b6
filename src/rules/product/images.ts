import { asList } from '@/basics/as-list';
import { NullCheck } from '@/basics/null-check';
import { EnvConstants } from '@/config/build/build-config';
import type { ProductImage, ProductWsDTO } from '@/records/product';
import { type AnyProduct, asText, isAlgoliaProductWsDTO } from './record-kind';

export interface ProductGalleryItem {
  /** The picture to show; for a video its preview image. */
  url: string;
  qualifier?: string;
  isVideo?: boolean;
  videoUrl?: string;
}

const views = ['front', 'side', 'back'];
const link = (path: string) => (NullCheck.isValidURL(path) ? path : EnvConstants.TOLVARY_IMAGE() + path);

/** The product's main picture, used everywhere but in its gallery. */
export function getPDPProductCoverImage(product: AnyProduct): string {
  if (!product) return '';
  if (isAlgoliaProductWsDTO(product)) return product.image1 ?? product.image_link ?? '';
  const { productImage } = product;
  if (!Array.isArray(product.images)) return productImage ? EnvConstants.TOLVARY_IMAGE() + productImage : '';
  const images = asList(product.images);
  const url = images.find((image) => image.imageType === 'PRIMARY' && image.url)?.url ?? images[0]?.url;
  return url ? link(url) : '';
}

/** If a qualifier contains several views, the last of the list counts here, the first in the gallery's final order. */
const preRank = ({ qualifier }: ProductImage) => {
  const rank = views.findLastIndex((view) => asText(qualifier).includes(view));
  return rank < 0 ? views.length : rank;
};
const viewRank = ({ qualifier }: ProductGalleryItem) => {
  const rank = views.findIndex((view) => asText(qualifier).includes(view));
  return rank < 0 ? views.length : rank;
};

/** Front, side, back, others. An entry without a view keeps its position, and no other moves past it. */
export function imageSort(images: ProductImage[]): ProductImage[] {
  const sorted: ProductImage[] = [];
  let run: ProductImage[] = [];
  const endRun = () => {
    sorted.push(...run.sort((a, b) => preRank(a) - preRank(b)));
    run = [];
  };
  for (const image of images) {
    if (image.qualifier) run.push(image);
    else {
      endRun();
      sorted.push(image);
    }
  }
  endRun();
  return sorted;
}

const isVideo = ({ mimeType }: ProductImage) => mimeType === 'video/mp4';

function fullSize({ url = '', qualifier, previewImageURL, format, mimeType }: ProductImage): ProductGalleryItem[] {
  if (isVideo({ mimeType })) {
    return previewImageURL ? [{ url: link(previewImageURL), qualifier, isVideo: true, videoUrl: link(url) }] : [];
  }
  return format === 'zoom' ? [{ url: link(url), qualifier, isVideo: false }] : [];
}

const withoutDoubles = (items: ProductGalleryItem[]) =>
  items.filter(
    (item, index) =>
      items.findIndex(({ url, qualifier }) => url === item.url && qualifier === item.qualifier) === index,
  );

/** The pictures and videos of the product page, front views first; within a view the videos come last. */
export function getPDPProductImageArray(product: ProductWsDTO | null | undefined): ProductGalleryItem[] {
  const sorted = imageSort(asList(product?.images));
  const gallery = [...sorted.filter((image) => !isVideo(image)), ...sorted.filter(isVideo)].filter(
    (image) => image.url && image.imageType === 'GALLERY',
  );
  const best = gallery.flatMap(fullSize);
  const items = best.length ? best : gallery.map(({ url = '', qualifier }) => ({ url: link(url), qualifier }));
  return withoutDoubles(items).sort((a, b) => viewRank(a) - viewRank(b));
}
