import { EnvConstants } from '@/config/build/build-config';

/** The address of an image: a path on the shop's media host, or a whole address. */
export const mediaPicture = (address = '') => ({
  uri: !address || /^(https?|data):/.test(address) ? address : EnvConstants.TOLVARY_IMAGE() + address,
});

export const answerPicture = (image = '') => ({
  uri: !image || image.includes('http') ? image : EnvConstants.FOUNDATION_FINDER_KOLT_API_DOMAIN + image,
});

/** The middleware's folder of the scan page and the selfies. */
export const inFinderFolder = (name: string) =>
  `${EnvConstants.FOUNDATION_FINDER_KOLT_API_DOMAIN}foundation-finder/${name}`;
