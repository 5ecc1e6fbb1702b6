import { type Call, defineCall } from '../engine/define-calls';
import type { Reply } from '../engine/run';
import type { Steps } from '../engine/steps';
import { type ListRequest, searchProducts } from './product-list';

const search: Call<ListRequest> = defineCall<ListRequest>({ steps: searchProducts });

/** Loads products by their codes for other services: nothing is stored, and nothing blocks the screen. */
export const findByCode = (query: string, pageSize?: number): Steps<Reply | undefined> =>
  search({ query, pageSize, isFetchingInsiderRecommendation: false, isEnableLoading: false, wantsAnswerOnly: true });
