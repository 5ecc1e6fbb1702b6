import { useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { FormView, loadDefinition } from '@/features/dynamic-form';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { FormDefinition } from '@/records/form';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { ChoiceTabs } from '../singapore/ChoiceTabs';
import { activateCard, type Choice, register, withPurchase } from '../singapore/choices';
import { CODE_PAGE } from '../steps/pages';
import { StepIntro } from '../steps/StepIntro';
import { useStep } from '../steps/use-step';

type Props = ScreenProps<'SignUpMobile_SG'>;

interface Forms {
  activation: FormDefinition;
  registration: FormDefinition;
}

async function loadForms(isBuyCardSelected = false): Promise<Forms> {
  const [activation, registration] = await Promise.all([
    loadDefinition(BuConfigFlags.getCombinedActivateMemberCardFormId(), true),
    loadDefinition(BuConfigFlags.getCombinedRegistrationFormId(), true),
  ]);
  return { activation, registration: withPurchase(registration, isBuyCardSelected) };
}

const title = () => I18n.translate('sign_up_with_member_card_title');

/** Asks for the mobile number in Singapore. Each of its two tabs has a form of its own, and keeps its entries. */
export default function SignUpMobile_SG(props: Props) {
  const load = useLoad(() => loadForms(props.route.params?.isBuyCardSelected));
  return load.data ? <MobileStep {...props} {...load.data} /> : <Screen title={title()} load={load} />;
}

function MobileStep({ route, navigation, activation, registration }: Props & Forms) {
  const { formIndex, inviteCode, screenName } = route.params ?? {};
  const [chosen, setChosen] = useState<Choice>(formIndex === activateCard.formIndex ? activateCard : register);
  const shared = { formStep: 0, inviteCode, screenName };
  const activating = useStep({ ...shared, formdata: activation, signType: activateCard.signType });
  const registering = useStep({ ...shared, formdata: registration, signType: register.signType });
  const step = chosen === activateCard ? activating : registering;
  const request = useOneRequest();

  function getCode(): void {
    if (!step.confirm({ namesError: true })) return;
    request(async () => {
      const { otpTokenResponse: requestData } = await step.send();
      if (navigation.isFocused())
        NavigationService.push(CODE_PAGE, { ...step.onward(), requestData, isLinkCard: false });
    }, step.showRefusal);
  }

  return (
    <Screen
      testID="SignUpMobile_SG"
      title={title()}
      button={{ label: I18n.translate('sign_up_button_get_otpcode'), onPress: getCode }}
    >
      <ChoiceTabs chosen={chosen} onChoose={setChosen} />
      <StepIntro
        heading={I18n.translate('sign_up_heading_mobile')}
        text={I18n.translate('sign_up_label_verify_mobile_message')}
      />
      <FormView key={chosen.formIndex} form={step.form} onSubmit={getCode} />
    </Screen>
  );
}
