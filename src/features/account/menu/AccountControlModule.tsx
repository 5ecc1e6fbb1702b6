import { useEffect } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberType } from '@/session/member-session';
import { dispatch } from '@/store/current-store';
import { OrderHistoryActions } from '@/store/order-history/actions';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Images } from '@/ui/pictures/images';
import { AccountImages } from '../account-images';
import { isTopTier } from '../member-look';
import { BeautyBlock } from './BeautyBlock';
import { myOrderBlock, othersBlock, toolsBlock } from './entries';
import { MenuBlockView } from './MenuBlockView';
import { Missions } from './Missions';
import { loadWalletCards, walletBlock } from './wallet-block';

interface Props {
  memberType: MemberType;
}

const MemberCentre = ({ memberType }: Props) => (
  <Card isList title={I18n.translate('myAccount_control_title_memberCentre')}>
    <ListRow
      icon={isTopTier(memberType) ? AccountImages.ic_elite_redemption_center() : AccountImages.ic_redemption_center()}
      title={I18n.translate('account_control_redemption_center')}
      description={I18n.translate('account_control_get_cash')}
      onPress={() => DeepLink.follow('tolvary://REDEMPTIONMAIN')}
    />
    {BuConfigFlags.isEstampRedemptionEnable() && (
      <ListRow
        icon={Images.account_estamp_icon()}
        title={I18n.translate('orderHistory_detail_label_estamp')}
        description={I18n.translate('estamp_sub_info')}
        onPress={() => NavigationService.navigate('EStampMainPage')}
      />
    )}
  </Card>
);

/** The blocks for signed-in members. They load their content when they mount, so also after a sign-in. */
function MemberBlocks({ memberType }: Props) {
  useEffect(() => {
    dispatch(OrderHistoryActions.getSubscriptionHistory());
    loadWalletCards().catch(() => undefined);
  }, []);
  return (
    <>
      <MenuBlockView block={myOrderBlock} memberType={memberType} />
      {BuConfigFlags.isMissionRewardsEnable() && <Missions />}
      <MemberCentre memberType={memberType} />
    </>
  );
}

/** The menu of the Account tab. */
export const AccountControlModule = ({ memberType }: Props) => (
  <>
    {/* The key resets the tests after a sign-out. */}
    {BuConfigFlags.isBeautyProfileOn() && <BeautyBlock key={memberType} />}
    {BuConfigFlags.isShowWallet() && <MenuBlockView block={walletBlock} memberType={memberType} />}
    {memberType !== MemberType.guest && <MemberBlocks memberType={memberType} />}
    <MenuBlockView block={toolsBlock} memberType={memberType} />
    <MenuBlockView block={othersBlock} memberType={memberType} />
  </>
);
