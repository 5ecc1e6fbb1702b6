import type { ParamsToCome } from '@/navigation/routes';
import type { RewardVoucher } from '@/records/coupon';
import type { Mission, MissionCampaign } from '@/records/mission';

declare module '@/navigation/routes' {
  interface Routes {
    RedemptionCentreDetail: { productCode: string; variantCode?: string };
    EarnRewardsPage: MissionCampaign;
    ClaimRewardsPage: {
      /** The missions whose rewards can be claimed; the page claims the first. */
      data: Mission[];
      campaignId?: string;
      /** After an order the page only tells of the reward. */
      comeFrom?: 'rewardCard' | 'ThankYouPage';
      /** Called when the page closes. */
      isCloseClaimPopup?: () => void;
    };
    RedemptionCentreHome: undefined;
    MyRewards: undefined;
    MyRewardsQRCode: { reward: RewardVoucher };
    my_account_pointbalancetransaction: undefined;
    my_account_pointbalancetransaction_hk: undefined;
    PointroveExpiryDatePage: undefined;
    FIRST_SIGNIN: ParamsToCome;
    QX1_BIND_CARD: ParamsToCome;
    QX1_BIND_CARD_PWD_VERIFY: ParamsToCome;
    QX2_ESHOPPER_FLAG_N: ParamsToCome;
    QX_LINK_CARD_ERROR: ParamsToCome;
    QX1_FORCE_UPGRADE: ParamsToCome;
    '/register/linkcard/verify': ParamsToCome;
    PointroveUpgradePage: ParamsToCome;
  }
}
