import { useState } from 'react';
import { Platform } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { useOneRequest } from '@/flows/use-one-request';
import type { ScreenProps } from '@/navigation/routes';
import type { RewardVoucher } from '@/records/coupon';
import { CouponEnums } from '@/rules/coupons/coupon-enums';
import { isReady } from '@/rules/coupons/coupon-status';
import { ask } from '@/store/ask';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/layout/Screen';
import { TabPages } from '@/ui/layout/TabPages';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { useLoad } from '@/ui/states/page-load';
import { Theme } from '@/ui/tokens/design-tokens';
import { openPointHistory } from '../points/open-history';
import { loadRewards, showRefusal } from '../redemption/requests';
import { RewardTab } from '../redemption/rewards/RewardTab';

const routes = [{ key: 'active' }, { key: 'used' }];

/** The rewards that the member has redeemed: usable ones, and those that are used or have expired. */
export default function MyRewards({ navigation }: ScreenProps<'MyRewards'>) {
  const [index, setIndex] = useState(0);
  const load = useLoad(loadRewards);
  useOnReturn(load.refresh);
  const runOnce = useOneRequest();

  /** The code of a usable reward is only shown once the backend has marked it as used. */
  function showCode(reward: RewardVoucher): void {
    const open = () => navigation.navigate('MyRewardsQRCode', { reward });
    const markAsUsed = async () => {
      const couponId = reward.voucherCode ?? '';
      await ask((done, failed) => ECouponVoucherActions.postRedeemMemberRewardsCoupon({ couponId }, done, failed));
      if (navigation.isFocused()) open();
      // The list is reloaded on the return, which may take a moment or fail.
      const { REDEEMED } = CouponEnums.VoucherStatus;
      const rewards = load.data?.map((one) => (one.voucherCode === couponId ? { ...one, status: REDEEMED } : one));
      if (rewards) load.replace(rewards);
    };
    const showNotMarked = (failure: unknown) => {
      showRefusal(failure);
      load.refresh();
    };
    if (!isReady(reward)) open();
    else {
      Dialogs.showLocalWithTitle('', MessageCatalogue.getMessage('redemption.alert.redeem.use.message'), {
        leftBtnTxt: I18n.translate('general_cancel'),
        rightBtnTxt: I18n.translate('common_confirm'),
        onRightBtnPress: () => runOnce(markAsUsed, showNotMarked),
      });
    }
  }

  const titles = routes.map(({ key }) => I18n.translate(`redemption_member_my_reward_btn_${key}`));
  return (
    <Screen
      title={I18n.translate('redemption_member_my_reward_title')}
      right={
        BuConfigFlags.isShowMyRewardsHistory() && (
          <Button
            kind="plain"
            label={I18n.translate('redemption_member_my_reward_lbl_History')}
            onPress={openPointHistory}
          />
        )
      }
      header={<TabsStrip titles={titles} selected={index} onSelect={setIndex} />}
      ground="page"
      scrolls={false}
      reachesEnd
      load={load}
    >
      {(rewards) => (
        <TabPages
          navigationState={{ index, routes }}
          onIndexChange={setIndex}
          initialLayout={{ width: Theme.deviceWidth }}
          swipeEnabled={Platform.OS !== 'web'}
          renderTabBar={() => null}
          renderScene={({ route }) => (
            <RewardTab rewards={rewards} active={route.key === 'active'} onShowCode={showCode} />
          )}
        />
      )}
    </Screen>
  );
}
