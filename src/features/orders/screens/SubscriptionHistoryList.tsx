import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { SubscriptionRecord } from '@/records/purchases';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { Screen } from '@/ui/layout/Screen';
import { useOnReturnToApp } from '@/ui/layout/use-on-return-to-app';
import { OrderHistoryImages } from '@/ui/pictures/orders';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { dayOf, digitsOf, dollars, statusText } from '../subscriptions/hong-kong-texts';
import { loadHongKongSubscriptions } from '../subscriptions/requests';
import { SubscribedProduct } from '../subscriptions/SubscribedProduct';

const label = (name: string) => I18n.translate(`subscriptionHistory_label_${name}`);

function Subscription({ record }: { record: SubscriptionRecord }) {
  const subscriptionPlan = asList(record.subscriptionPlanMappingDataList);
  const open = () => NavigationService.navigate('SubscriptionHistoryDetail', { subscriptionPlan });
  const frequency = I18n.find(`subscriptionHistory_label_${subscriptionPlan[0]?.frequencyOfDelivery}`, {
    num: subscriptionPlan.length,
  });
  const progress = `(${record.showedSubscriptionOrder ?? 0}/${record.allSubscriptionOrder ?? subscriptionPlan.length})`;
  return (
    <Card title={label('subscriptionCode') + digitsOf(record.subscriptionCode)} testID="subscription">
      <SubscribedProduct picture={record.productImage?.[0]} name={record.productName} onPress={open}>
        <CustomText variant="caption" color="textSecondary">
          {label('quantity') + (record.quantity ?? '')}
        </CustomText>
      </SubscribedProduct>
      <LabelValueRow label={label('nextOrderDate')} value={`${dayOf(record.nextOrderDate) || '-'} ${progress}`} />
      <LabelValueRow label={label('subscriptionStatus')} value={statusText(record.subscriptionStatus)} />
      <LabelValueRow
        isStrong
        label={I18n.translate('subscriptionDetail_label_total')}
        value={dollars(record.subscriptionTotalOrderPrice)}
      />
      {!!frequency && <Button isSmall kind="secondary" label={frequency} onPress={open} />}
    </Card>
  );
}

/** The member's subscriptions as Hong Kong keeps them. */
export default function SubscriptionHistoryList() {
  const load = useLoad(loadHongKongSubscriptions);
  useOnReturnToApp(load.refresh);
  return (
    <Screen
      title={I18n.translate('subscriptionHistory_title_subscriptionHistory')}
      ground="page"
      isPadded
      load={load}
      isEmpty={load.data?.length === 0}
      empty={{ picture: OrderHistoryImages.ic_no_orders(), text: I18n.translate('subscription_empty') }}
    >
      {(records) => records.map((record) => <Subscription key={record.subscriptionCode} record={record} />)}
    </Screen>
  );
}
