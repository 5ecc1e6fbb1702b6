import type { RewardVoucher } from '@/records/coupon';
import type { userWsDTO } from '@/records/member';
import type { Mission, MissionCampaign } from '@/records/mission';

/**
 * The data that the sign-in passes to the form of a temporary customer. It contains a password: never store or log it.
 */
interface LoyaltyFormParams {
  formId: string;
  formStep?: number;
  /** Also the name of the route. */
  loginResultType: string;
  tempUserProfile: userWsDTO;
  username?: string;
  password?: string;
  screenName?: string;
}

declare module '@/navigation/routes' {
  interface Routes {
    RedemptionCentreDetail: { productCode: string; variantCode?: string };
    EarnRewardsPage: MissionCampaign;
    ClaimRewardsPage: {
      /** The missions whose rewards can be claimed; the page claims the first. */
      data: Mission[];
      campaignId?: string;
      /** After an order the page only announces the reward. */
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
    FIRST_SIGNIN: LoyaltyFormParams;
    QX1_BIND_CARD: LoyaltyFormParams;
    QX1_BIND_CARD_PWD_VERIFY: LoyaltyFormParams;
    QX2_ESHOPPER_FLAG_N: LoyaltyFormParams;
    QX_LINK_CARD_ERROR: undefined;
    /** `upgradeToken` comes from the link of the e-mail. */
    QX1_FORCE_UPGRADE: { formId?: string; upgradeToken?: string } | undefined;
    '/register/linkcard/verify': { upgradeToken: string };
    // No screen uses these yet.
    PointroveUpgradePage: undefined;
  }
}
