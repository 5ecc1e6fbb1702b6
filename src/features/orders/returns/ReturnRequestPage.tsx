import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { FormView, FormViewHelpers, useForm } from '@/features/dynamic-form';
import { useOneRequest } from '@/flows/use-one-request';
import type { NetworkError } from '@/network/network-error';
import type { FormDefinition } from '@/records/form';
import type { OrderRecord } from '@/records/order';
import { hasReturns } from '@/rules/orders/returns';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { leaveWithAlert } from '../leave-with-alert';
import { openEnquiry } from '../open-enquiry';
import { LineChooser } from '../selection/LineChooser';
import { codesOf } from '../selection/selection';
import { OpenReturns } from './open-returns';
import { checkReturn } from './requests';
import { hasDraft, returnableLines } from './returnable-lines';

/** Some backends take one request for each order: the customer service then has to help with the rest. */
function explainRefusal(order: OrderRecord, error: Partial<NetworkError> | undefined): void {
  const message =
    error?.getMessage?.() || I18n.translate('orderHistory_status_label_return_application_not_successful');
  if (!hasReturns(order) || hasDraft(order) || error?.outcome !== 'refused') {
    Dialogs.showApiError(message);
    return;
  }
  Dialogs.showApiError(`${message}\n${I18n.translate('orderHistory_return_label_rest')}`, {
    leftBtnTxt: I18n.translate('general_ok'),
    rightBtnTxt: I18n.translate('orderHistory_detail_button_enquiry'),
    onRightBtnPress: () => openEnquiry({ orderDetailsData: order, orderCode: order.code ?? '' }),
  });
}

interface Props {
  order: OrderRecord;
  formId: string;
  entryNumber?: number;
}

/** Asks which products are returned and why. The backend validates the answers before the member confirms them. */
export function ReturnRequestPage({ order, formId, entryNumber }: Props) {
  const showRefusal = (error: unknown) => explainRefusal(order, error as Partial<NetworkError> | undefined);
  const navigation = useNavigation();
  const groups = useMemo(() => returnableLines(order), [order]);
  const [selected, setSelected] = useState(() => {
    const lines = groups.flatMap((group) => group.lines);
    // A draft is confirmed unchanged; a new request begins with the product whose button was pressed.
    return codesOf(hasDraft(order) ? lines : lines.filter(({ entry }) => entry.entryNumber === entryNumber));
  });
  const form = useForm({ formId, defaultValues: order, isDynamicFieldOptions: true });
  const request = useOneRequest();

  /** Closes the order and the list of orders as well. */
  const leave = (message: string) =>
    leaveWithAlert(navigation, ['', message, { oneBtnTxt: I18n.translate('checkout_receipt_confirm_button') }], 3);

  async function send(answers: string, sendReturn: () => Promise<unknown>): Promise<void> {
    await OpenReturns.send(order, answers, sendReturn);
    return leave('orderHistory_return_alert_sent');
  }

  async function check(answers: string, definition: FormDefinition): Promise<void> {
    if (await OpenReturns.wasSent(order)) return leave('orderHistory_return_alert_firstAttempt');
    askToConfirm(answers, await checkReturn(definition, selected));
  }

  function askToConfirm(answers: string, sendReturn: (() => Promise<unknown>) | undefined) {
    if (!navigation.isFocused()) return;
    if (!sendReturn) return Dialogs.showApiError();
    Dialogs.showLocal('orderHistory_detail_label_return_requested', {
      leftBtnTxt: I18n.translate('general_cancel'),
      rightBtnTxt: I18n.translate('general_ok'),
      onRightBtnPress: () => request(() => send(answers, sendReturn), showRefusal),
    });
  }

  function submit(): void {
    const { definition } = form;
    if (!form.check() || !definition) return;
    const answers = JSON.stringify([selected, FormViewHelpers.getStepData(definition, 0)]);
    const sendAgain = OpenReturns.repetition(order, answers);
    request(() => (sendAgain ? send(answers, sendAgain) : check(answers, definition)), showRefusal);
  }

  return (
    <Screen
      title={I18n.translate('orderHistory_return_title_return')}
      testID="order-return"
      ground="page"
      isPadded
      button={{ label: I18n.translate('common_submit_startCase'), disabled: selected.length === 0, onPress: submit }}
    >
      <CustomText variant="body" color="textSecondary">
        {I18n.translate(hasDraft(order) ? 'orderHistory_return_label_draft' : 'orderHistory_return_label_desc')}
      </CustomText>
      <LineChooser order={order} groups={groups} selected={selected} onChange={setSelected} />
      <Card isList>
        <FormView form={form} />
      </Card>
    </Screen>
  );
}
