import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { FaTracker } from '@/analytics/fa-tracker';
import { useBottomInset } from '@/ui/layout/use-insets';
import { useOnShown } from '../use-on-shown';
import { UnusedMCoupon, UsedMCoupon } from './MCouponLists';
import { SignInForCoupons } from './SignInForCoupons';
import { UsedSwitch } from './UsedSwitch';
import { useIsMember } from './use-is-member';

/** The tab of the coupons that members show in a store. */
export function MCoupon() {
  const isMember = useIsMember();
  const [isUsed, setIsUsed] = useState(false);
  useOnShown(() => FaEventLog.sendFAEventLog(FaEventName.PROMOTION_STORECOUPON, {}));
  // biome-ignore lint/correctness/useExhaustiveDependencies: both lists count as a view, under one name
  useEffect(() => FaTracker.sendFaSeen(FAScreenNameNPageTypes.promotion_couponunused), [isUsed]);
  const paddingBottom = useBottomInset();
  if (!isMember) return <SignInForCoupons />;
  return (
    <>
      <UsedSwitch isUsed={isUsed} onChange={setIsUsed} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
        {isUsed ? <UsedMCoupon /> : <UnusedMCoupon />}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
