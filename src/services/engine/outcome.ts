import { type Creator, callback, dispatch, type Step, type WithCallback } from './steps';
import { requireStillSignedIn } from './still-signed-in';

type Outcomes<Name extends string> = Record<`${Name}Success` | `${Name}Failure`, Creator>;

interface Callbacks<Success, Failure> {
  success?: Step<Success>;
  failure?: Step<Failure>;
}

/**
 * The usual end of a call about the member's own data: the action `<name>Success` or `<name>Failure`, then the
 * callback. Unless the row names others, these are `onSuccess(body)` and `onFailure(NetworkError)`.
 */
export function outcome<Name extends string, Success = WithCallback<'onSuccess'>, Failure = WithCallback<'onFailure'>>(
  actions: Outcomes<NoInfer<Name>>,
  name: Name,
  { success, failure }: Callbacks<Success, Failure> = {},
): { success: Step<Success>[]; failure: Step<Failure>[] } {
  return {
    success: [
      requireStillSignedIn,
      dispatch(actions[`${name}Success`], 'copy'),
      success ?? (callback('onSuccess', 'body') as Step<Success>),
    ],
    failure: [
      dispatch(actions[`${name}Failure`], 'wrappedError'),
      failure ?? (callback('onFailure', 'networkError') as Step<Failure>),
    ],
  };
}
