import { useEffect } from 'react';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import { FoundationFinderResultHelper } from '@/features/foundation-finder';
import { MemberSession } from '@/session/member-session';
import { Input } from '@/ui/inputs/Input';
import { Card } from '@/ui/layout/Card';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import type { RowProps } from '../page/types';
import { ModuleHeading } from './ModuleHeading';

const messageOrText = (code: string) => MessageCatalogue.getMessage(code) || I18n.translate(code);

/** Asks a member without an e-mail address for one, to send receipts to. The page saves it before the order. */
export function CheckoutGoGreenEmail({ page: { hasEmail, email, isValidEmail, actions } }: RowProps) {
  useEffect(() => {
    MemberSession.getUserEmail().then(
      (known) => actions.mark({ hasEmail: Boolean(known) }),
      // An address that cannot be decrypted still exists.
      () => {},
    );
  }, [actions]);

  if (hasEmail !== false) return null;
  return (
    <Card>
      <ModuleHeading
        icon={Images.icon_checkout_go_green()}
        title={messageOrText('check_out_buy_card_personal_information')}
      />
      <Input
        label={MessageCatalogue.getMessage('userProfileForm.email.label')}
        isRequired={!marketFacts().goGreenEmailIsOptional}
        value={email ?? ''}
        onChange={(text) =>
          actions.mark({ email: text, isValidEmail: FoundationFinderResultHelper.validateEmail(text) })
        }
        error={isValidEmail === false ? MessageCatalogue.getMessage('enquiry.form.error.empty.email') : undefined}
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <CustomText variant="caption" color="textMuted">
        {messageOrText('check_out_personal_information')}
      </CustomText>
    </Card>
  );
}
