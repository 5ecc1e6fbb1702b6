import { messageOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { FormView, useForm } from '@/features/dynamic-form';
import { ask } from '@/store/ask';
import { OrderHistoryActions } from '@/store/order-history/actions';
import { useBusy } from '@/ui/buttons/use-busy';
import { ModalSheet } from '@/ui/overlays/ModalSheet';

export type CancelResult = { result: 'success' } | { result: 'failure'; error?: string };

interface Props {
  orderCode: string;
  formId: string;
  /** Called without a result when nothing was sent. */
  onClose: (result?: CancelResult) => void;
}

/** Asks why an order is to be cancelled, and cancels it. Render it for as long as it is open. */
export function CancelOrderBottomSheet({ orderCode, formId, onClose }: Props) {
  const form = useForm({ formId, defaultValues: { code: orderCode } });

  const [confirm, isSending] = useBusy(async () => {
    const reason = form.value('cancelReason');
    if (!form.check() || !reason) return;
    const otherAdvice = form.field('otherAdvice') && form.value('otherAdvice');
    try {
      await ask((done, failed) =>
        OrderHistoryActions.cancelOrder({ code: orderCode, otherAdvice, reason }, done, failed),
      );
      onClose({ result: 'success' });
    } catch (error) {
      onClose({ result: 'failure', error: messageOf(error) });
    }
  });

  return (
    <ModalSheet
      isOpen
      isPadded={false}
      title={I18n.translate('orderHistory_detail_button_cancelOrder')}
      // The member must be told the result of a request that is in progress.
      isPinned={isSending}
      onClose={() => isSending || onClose()}
      button={{
        label: I18n.translate('orderHistory_detail_label_cancel_order_sheet_confirm'),
        isBusy: isSending,
        onPress: confirm,
      }}
    >
      <FormView form={form} />
    </ModalSheet>
  );
}
