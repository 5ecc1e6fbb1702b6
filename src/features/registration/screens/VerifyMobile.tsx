import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventName } from '@/analytics/fa-event-name';
import { FaTracker } from '@/analytics/fa-tracker';
import { LOGIN_METHOD, UxcamEvents } from '@/analytics/uxcam-events';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { FormViewConstants as C, FormView, FormViewHelpers, loadDefinition } from '@/features/dynamic-form';
import { SocialSignIn, useSignIn } from '@/features/login';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { FormDefinition } from '@/records/form';
import { currentStore } from '@/store/current-store';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { SignType } from '../sign-type';
import { CODE_PAGE } from '../steps/pages';
import { StepIntro } from '../steps/StepIntro';
import { useStep } from '../steps/use-step';

type Props = ScreenProps<'VerifyMobile'>;

interface Forms {
  registration: FormDefinition;
  /** Only in the combined flow: the form that activates a card from a store. */
  activation?: FormDefinition;
}

async function loadForms(): Promise<Forms> {
  const isCombined = BuConfigFlags.isCombinSigninFlow();
  const offersCard = isCombined && !marketFacts().joinsByMobile;
  const [registration, activation] = await Promise.all([
    loadDefinition(
      offersCard ? BuConfigFlags.getPurchaseFormId() : BuConfigFlags.getEshopperRegistrationFormId(),
      true,
    ),
    isCombined ? loadDefinition(BuConfigFlags.getCombinedActivateMemberCardFormId(), true) : undefined,
  ]);
  FaTracker.setSelectionLog(FaEventName.SIGN_UP_HAVE_NO_MEMBERCARD);
  return { registration, activation };
}

const title = () => I18n.translate('sign_up_with_member_card_title');

/** Asks for the mobile number and has a code sent to it. Loads the market's forms unless one is passed. */
export default function VerifyMobile(props: Props) {
  const formdata = props.route.params?.formdata;
  const load = useLoad(async () => (formdata ? { registration: formdata } : loadForms()));
  const forms = formdata ? { registration: formdata } : load.data;
  return forms ? <MobileStep {...props} {...forms} /> : <Screen title={title()} load={load} />;
}

function MobileStep({ route, navigation, registration, activation }: Props & Forms) {
  const { formStep = 0, isHaveMemberCard, ...params } = route.params ?? {};
  const [holdsCard, setHoldsCard] = useState(() =>
    FormViewHelpers.fieldsOf(registration, 0).some(
      ({ type, defaultValue }) =>
        activation && type === C.FORM_VIEW_TYPE_HAVE_MEMBERCARD_OPTION && (defaultValue === 'true' || isHaveMemberCard),
    ),
  );
  const options = { defaultValues: formStep > 0 ? currentStore.state()?.user.memberCardData : undefined };
  const joining = useStep({ ...params, formdata: registration, formStep }, options);
  const activating = useStep({ ...params, formdata: activation ?? registration, formStep, onLeave: undefined });
  const [step, other] = holdsCard ? [activating, joining] : [joining, activating];
  const request = useOneRequest();
  const social = useSignIn();

  async function switchForms(isChecked: boolean): Promise<void> {
    if (!other.form.definition) await other.form.load();
    const names = [C.FORM_VIEW_NAME_MOBILENUMBER, C.FORM_VIEW_NAME_MOBILE_NUMBER_COUNTRY_CODE];
    other.form.setValues(Object.fromEntries(names.map((name) => [name, step.form.value(name)])));
    setHoldsCard(isChecked);
  }

  function getCode(): void {
    UxcamEvents.signupEvent(LOGIN_METHOD.EMAIL);
    FaTracker.setSelectionLog(FaEventName.SIGN_UP_VERIFY_MOBILE);
    if (!step.confirm({ namesError: true })) return;
    request(async () => {
      const { otpTokenResponse: requestData } = await step.send();
      const chosen = holdsCard ? SignType.withCard : SignType.withoutCard;
      const signType = activation ? chosen : params.signType;
      if (navigation.isFocused()) NavigationService.push(CODE_PAGE, { ...step.onward(), signType, requestData });
    }, step.showRefusal);
  }

  const isUpdate = params.signType === SignType.updateMobile;
  const hasSocial = BuConfigFlags.isAppleSignInEnable() || BuConfigFlags.isFacebookSignInEnable();
  return (
    <Screen
      testID="VerifyMobile"
      title={title()}
      back={isUpdate ? 'close' : 'arrow'}
      scrollProps={{ testID: TestIds.viewSignUp }}
      button={{ label: I18n.translate('sign_up_button_get_otpcode'), onPress: getCode }}
    >
      <StepIntro
        heading={I18n.translate('sign_up_heading_mobile')}
        text={I18n.translate('sign_up_label_verify_mobile_message')}
      />
      <FormView key={String(holdsCard)} form={step.form} onSubmit={getCode} />
      {activation && (
        <View style={styles.card}>
          <Checkbox
            label={I18n.translate('sign_up_label_already_have_member_card')}
            isChecked={holdsCard}
            onChange={switchForms}
          />
        </View>
      )}
      {/* A card that was already entered would be lost by a social sign-in. */}
      {hasSocial && !isUpdate && formStep === 0 && (
        <View style={styles.social}>
          <SocialSignIn page="VerifyMobile" params={{ screenName: params.screenName }} rememberMe run={social.run} />
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: Spacing.base,
    paddingHorizontal: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.accentTint,
  },
  social: { marginTop: 'auto', padding: Spacing.base, paddingBottom: Spacing.larger },
});
