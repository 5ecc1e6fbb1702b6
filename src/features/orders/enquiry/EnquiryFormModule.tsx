import { I18n } from '@/config/language/i18n';
import { EnquiryProductList } from '@/features/dynamic-form';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { InputWithCounter } from '@/ui/inputs/InputWithCounter';
import { PickerInput } from '@/ui/inputs/PickerInput';
import { useDraftGuard } from '@/ui/inputs/use-draft-guard';
import { Card } from '@/ui/layout/Card';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { TestIds } from '@/ui/test-ids';
import { Attachments } from './Attachments';
import { type EnquiryDraft, type EnquiryFacts, tickedCodes } from './requests';

interface Props extends EnquiryFacts {
  draft: EnquiryDraft;
  onChange: (change: Partial<EnquiryDraft>) => void;
}

const label = (name: string) => I18n.translate(`orderHistory_enquiry_label_${name}`);

/** The member, the order and the text of an enquiry. */
export function EnquiryFormModule({ order, email, subjects, draft, onChange }: Props) {
  useDraftGuard([draft.subject, draft.photos.length, ...tickedCodes(order, draft)].join());
  return (
    <>
      <Card testID={TestIds.viewEnquiryInfo}>
        <LabelValueRow
          isPrivate
          label={label('name')}
          value={[Order.getOrderLastName(order), Order.getOrderFirstName(order)].filter(Boolean).join(' ')}
          testID={TestIds.viewEnquiryName}
        />
        <LabelValueRow isPrivate label={label('email')} value={email} testID={TestIds.viewEnquiryEmail} />
        <LabelValueRow
          isPrivate
          label={label('contactNo')}
          value={Order.getOrderMobileNumber(order)}
          testID={TestIds.viewEnquiryContactNumber}
        />
        <LabelValueRow
          label={label('orderNo')}
          value={Order.getOrderCodeWithDisplayCode(order)}
          testID={TestIds.viewEnquiryOrderNumber}
        />
      </Card>
      <Card title={label('products')}>
        <EnquiryProductList
          entries={order.entries}
          value={tickedCodes(order, draft).join(', ')}
          onChange={(codes) => onChange({ productCodes: codes.split(', ').filter(Boolean) })}
        />
      </Card>
      <Card>
        {subjects.length > 0 && (
          <PickerInput
            label={label('subject')}
            hint={draft.subject ? undefined : label('subject_placeholder')}
            data={subjects}
            value={draft.subject}
            onChangeText={(subject) => onChange({ subject })}
          />
        )}
        <InputWithCounter
          title={label('message')}
          placeholder={I18n.translate('orderHistory_enquiry_inputwithcounter_placeholder')}
          maxTextLength={500}
          value={draft.message}
          onChange={(message) => onChange({ message })}
        />
      </Card>
      <Card title={label('attachments')}>
        <Attachments photos={draft.photos} onChange={(photos) => onChange({ photos })} />
      </Card>
    </>
  );
}
