import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { askServerTime, knownServerNow } from '@/config/server-clock';
import type { VoucherRecord } from '@/records/coupon';
import { useAppSelector } from '@/store/use-app-selector';
import { useBottomInset } from '@/ui/layout/use-insets';
import { useRefreshControl } from '@/ui/layout/use-refresh-control';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { useOnShown } from '../../use-on-shown';
import { Coupon } from '../card/Coupon';
import { ECouponRow } from './ECouponRow';
import { rowModelOf } from './e-coupon-row-model';

interface Props {
  data: VoucherRecord[];
  couponType: 'unused' | 'used';
  onRefresh: () => Promise<unknown>;
}

/** One tab of the wallet: cards where the market has coupons to grab, else rows. */
export function ECouponList({ data, couponType, onRefresh }: Props) {
  const isUsed = couponType === 'used';
  const hasCards = Boolean(BuConfigFlags.isShowGrabCoupons());
  const serverTime = useAppSelector((state) => state.app.serverTime);
  useEffect(() => (hasCards ? undefined : askServerTime()), [hasCards]);
  const reportUsed = () => FaEventLog.sendUseCouponEventLog(data.map(({ code, name }) => ({ id: code, title: name })));
  useOnShown(reportUsed, isUsed);

  const paddingBottom = Spacing.base + useBottomInset();

  const count = (
    <CustomText variant="body" color="textSecondary">
      {I18n.translate('voucher_unusedVoucher', { R1: data.length })}
    </CustomText>
  );
  return (
    <FlatList
      data={data}
      extraData={serverTime}
      keyExtractor={({ code }, index) => `${code} ${index}`}
      ListHeaderComponent={hasCards ? count : undefined}
      renderItem={({ item }) =>
        hasCards ? (
          <Coupon voucher={item} isDisableToNextPage={isUsed} isECoupon_And_EVoucher />
        ) : (
          <ECouponRow model={rowModelOf(item, knownServerNow(serverTime))} />
        )
      }
      refreshControl={useRefreshControl(onRefresh)}
      contentContainerStyle={[styles.list, { paddingBottom }]}
    />
  );
}

const styles = StyleSheet.create({ list: { padding: Spacing.base, gap: Spacing.small } });
