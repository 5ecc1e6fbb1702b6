import { type Proof, TransactionPasswordFlow } from '@/features/wallet';

/** Resolves with undefined when the member cancels. */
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
