/*
 * Collects the card's number and password as one step of a form, and sends that step before
 * anything else opens. When it is accepted, `LinkCardSignUp` receives the onward form together
 * with the card's two values, which it has to send again with the member's details. A refusal is
 * shown by the step itself, and the member stays here to correct the input.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { FormView } from '@/features/dynamic-form';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { cardOf } from '../link-card/requests';
import { StepIntro } from '../steps/StepIntro';
import { useStep } from '../steps/use-step';

/** Asks an online account for the number and password of the card that it wants to link. */
export default function LinkCard({ route, navigation }: ScreenProps<'LinkCard'>) {
  // The default is passed on to `useStep` as well as used by `cardOf` below, so both work on the
  // same step when the route names none.
  const { formStep = 0 } = route.params;
  const step = useStep({ ...route.params, formStep });
  const request = useOneRequest();

  function next(): void {
    // Input that is not confirmed ends here, so no request is made for it.
    if (!step.confirm({ namesError: true })) return;
    request(async () => {
      await step.send();
      if (!navigation.isFocused()) return;
      // `step.onward()` describes the step that follows, so the card is read from the current form
      // at this page's own `formStep`, where it was entered.
      NavigationService.push('LinkCardSignUp', { ...step.onward(), ...cardOf(step.current(), formStep) });
    }, step.showRefusal);
  }

  return (
    <Screen
      testID="LinkCard"
      title={I18n.translate('myAccount_linkCard_title')}
      button={{ label: I18n.translate('myAccount_linkCard_button_next'), onPress: next }}
    >
      <AppImage source={PageImages.welcomeMembershipnew()} resizeMode="contain" style={styles.picture} />
      <StepIntro heading={I18n.translate('sign_up_heading_card')} text={I18n.translate('sign_up_label_card_message')} />
      <FormView form={step.form} onSubmit={next} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: Theme.zeplinSize(128), marginTop: Spacing.base },
});
