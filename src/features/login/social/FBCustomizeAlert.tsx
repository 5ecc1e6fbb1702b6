/*
 * Renders a sheet with Facebook's address, two answers and a line of legal text with two tappable
 * phrases. It keeps no state: the parent opens it through displayAlert, and each press only calls
 * a callback, so closing the sheet is up to the parent as well.
 */
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { HighlightTextWithAction } from '@/ui/text/HighlightTextWithAction';
import { TextStyles } from '@/ui/tokens/design-tokens';

interface Props {
  displayAlert: boolean;
  /** The address that Facebook gave. */
  email: string;
  /** The shopper has an account already, under another address. */
  onPressPositiveButton(): void;
  /** They continue with a new account. */
  onPressNegativeButton(): void;
  onPressTANDCButton(): void;
  onPressPolicyButton(): void;
  onClose(): void;
}

/** Asks a shopper whose Facebook address is unknown to the shop whether to create an account. */
export function FBCustomizeAlert({ displayAlert, email, onClose, ...on }: Props) {
  // The terms and policy texts are used twice, inside the sentence and as keys of the action map.
  // Both uses must be the same string, or the phrase would not be found and could not be tapped.
  const terms = I18n.translate('sign_up_fbLogin_TNC_part2');
  const policy = I18n.translate('sign_up_fbLogin_TNC_part4');
  const agree = I18n.translate('sign_up_fbLogin_TNC_part1');
  const and = I18n.translate('sign_up_fbLogin_TNC_part3');
  // The address is inserted by a function because replace gives "$&" and similar signs a special
  // meaning in a plain replacement text, and an address may contain a dollar sign.
  return (
    <ModalSheet
      isOpen={displayAlert}
      title={I18n.translate('sign_up_fbLogin_fail_Title')}
      onClose={onClose}
      button={{
        label: I18n.translate('sign_up_fbLogin_fail_Negative_Button'),
        onPress: on.onPressNegativeButton,
        testId: TestIds.btnFacebookContinue,
      }}
    >
      <CustomText variant="bodyLarge" shouldUxcamBlur>
        {I18n.translate('sign_up_fbLogin_fail_message').replace('{R1}', () => email)}
      </CustomText>
      <Button
        kind="secondary"
        label={I18n.translate('sign_up_fbLogin_fail_Positive_Button')}
        onPress={on.onPressPositiveButton}
        testId={TestIds.btnLoginFacebookAlreadyHaveAcc}
      />
      <HighlightTextWithAction
        textToHighlight={`${agree} ${terms} ${and} ${policy}${I18n.translate('form_full_stop')}`}
        arrKeywordWithAction={{ [terms]: on.onPressTANDCButton, [policy]: on.onPressPolicyButton }}
        textStyle={TextStyles.caption}
      />
    </ModalSheet>
  );
}
