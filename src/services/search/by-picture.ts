import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import type { PictureMatch } from '@/records/search';
import { send } from '../engine/define-calls';
import type { Run } from '../engine/run';
import type { Steps } from '../engine/steps';
import { productDetailCalls } from '../pdp/detail';

interface ProductSet {
  firstResultProducts?: { productID?: string }[];
  secondResultResultProducts?: { productID?: string }[];
}

const records: Partial<Record<string, EndpointRecord>> = {
  FROM_PRODUCT_SET: ApiEndpoints.imageSearchListApi,
  FROM_IMAGE_KEYWORDS: ApiEndpoints.productImageSearchApi,
};

export function* searchByPicture(run: Run<{ image: string }>): Steps<{ data: PictureMatch }> {
  const type = BuConfigFlags.getImageSearchType();
  const record = records[type] ?? ApiEndpoints.hybrisImageSearchApi;
  const { data } = yield* send(run, { record, data: { image: run.request.image } });
  const result = data?.data;
  if (result && type === 'FROM_PRODUCT_SET') return { data: yield* readProductSet(result) };
  return { data: result && ['HYBRIS_SEARCH', 'FROM_IMAGE_KEYWORDS'].includes(type) ? result : {} };
}

/** Searches by the name of the product on the photo, so that similar ones are found too. */
function* readProductSet({ firstResultProducts, secondResultResultProducts }: ProductSet): Steps<PictureMatch> {
  const [match] = firstResultProducts ?? [];
  if (match) {
    if (!match.productID) return {};
    const productCode = `BP_${match.productID.replace('BP_', '')}`;
    // Not stored: the previous product page would show this product instead of its own.
    const payload = { productCode, fields: 'DEFAULT', isRecommendation: true };
    const detail = yield* productDetailCalls.getProductDetail({ payload });
    return detail ? { keyword: detail.data.name } : {};
  }
  const productIDs = (secondResultResultProducts ?? []).flatMap(({ productID }) =>
    productID ? `BP_${productID}` : [],
  );
  return productIDs.length > 0 ? { productIDs } : {};
}
