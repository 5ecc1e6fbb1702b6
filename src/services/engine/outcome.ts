import type { CallRow } from './define-calls';
import { type Creator, callback, dispatch, type Step } from './steps';
import { requireStillSignedIn } from './still-signed-in';

type Outcomes<Name extends string> = Record<`${Name}Success` | `${Name}Failure`, Creator>;

interface Callbacks {
  success?: Step;
  failure?: Step;
}

/**
 * The usual end of a call about the member's own data: the action `<name>Success` or `<name>Failure`, then the
 * callback. Unless the row names others, these are `onSuccess(body)` and `onFailure(NetworkError)`.
 */
export function outcome<Name extends string>(
  actions: Outcomes<NoInfer<Name>>,
  name: Name,
  { success = callback('onSuccess', 'body'), failure = callback('onFailure', 'networkError') }: Callbacks = {},
): Pick<CallRow, 'success' | 'failure'> {
  return {
    success: [requireStillSignedIn, dispatch(actions[`${name}Success`], 'copy'), success],
    failure: [dispatch(actions[`${name}Failure`], 'wrappedError'), failure],
  };
}
