import { ApiEndpoints } from '@/network/api-endpoints';
import { BankPromotionActions } from '@/store/bank-promotion/actions';
import { defineCalls } from '../engine/define-calls';
import { callback } from '../engine/steps';

const failure = [callback('onFailure', 'networkError')];

/** Linking a bank card to the partner programme of Hong Kong. Results go to the caller only. */
export const BankPromotionSaga = defineCalls(BankPromotionActions, {
  getBankPromotionLinkCard: {
    mode: 'latest',
    record: ApiEndpoints.getBankPromotionLinkCard,
    path: ({ request }) => ({ program: request.program }),
    data: {},
    success: [callback('onSuccess', 'response')],
    failure,
  },
  postUpdatePointroveBindCardInfo: {
    mode: 'latest',
    record: ApiEndpoints.postUpdatePointroveBindCardInfo,
    path: { program: 'QX_HSBVP' },
    data: ({ request }) => request.data,
    success: [callback('onSuccess', 'response')],
    failure,
  },
  requestPointroveCardPromotionOtp: {
    mode: 'latest',
    record: ApiEndpoints.requestPointroveCardPromotionOtp,
    path: ({ request }) => ({ program: request.program }),
    data: {},
    success: [callback('onSuccess', 'body')],
    failure,
  },
  verifyPointroveCardPromotionOtp: {
    mode: 'latest',
    record: ApiEndpoints.validatePointroveCardPromotion,
    path: ({ request }) => ({ program: request.data.program }),
    data: ({ request }) => ({ passphrase: request.data.passphrase, token: request.data.token }),
    success: [callback('onSuccess', 'response')],
    failure,
  },
});
