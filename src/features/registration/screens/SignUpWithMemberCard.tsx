import { useEffect } from 'react';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { FormView } from '@/features/dynamic-form';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { Screen } from '@/ui/layout/Screen';
import { pageAfterCard } from '../steps/next-page';
import type { CARD_PAGE } from '../steps/pages';
import { StepIntro } from '../steps/StepIntro';
import { useStep } from '../steps/use-step';

/** Asks the holder of a card from a store for its number and password. */
export default function SignUpWithMemberCard({ route, navigation }: ScreenProps<typeof CARD_PAGE>) {
  const { formdata, formStep = 0 } = route.params;
  const step = useStep({ ...route.params, formStep });
  const request = useOneRequest();
  useEffect(() => () => void dispatch(LoginActions.setMemberCardData({})), []);

  function next(): void {
    if (!step.confirm()) return;
    request(async () => {
      // The holder's details prefill the next steps. Nobody needs the card's password there.
      const { loyaltyInformation: _card, ...holder } = (await step.send()).register ?? {};
      if (!navigation.isFocused()) return;
      dispatch(LoginActions.setMemberCardData(holder));
      NavigationService.push(pageAfterCard(formdata, formStep), step.onward());
    }, step.showRefusal);
  }

  const { activatesCards } = marketFacts();
  return (
    <Screen
      testID="SignUpWithMemberCard"
      title={I18n.translate(activatesCards ? 'sign_up_with_member_card_title_tw' : 'sign_up_with_member_card_title')}
      button={{
        label: I18n.translate(activatesCards ? 'sign_up_button_next_tvytw' : 'sign_up_button_next'),
        onPress: next,
      }}
    >
      <StepIntro heading={I18n.translate('sign_up_heading_card')} text={I18n.translate('sign_up_label_card_message')} />
      <FormView form={step.form} onSubmit={next} />
    </Screen>
  );
}
