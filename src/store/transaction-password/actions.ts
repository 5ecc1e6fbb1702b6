/*
 * Declares the requests that create, check, validate, change and reset the transaction password.
 * Each takes callbacks, and the slice also follows each one.
 */
import type { DeviceProof, NewTransactionPassword } from '@/records/wallet';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

/**
 * `as const` keeps the names and their order in the type; without it the list would be a plain
 * `string[]`.
 */
const request = ['payload', 'onSuccess', 'onFailure'] as const;

type Requests = {
  /** After a failure the slice distinguishes the two cases: `error` is set only when the backend gave no answer. */
  getCheckTransactionPasswordIsSet: Callbacks;
  postCreatingTransactionPassword: [payload: NewTransactionPassword, ...Callbacks];
  /**
   * The type demands at least one proof, the password or that of the device.
   */
  postValidateTransactionPassword: [payload: { password: string } | { device: DeviceProof }, ...Callbacks];
  /**
   * Both proofs are optional here, so the compiler does not ask for one as it does for validation.
   */
  putChangingTransactionPassword: [
    payload: NewTransactionPassword & { password?: string; device?: DeviceProof },
    ...Callbacks,
  ];
  postSendingResetTransactionPasswordEmail: Callbacks;
  /** The token is that of the e-mail. */
  postResetTransactionPassword: [requestBody: NewTransactionPassword & { token: string }, ...Callbacks];
};

/**
 * The reset carries its data as `requestBody`, not as `payload`; code that reads the action must
 * use that name.
 */
export const { ActionTypes, Actions: TransactionPasswordActions } = createActions({
  ...triplet('putChangingTransactionPassword', request),
  ...triplet('postCreatingTransactionPassword', request),
  ...triplet('postResetTransactionPassword', ['requestBody', 'onSuccess', 'onFailure']),
  ...triplet('postSendingResetTransactionPasswordEmail', ['onSuccess', 'onFailure']),
  ...triplet('getCheckTransactionPasswordIsSet', ['onSuccess', 'onFailure']),
  ...triplet('postValidateTransactionPassword', request),
}).typed<Requests>();
