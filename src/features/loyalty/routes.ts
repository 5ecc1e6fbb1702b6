import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    RedemptionCentreDetail: { productCode: string; variantCode?: string };
    /** `data` is the campaign with all its missions. */
    EarnRewardsPage: { data: object };
    /** `data` are the missions whose rewards can be claimed. */
    ClaimRewardsPage: { data: object[]; campaignId?: string };
    RedemptionCentreHome: ParamsToCome;
    MyRewards: ParamsToCome;
    MyRewardsQRCode: ParamsToCome;
    my_account_pointbalancetransaction: ParamsToCome;
    my_account_pointbalancetransaction_hk: ParamsToCome;
    PointroveExpiryDatePage: ParamsToCome;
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
