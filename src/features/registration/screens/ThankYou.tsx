import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { LoginRegisterFlow } from '@/features/login';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { useBlockedBack } from '@/navigation/use-blocked-back';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { InterestSheet } from '../interests/InterestSheet';
import { reportInterests } from '../interests/requests';
import { Outcome } from '../steps/Outcome';
import { closeSteps, type WELCOME_PAGE } from '../steps/pages';
import { isWithoutCard } from '../welcome/complete-account';
import { useWelcome } from '../welcome/use-welcome';

function leave(screenName: string | undefined): void {
  closeSteps();
  LoginRegisterFlow.finishLoginRegisterFlowHandle(screenName);
}

const words = (...keys: string[]) => keys.map((key) => I18n.translate(key));

/** The end of every registration: shows the new membership, and returns to the previous page. */
export default function ThankYou({ route, navigation }: ScreenProps<typeof WELCOME_PAGE>) {
  const { signType, email, mobile, screenName } = route.params ?? {};
  const { stage, voucher } = useWelcome(route.params ?? {});
  const [asksForInterests, setAsksForInterests] = useState(() => BuConfigFlags.showInterestSelectionOnRegister());
  useBlockedBack(navigation);

  const { hasPointrove } = marketFacts();
  const isBusy = stage !== 'done';
  function proceed(): void {
    leave(hasPointrove || voucher ? 'Home' : screenName);
    if (voucher) NavigationService.push('HomeAdPopupPage', { isGrabCouponPopUp: true, voucher });
  }

  const heading = I18n.translate('thank_you_page_membership_label1');
  const content = isWithoutCard(signType) ? (
    <Outcome
      picture={PageImages.image_welcome_eshopper()}
      heading={heading}
      lines={words('thank_you_page_membership_eshopper', 'thank_you_page_membership_label7')}
    />
  ) : (
    <Outcome
      picture={hasPointrove ? PageImages.welcomeMembership() : PageImages.welcomeMembershipnew()}
      heading={heading}
      lines={words('thank_you_page_membership_label2', 'thank_you_page_membership_label3')}
    >
      {Boolean(email || mobile) && (
        <CustomText variant="bodyStrong" shouldUxcamBlur style={styles.name}>
          {I18n.translate('thank_you_page_membership_label4', { R1: email || mobile || '' })}
        </CustomText>
      )}
      <Button
        kind="plain"
        label={I18n.translate('thank_you_page_membership_label6')}
        disabled={isBusy}
        onPress={() => leave('my_account_setting_myaccountdetail')}
      />
    </Outcome>
  );

  const label = I18n.translate(voucher ? 'grabCoupon_register_label_explorer_now' : 'thank_you_page_button_continue');
  return (
    <Screen
      testID="ThankYou"
      title={I18n.translate('sign_up_with_member_card_title')}
      back="none"
      button={{ label, onPress: proceed, isBusy }}
      overlay={
        !isBusy &&
        asksForInterests && (
          <InterestSheet
            occasion="registration"
            email={email}
            send={reportInterests}
            onEnd={() => setAsksForInterests(false)}
          />
        )
      }
    >
      {stage !== 'transfer' && content}
    </Screen>
  );
}

const styles = StyleSheet.create({ name: { marginTop: Spacing.smaller, textAlign: 'center' } });
