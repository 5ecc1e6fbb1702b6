import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { CouponEnums } from '@/rules/coupons/coupon-enums';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { PageImages } from '@/ui/pictures/page-images';
import { Spacing } from '@/ui/tokens/design-tokens';
import { ECouponList } from '../coupons/wallet/ECouponList';
import { useHeldCoupons } from '../coupons/wallet/use-held-coupons';
import { tabOf, walletTabs } from '../coupons/wallet/wallet-tabs';
import { LoadedList } from '../LoadedList';
import { useOnShown } from '../use-on-shown';
import { SignInForCoupons } from './SignInForCoupons';
import { UsedSwitch } from './UsedSwitch';
import { useIsMember } from './use-is-member';

function HeldCoupons() {
  const [isUsed, setIsUsed] = useState(false);
  const tab = walletTabs[isUsed ? 1 : 0];
  const { shown, load, refresh } = useHeldCoupons(
    (one) => tabOf(one) === tab.type && one.type !== CouponEnums.VoucherType.VOUCHER,
  );
  return (
    <>
      <UsedSwitch isUsed={isUsed} onChange={setIsUsed} />
      <LoadedList
        load={{ ...load, data: shown }}
        empty={{ picture: PageImages.coupon_empty_icon(), text: I18n.translate(tab.empty) }}
      >
        {(coupons) => <ECouponList key={tab.type} data={coupons} couponType={tab.type} onRefresh={refresh} />}
      </LoadedList>
    </>
  );
}

/** The tab of the member's coupons for online orders. */
export function OnlineCoupon() {
  const isMember = useIsMember();
  useOnShown(() => FaEventLog.sendFAEventLog(FaEventName.PROMOTION_ONLINECOUPON, {}));
  return (
    <>
      {BuConfigFlags.isEnableCouponDetailGrabCoupon() && (
        <Card isList style={styles.banner}>
          <ListRow
            title={I18n.translate('grabCoupon_title')}
            icon={PageImages.rewards_coupon_icon()}
            onPress={() => NavigationService.navigate('GrabCouponPage')}
          />
        </Card>
      )}
      {isMember ? <HeldCoupons /> : <SignInForCoupons />}
    </>
  );
}

const styles = StyleSheet.create({ banner: { margin: Spacing.base, marginBottom: 0 } });
