import type { ProductWsDTO } from '@/records/product';
import { type Call, defineCall } from '../engine/define-calls';
import type { Steps } from '../engine/steps';
import { type ListRequest, searchProducts } from './product-list';

const search: Call<ListRequest> = defineCall<ListRequest>({ steps: searchProducts });

/** Loads products by their codes for other services: nothing is stored, and nothing blocks the screen. */
export function* findByCode(codes: string[]): Steps<ProductWsDTO[] | undefined> {
  const reply = yield* search({
    query: codes.join(' '),
    pageSize: codes.length,
    isFetchingInsiderRecommendation: false,
    isEnableLoading: false,
    wantsAnswerOnly: true,
  });
  return reply?.data?.products;
}
