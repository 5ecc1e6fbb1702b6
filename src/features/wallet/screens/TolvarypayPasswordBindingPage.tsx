import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { PasswordEntry } from '../password/PasswordEntry';
import { wordingOf } from '../password/wording';

/** Asks for the transaction password on a page of its own. */
export default function TolvarypayPasswordBindingPage({
  route,
  navigation,
}: ScreenProps<'TolvarypayPasswordBindingPage'>) {
  const { title, subtitle } = wordingOf('enter', route.params.type);
  return (
    <Screen title={title} back="close" isPadded testID="enter-transaction-password">
      <PasswordEntry
        subtitle={subtitle}
        onAccepted={(password) => navigation.isFocused() && route.params.onSuccess(password)}
        onResetMailSent={() => navigation.isFocused() && navigation.push('ChangeTradingPasswordSuccessfully')}
      />
    </Screen>
  );
}
