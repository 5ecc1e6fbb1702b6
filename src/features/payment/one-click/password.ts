import { type Proof, TransactionPasswordFlow } from '@/features/wallet';

/** Ends with nothing when the member gives up. */
export const askForPaymentProof = (): Promise<Proof | undefined> =>
  new Promise((resolve) =>
    TransactionPasswordFlow.transactionPassword({
      type: TransactionPasswordFlow.TYPE_CHECKOUT_TOLVARYPAY,
      id: '',
      isFullScreen: false,
      skipEnterPW: false,
      onSuccess: resolve,
      onCancel: () => resolve(undefined),
    }),
  );

export const confirmBinding = (onSuccess: () => void): Promise<void> =>
  TransactionPasswordFlow.transactionPassword({
    type: TransactionPasswordFlow.TYPE_BIND_TOLVARYPAY,
    id: '',
    isFullScreen: true,
    skipEnterPW: false,
    onSuccess,
  });
