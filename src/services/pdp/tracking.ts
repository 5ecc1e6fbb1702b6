import { ApiEndpoints } from '@/network/api-endpoints';
import { PdpActions } from '@/store/pdp/actions';
import { type CallRow, defineCalls } from '../engine/define-calls';
import { type Creator, dispatch } from '../engine/steps';

/** Reports the shopper's activity to the chat service, for its agents; nothing waits for it. */
const chatEvent = (success: Creator, failure: Creator): CallRow<{ payload: object }> => ({
  afterLoss: { ignore: "The chat's agents see the shopper's visit." },
  record: ApiEndpoints.postOmniChat,
  data: ({ payload }) => payload,
  success: [dispatch(success, 'copy')],
  failure: [dispatch(failure, 'wrappedError')],
});

export const productTrackingCalls = defineCalls(PdpActions, {
  postOmniViewProduct: chatEvent(PdpActions.postOmniViewProductSuccess, PdpActions.postOmniViewProductFailure),
  postOmniAddToCart: chatEvent(PdpActions.postOmniAddToCartSuccess, PdpActions.postOmniAddToCartFailure),
  postOmniRemoveFromCart: chatEvent(PdpActions.postOmniRemoveFromCartSuccess, PdpActions.postOmniRemoveFromCartFailure),
  postOmniTrafficSource: chatEvent(PdpActions.postOmniTrafficSourceSuccess, PdpActions.postOmniTrafficSourceFailure),
  postOmniMemberMapping: chatEvent(PdpActions.postOmniMemberMappingSuccess, PdpActions.postOmniMemberMappingFailure),
});
