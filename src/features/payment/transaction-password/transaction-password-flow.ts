import { Dialogs } from '@/alerts/dialogs';
import { NavigationService } from '@/navigation/navigation-service';
import { ask } from '@/store/ask';
import { TransactionPasswordActions } from '@/store/transaction-password/actions';
import { asPaymentFailure } from '../dispatch/payment-failure';
import { passwordPrompt } from './password-prompt';

export interface TransactionPasswordRequest {
  type: 'TYPE_BIND_TOLVARYPAY' | 'TYPE_CHECKOUT_TOLVARYPAY';
  id: string;
  isFullScreen: boolean;
  skipEnterPW: boolean;
  onSuccess(proof?: { password?: string; deviceId?: string; deviceToken?: string }): void;
  /** Called once on every way out without a proof. */
  onCancel?(): void;
}

function askOnSheet({ onSuccess, onCancel }: TransactionPasswordRequest): void {
  const prompt = {
    async submit(password: string): Promise<boolean> {
      try {
        await ask((done, failed) =>
          TransactionPasswordActions.postValidateTransactionPassword({ password }, done, failed),
        );
      } catch (error) {
        Dialogs.showApiError(asPaymentFailure(error).getMessage());
        return false;
      }
      if (passwordPrompt.get() !== prompt) return false;
      passwordPrompt.set(undefined);
      onSuccess({ password });
      return true;
    },
    cancel(): void {
      passwordPrompt.set(undefined);
      onCancel?.();
    },
  };
  passwordPrompt.set(prompt);
}

export const TransactionPasswordFlow = {
  TYPE_BIND_TOLVARYPAY: 'TYPE_BIND_TOLVARYPAY',
  TYPE_CHECKOUT_TOLVARYPAY: 'TYPE_CHECKOUT_TOLVARYPAY',

  transactionPassword(request: TransactionPasswordRequest): void {
    const { type, onSuccess } = request;
    if (request.isFullScreen) NavigationService.push('TolvarypayPasswordBindingPage', { type, onSuccess });
    else askOnSheet(request);
  },
} as const;
