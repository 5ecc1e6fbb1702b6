import { EnvConstants } from '@/config/build/build-config';
import type { AlgoliaProductWsDTO, ProductImage, ProductWsDTO } from '@/records/product';
import { ProductUtils } from './product-utils';

const host = EnvConstants.TOLVARY_IMAGE();
const picture = (qualifier?: string, more: ProductImage = {}): ProductImage => ({
  qualifier,
  url: `/${qualifier ?? 'other'}.jpg`,
  imageType: 'GALLERY',
  format: 'zoom',
  ...more,
});
const primary = picture('front', { imageType: 'PRIMARY', url: '/cover.jpg' });
const video = picture('front', { url: '/v.mp4', mimeType: 'video/mp4', previewImageURL: 'https://img.test/v.jpg' });

test.each<[string, ProductWsDTO | AlgoliaProductWsDTO, string]>([
  ['the primary picture', { images: [picture('back'), primary] }, `${host}/cover.jpg`],
  ['else the first, wherever it lies', { images: [{ url: 'https://img.test/a.jpg' }] }, 'https://img.test/a.jpg'],
  ['a row with one picture', { productImage: '/row.jpg' }, `${host}/row.jpg`],
  ['none for an empty list', { images: [], productImage: '/row.jpg' }, ''],
  ['a hit', { objectID: 'x', image_link: 'https://img.test/h.jpg' }, 'https://img.test/h.jpg'],
])('the cover: %s', (_, product, url) => {
  expect(ProductUtils.getPDPProductCoverImage(product)).toBe(url);
});

test('the gallery shows views in order, videos last in each, and no duplicates', () => {
  const small = picture('side', { format: 'thumbnail' });
  const images = [picture(), picture('back'), video, small, picture('front'), picture('front'), primary];
  expect(ProductUtils.getPDPProductImageArray({ images })).toEqual([
    { url: `${host}/front.jpg`, qualifier: 'front', isVideo: false },
    { url: 'https://img.test/v.jpg', qualifier: 'front', isVideo: true, videoUrl: `${host}/v.mp4` },
    { url: `${host}/back.jpg`, qualifier: 'back', isVideo: false },
    { url: `${host}/other.jpg`, isVideo: false },
  ]);
  // Small pictures are better than none.
  expect(ProductUtils.getPDPProductImageArray({ images: [primary, small] })).toEqual([
    { url: `${host}/side.jpg`, qualifier: 'side' },
  ]);
});

test('pictures are not sorted across one without a view', () => {
  const images = ['back', 'front_side', 'front', undefined, 'top', 'front'].map((view) => picture(view));
  const sorted = ProductUtils.imageSort(images).map(({ qualifier }) => qualifier);
  expect(sorted).toEqual(['front', 'front_side', 'back', undefined, 'front', 'top']);
  expect(images[0]?.qualifier).toBe('back');
});
