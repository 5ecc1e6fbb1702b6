import * as analyticsItem from './analytics-item';
import * as attributes from './attributes';
import * as codes from './codes';
import { getNewPriceTag, toFormattedValue } from './currency';
import * as delivery from './delivery';
import * as discounts from './discounts';
import * as identity from './identity';
import * as images from './images';
import * as offers from './offers';
import * as prices from './prices';
import { isAlgoliaProductWsDTO } from './record-kind';
import * as stock from './stock';

export { VARIANT_TYPE } from './codes';

/** Reads a product record of any backend. Every rule returns a default for a missing record or field. */
export const ProductUtils = {
  ...analyticsItem,
  ...attributes,
  ...codes,
  ...delivery,
  ...discounts,
  ...identity,
  ...images,
  ...offers,
  ...prices,
  ...stock,

  // Callers import these directly.
  isAlgoliaProductWsDTO,
  getNewPriceTag,
  toFormattedValue,
};
