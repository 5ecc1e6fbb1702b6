import { Dialogs } from '@/alerts/dialogs';
import { CrashReporting } from '@/analytics/crash-reporting';
import { BuildConfig } from '@/config/build/build-config';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { FormModel, FormView } from '@/features/dynamic-form';
import { loadOrder } from '@/flows/load-order';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { leaveWithAlert } from '../leave-with-alert';
import type { EnquiryParams } from '../open-enquiry';

/** The market's form, prefilled from the member's profile and the order. */
async function prepare({ orderDetailsData, orderCode, preselectedProductCode }: EnquiryParams) {
  const order = orderDetailsData ?? (await loadOrder(orderCode));
  const profile = MemberSession.getUserProfile();
  // The stored profile holds the address encrypted.
  const email = await MemberSession.getUserEmail().catch(() => undefined);
  const defaultValues = {
    ...profile,
    defaultAddress: { ...profile?.defaultAddress, email },
    ...order,
    orderCode: order.code,
    orderNumber: order.trimmedCode,
    preselectedProductCode,
  };
  const formId = BuConfigFlags.getOrderEnquiryFormId();
  return { order, form: new FormModel({ formId, defaultValues, isDynamicFieldOptions: true }) };
}

/** Test builds add the outcome to crash reports. The request is left out: it names the member. */
function noteOutcome(outcome: 'success' | 'failure', details: Record<string, unknown>): void {
  if (['sit', 'uat'].includes(BuildConfig.getStage()))
    CrashReporting.setContext(`Order History - enquiry form ${outcome}`, details);
}

/** A question about an order, in markets whose backend defines the form. */
export default function OrderHistoryEnquiryFormPage({ route, navigation }: ScreenProps<'OrderHistoryEnquiryFormPage'>) {
  const load = useLoad(() => prepare(route.params));

  const submit = useOneAtATime(async () => {
    if (!load.data) return;
    const { form, order } = load.data;
    if (!form.definition) {
      Dialogs.showLocal('formUpdate_error_message');
      return;
    }
    const amendBody = (body: object) => ({ ...body, orderCode: order.code });
    const stepMethod = form.definition.requestMethod;
    const result = await form.submit({ isSimpleBody: true, stepMethod, amendBody });
    if (result.status === 'refused') noteOutcome('failure', { msgCode: result.msgCode });
    if (result.status !== 'done') return;
    noteOutcome('success', { response: result.reply });
    await leaveWithAlert(navigation, ['form_enquiry_success_title', 'form_enquiry_success_message']);
  });

  return (
    <Screen
      title={I18n.translate('orderHistory_enquiry_title_enquiry')}
      testID="order-enquiry"
      load={load}
      button={{ label: I18n.translate('orderHistory_enquiry_buttom_submit'), onPress: submit }}
    >
      {({ form }) => <FormView form={form} />}
    </Screen>
  );
}
