interface Picture {
  /** A path on the image host. */
  media?: { url?: string };
}

export interface EStampCampaign {
  /** Also the `accountId` of the member's stamps of this campaign. */
  estampCampaignCode?: string;
  title?: string;
  /** Its rules, as HTML. */
  description?: string;
  /** The products that take part. */
  productCodes?: string[];
  banner?: Picture;
  /** Only the first counts. `pointLogo` is one collected stamp. */
  campaignCrmNMedia?: { logo?: Picture; pointLogo?: Picture; crmAccountInformation?: { accountId?: string } }[];
  EStampEarnCampaignEndDate?: string;
  EStampRedeemCampaignEndDate?: string;
}

export interface EStampCampaignList {
  entries?: EStampCampaign[];
}

/** Stamps that were earned or used at one time. */
export interface EStampHistoryRecord {
  transactionDate?: string;
  stamp?: number;
  referenceNumber?: string;
}

export interface EStampHistory {
  results?: EStampHistoryRecord[];
  pagination?: { currentPage?: number; totalPages?: number; totalResults?: number };
}
