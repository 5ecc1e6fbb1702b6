import { TransactionPasswordFlow } from '../transaction-password/transaction-password-flow';

/** A member who has only just chosen their password brings neither form. */
export type Proof = { password?: string; deviceId?: string; deviceToken?: string };

/** Ends with nothing when the member gives up. */
export const askForPaymentProof = (): Promise<Proof | undefined> =>
  new Promise((resolve) =>
    TransactionPasswordFlow.transactionPassword({
      type: TransactionPasswordFlow.TYPE_CHECKOUT_TOLVARYPAY,
      id: '',
      isFullScreen: false,
      skipEnterPW: false,
      onSuccess: (proof) => resolve(typeof proof === 'object' ? proof : {}),
      onCancel: () => resolve(undefined),
    }),
  );

export const confirmBinding = (onSuccess: () => void): void =>
  TransactionPasswordFlow.transactionPassword({
    type: TransactionPasswordFlow.TYPE_BIND_TOLVARYPAY,
    id: '',
    isFullScreen: true,
    skipEnterPW: false,
    onSuccess,
  });
