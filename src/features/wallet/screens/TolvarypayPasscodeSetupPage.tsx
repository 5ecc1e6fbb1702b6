import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { NewTransactionPassword } from '@/records/wallet';
import { ask } from '@/store/ask';
import { TransactionPasswordActions } from '@/store/transaction-password/actions';
import { offerBiometrics } from '../password/biometric-proof';
import { NewPasswordForm } from '../password/NewPasswordForm';
import { wordingOf } from '../password/wording';

/** A member chooses their first transaction password. */
export default function TolvarypayPasscodeSetupPage({ route, navigation }: ScreenProps<'TolvarypayPasscodeSetupPage'>) {
  async function create(chosen: NewTransactionPassword): Promise<void> {
    await ask((done, failed) => TransactionPasswordActions.postCreatingTransactionPassword(chosen, done, failed));
    await offerBiometrics();
    Toast.show(I18n.translate('eWallet_password_message_saved'));
    if (navigation.isFocused()) route.params.onSuccess(chosen.newPassword);
  }
  return <NewPasswordForm {...wordingOf('setUp', route.params.type)} onSubmit={create} />;
}
