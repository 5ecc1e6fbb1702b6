import { useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { useOneRequest } from '@/flows/use-one-request';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { EnquiryFormModule } from '../enquiry/EnquiryFormModule';
import { type EnquiryDraft, loadEnquiryFacts, sendEnquiry } from '../enquiry/requests';
import { leaveWithAlert } from '../leave-with-alert';

/** A question about an order, for the customer service. */
export default function OrderHistoryEnquiryPage({ route, navigation }: ScreenProps<'OrderHistoryEnquiryPage'>) {
  const load = useLoad(() => loadEnquiryFacts(route.params));
  const [draft, setDraft] = useState<EnquiryDraft>({ subject: '', message: '', photos: [] });
  const request = useOneRequest();

  function submit(): void {
    const facts = load.data;
    if (!facts) return;
    if (facts.subjects.length > 0 && !draft.subject) {
      Dialogs.showLocal('orderHistory_enquiry_alert_subject_empty');
      return;
    }
    request(
      () =>
        sendEnquiry(facts, draft).then(() => leaveWithAlert(navigation, ['', 'orderHistory_enquiry_alert_success'])),
      showFailure,
    );
  }

  return (
    <Screen
      title={I18n.translate('orderHistory_enquiry_title_enquiry')}
      testID="order-enquiry"
      ground="page"
      isPadded
      load={load}
      button={{
        label: I18n.translate('orderHistory_enquiry_buttom_submit'),
        testId: TestIds.buttonSubmit,
        onPress: submit,
      }}
    >
      {(facts) => (
        <>
          <CustomText {...TestIds.testID(TestIds.textDescription)} variant="body" color="textSecondary">
            {I18n.translate('orderHistory_enquiry_label_desc')}
          </CustomText>
          <EnquiryFormModule
            {...facts}
            draft={draft}
            onChange={(change) => setDraft((before) => ({ ...before, ...change }))}
          />
        </>
      )}
    </Screen>
  );
}
