import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { NewTransactionPassword } from '@/records/wallet';
import { ask } from '@/store/ask';
import { TransactionPasswordActions as Actions } from '@/store/transaction-password/actions';
import { NewPasswordForm } from '../password/NewPasswordForm';

/** Replaces the transaction password, for a member who has entered the current one or used the mailed link. */
export default function EwalletResetPassword({ route: { params }, navigation }: ScreenProps<'EwalletResetPassword'>) {
  async function replace(chosen: NewTransactionPassword): Promise<void> {
    await ask((done, failed) =>
      'token' in params
        ? Actions.postResetTransactionPassword({ ...chosen, token: params.token }, done, failed)
        : Actions.putChangingTransactionPassword({ ...chosen, password: params.password }, done, failed),
    );
    Toast.show(I18n.translate('eWallet_password_message_saved'));
    if (navigation.isFocused()) navigation.goBack();
  }
  return (
    <NewPasswordForm
      title={I18n.translate('eWallet_resetPassword_title')}
      subtitle={I18n.translate('eWallet_resetPassword_subtitle')}
      onSubmit={replace}
    />
  );
}
