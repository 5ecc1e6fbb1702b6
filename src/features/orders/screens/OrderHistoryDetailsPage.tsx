import { useEffect, useEffectEvent, useState } from 'react';
import { AlertEvents } from '@/alerts/alert-events';
import { Dialogs } from '@/alerts/dialogs';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { LaterPayment } from '@/features/checkout';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { OrderRecord } from '@/records/order';
import { orderAllows, orderKind } from '@/rules/kinds';
import { isSent } from '@/rules/orders/delivery-kind';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/layout/Screen';
import type { PageLoad } from '@/ui/states/page-load';
import { ConsignmentDataModule } from '../deliveries/ConsignmentDataModule';
import { CancelOrderBottomSheet, type CancelResult } from '../details/CancelOrderBottomSheet';
import { cancelQuestion } from '../details/cancel-question';
import { DeliveryInvoiceModule } from '../details/DeliveryInvoiceModule';
import { OrderSummary } from '../details/OrderSummary';
import { OrderWithoutParcel } from '../details/OrderWithoutParcel';
import { useOrder } from '../use-order';

type Params = ScreenProps<'OrderHistoryDetailsPage'>['route']['params'];

/** The order of the page. Its opener is told whenever the status has changed. */
function useOpenedOrder(params: Params): PageLoad<OrderRecord> {
  const { searchedOrderDatilData: found, orderCode, onUpdateStatus } = params ?? {};
  const code = found?.code ?? orderCode;
  const load = useOrder(code, found);
  const order = load.data;
  const status = order && Order.getOrderStatus(order);
  const tellOpener = useEffectEvent(() => order && onUpdateStatus?.(order));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the opener's list shows the status alone
  useEffect(() => void tellOpener(), [code, status]);
  return load;
}

/** Asks before the sheet for the cancellation opens. */
const askToCancel = (order: OrderRecord, onYes: () => void) =>
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    message: cancelQuestion(order),
    // "Cancel" would be ambiguous.
    leftBtnTxt: I18n.translate('cancelOrder_confirm_no'),
    rightBtnTxt: I18n.translate('cancelOrder_confirm_yes'),
    onRightBtnPress: onYes,
  });

const openReview = (order: OrderRecord) =>
  NavigationService.push('my_account_ratingreview_details', {
    orderHistoryDetails: order,
    orderNo: Order.getOrderCode(order),
    orderDateTime: Order.getOrderCreateDate(order),
  });

function cancelOrReview(order: OrderRecord, cancel: () => void) {
  if (order.cancellable && orderAllows(order, 'cancel') && BuConfigFlags.getOrderCancelFormId()) {
    return {
      label: I18n.translate('orderHistory_detail_button_cancelOrder'),
      onPress: () => askToCancel(order, cancel),
    };
  }
  if (!Order.canReview(order)) return undefined;
  return { label: I18n.translate('orderHistory_detail_button_review'), onPress: () => openReview(order) };
}

/** One online order: its deliveries and its invoice, and buttons to cancel, review and repeat it. */
export default function OrderHistoryDetailsPage({ route: { params } }: ScreenProps<'OrderHistoryDetailsPage'>) {
  const load = useOpenedOrder(params);
  const [isCancelling, setCancelling] = useState(false);

  function onCancelClosed(outcome?: CancelResult) {
    setCancelling(false);
    if (outcome?.result === 'failure') {
      Dialogs.showApiError(outcome.error);
      // The order may have been packed, or cancelled all the same.
      load.refresh();
    }
    if (outcome?.result !== 'success') return;
    // The old record stays until the new one arrives.
    load.replace({ ...load.data, cancellable: false });
    load.refresh();
    params?.onUpdateStatus?.();
    // The deliveries that a subscription has made so far stay paid.
    const isSubscription = orderKind(load.data) === 'subscription';
    Dialogs.showLocal(isSubscription ? 'orderDetails_cancelSubscription_success' : 'orderDetails_cancelOrder_success');
    InsiderTracker.sendEvent(InsiderStringKey.cancelOrder, null);
  }

  const shown = load.data;
  const other = shown && cancelOrReview(shown, () => setCancelling(true));
  const orderAgain = shown &&
    orderAllows(shown, 'orderAgain') && {
      label: I18n.translate('orderHistory_allItem_buttom_reorder'),
      onPress: () => NavigationService.navigate('my_account_estory_reorder', { orderDetailsData: shown }),
      secondary: other,
    };
  const sheet = isCancelling && shown?.code && (
    <CancelOrderBottomSheet
      orderCode={shown.code}
      formId={BuConfigFlags.getOrderCancelFormId()}
      onClose={onCancelClosed}
    />
  );
  return (
    <Screen
      title={I18n.translate('orderHistory_detail_title')}
      testID="order-details"
      ground="page"
      isPadded
      load={load}
      onRefresh={load.refresh}
      button={orderAgain || undefined}
      overlay={sheet}
    >
      {(order) => (
        <>
          <OrderSummary order={order} />
          {Order.isPaymentDue(order) && <LaterPayment order={order} />}
          {isSent(order) ? <ConsignmentDataModule orderDetailsData={order} /> : <OrderWithoutParcel order={order} />}
          <DeliveryInvoiceModule orderDetailsData={order} />
          {/* Neither cancelling nor reviewing is the main action of a page. */}
          {!orderAgain && other && <Button kind="secondary" {...other} />}
        </>
      )}
    </Screen>
  );
}
