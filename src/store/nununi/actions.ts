import type { ProductSearchResult } from '@/records/product';
import type { TagServiceReply } from '@/records/tag-service';
import { createActions, triplet } from '../create-actions';
import type { Callbacks, Done } from '../request-types';

/** A page of the products that have all of the tags. */
interface TagPage {
  /** Joined by commas. */
  tags?: string;
  page?: number | string;
  limit?: number | string;
  sort?: string;
  select?: unknown;
}

type Requests = {
  getProductTags: [product: { productId?: string }, ...Callbacks<TagServiceReply>];
  postClassifyProductType: [product: object, ...Callbacks<TagServiceReply>];
  postNununiPage: [page: TagPage, ...Callbacks<TagServiceReply>];
  getNununiProduct: [nothing?: object, ...Callbacks<TagServiceReply>];
  nununiPageInit: [
    page: TagPage & {
      productSearchCallback?: (found: ProductSearchResult) => void;
      onSuccess?: Done;
      onFailure?: Done;
    },
  ];
};

export const { ActionTypes, Actions: NununiActions } = createActions({
  ...triplet('getProductTags', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('postClassifyProductType', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('postNununiPage', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('getNununiProduct', ['payload', 'onSuccess', 'onFailure']),
  nununiPageInit: ['payload'],
  nununiPageInitDone: ['isDone'],
}).typed<Requests>();
