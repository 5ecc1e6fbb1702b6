import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { FormView, FormViewOtpModal } from '@/features/dynamic-form';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { loadMemberForm, type MemberForm } from '../member/member-requests';
import { useMemberForm } from '../member/use-member-form';

type Props = ScreenProps<'CheckoutMemberInfoPage'>;

function DetailsForm({ loaded, route, navigation }: Props & { loaded: MemberForm }) {
  const { form, needsCode, next, checkCode } = useMemberForm(loaded, route.params, () => navigation.isFocused());
  return (
    <Screen
      title={I18n.translate('checkout_member_title')}
      testID="member-info"
      button={{ label: I18n.translate(needsCode ? 'checkout_member_button_otp' : 'reg_confirm'), onPress: next }}
      overlay={
        <FormViewOtpModal
          form={form}
          onSubmit={checkCode}
          otpAction="MEMBER_CARD_PURCHASE_IN_CART"
          otpFormId={BuConfigFlags.getUpdateMemberInfoFormId()}
        />
      }
    >
      <FormView form={form} nowStep={0} onSubmit={next} />
    </Screen>
  );
}

/** An online account that buys its member card completes and confirms its details. */
export default function CheckoutMemberInfoPage(props: Props) {
  const load = useLoad(loadMemberForm);
  if (!load.data) return <Screen title={I18n.translate('checkout_member_title')} load={load} />;
  return <DetailsForm {...props} loaded={load.data} />;
}
