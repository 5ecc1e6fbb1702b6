import { useEffect, useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { InAppReview } from '@/flows/in-app-review';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { CouponEnums } from '@/rules/coupons/coupon-enums';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { PageImages } from '@/ui/pictures/page-images';
import { TestIds } from '@/ui/test-ids';
import { SignInForCoupons } from '../../mcoupon/SignInForCoupons';
import { ECouponList } from '../wallet/ECouponList';
import { useHeldCoupons } from '../wallet/use-held-coupons';
import { tabOf, walletTabs as tabs } from '../wallet/wallet-tabs';

const goHome = () => NavigationService.navigate('Main', { screen: 'Home' });

function Wallet({ isCouponsOnly, title }: { isCouponsOnly: boolean; title: string }) {
  const [index, setIndex] = useState(0);
  const tab = tabs[index] ?? tabs[0];
  const { records, shown, load, refresh } = useHeldCoupons(
    (record) => tabOf(record) === tab.type && !(isCouponsOnly && record.type === CouponEnums.VoucherType.VOUCHER),
  );
  // Once a visit, and not at every change of tabs.
  const hasUnused = records.some((record) => tabOf(record) === 'unused');
  useEffect(() => {
    if (hasUnused) InAppReview.showInAppReview();
  }, [hasUnused]);

  return (
    <Screen
      title={title}
      testID="coupon-wallet"
      ground="page"
      scrolls={false}
      reachesEnd
      header={
        <TabsStrip
          titles={tabs.map(({ title }) => I18n.translate(title))}
          selected={index}
          onSelect={setIndex}
          testID={TestIds.storeBtnTab}
        />
      }
      load={load}
      isEmpty={shown.length === 0}
      empty={{
        picture: PageImages.coupon_empty_icon(),
        text: I18n.translate(tab.empty),
        button: BuConfigFlags.isShowGrabCoupons()
          ? { label: I18n.translate('grabCoupon_title'), onPress: () => NavigationService.navigate('GrabCouponPage') }
          : { label: I18n.translate('mybag_button_goShopping'), onPress: goHome },
      }}
    >
      <ECouponList key={tab.type} data={shown} couponType={tab.type} onRefresh={refresh} />
    </Screen>
  );
}

/** The member's coupons and vouchers: usable ones, and those that are used or have expired. */
export default function ECouponMain({ route }: ScreenProps<'ECouponMain'>) {
  // The sign-in may have expired while the page was open.
  const isMember = useAppSelector(() => MemberSession.isLogin());
  const isCouponsOnly = route.params?.type === CouponEnums.VoucherType.COUPON;
  const title = I18n.translate(isCouponsOnly ? 'grabCoupon_label_myCoupon' : 'ecoupon_n_evoucher_title');
  if (isMember) return <Wallet isCouponsOnly={isCouponsOnly} title={title} />;
  return (
    <Screen title={title} testID="coupon-wallet">
      <SignInForCoupons />
    </Screen>
  );
}
