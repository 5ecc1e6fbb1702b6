import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { PlannedOrder } from '@/records/purchases';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { dayOf, digitsOf, dollars, statusText } from '../subscriptions/hong-kong-texts';

const label = (name: string, values?: Record<string, string>) =>
  I18n.translate(`subscriptionDetail_label_${name}`, values);

function Step({ plan, number, isLast }: { plan: PlannedOrder; number: number; isLast: boolean }) {
  const isDone = plan.transactionStatus === 'SUCCESS';
  return (
    <View style={styles.step} testID="planned-order">
      <View style={styles.track}>
        <AppImage
          source={isDone ? Images.tolvary_tick_selected() : Images.tolvary_tick_unselected()}
          style={styles.tick}
        />
        {!isLast && <View style={[styles.line, { backgroundColor: isDone ? Palette.action : Palette.divider }]} />}
      </View>
      <View style={styles.facts}>
        <CustomText variant="heading">{label('frequency', { num: String(number) })}</CustomText>
        <LabelValueRow label={label('orderDate')} value={dayOf(plan.orderDate)} />
        <LabelValueRow label={label('total')} value={dollars(plan.subscriptionPrice)} />
        <LabelValueRow label={label('transactionStatus')} value={statusText(plan.transactionStatus)} />
        <LabelValueRow label={label('orderNo')} value={digitsOf(plan.orderNumber)} />
      </View>
    </View>
  );
}

/** The planned orders of a Hong Kong subscription, as a line of steps. */
export default function SubscriptionHistoryDetail({ route }: ScreenProps<'SubscriptionHistoryDetail'>) {
  const { subscriptionPlan: plans } = route.params;
  return (
    <Screen title={I18n.translate('subscriptionHistory_title_subscriptionHistory')} isPadded>
      <View>
        {plans.map((plan, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a step is identified by its position in the line
          <Step key={index} plan={plan} number={index + 1} isLast={index === plans.length - 1} />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: Spacing.small },
  track: { alignItems: 'center' },
  tick: { width: Spacing.largest, height: Spacing.largest },
  line: { flex: 1, width: 2 },
  facts: { flex: 1, gap: Spacing.smaller, paddingBottom: Spacing.larger },
});
