export interface Mission {
  id: string;
  /** Its place in the campaign, from 1. */
  sequence: number;
  name?: string;
  status: 'LOCKED' | 'OPEN' | 'CAN_CLAIM' | 'CLAIMED' | 'REVIEWING';
  /** A link to where the mission is done. */
  redirection?: string;
  /** Of each reward its value and the line under it. */
  rewards?: { detail?: string; detail2?: string }[];
}

export interface MissionCampaign {
  campaignId?: string;
  campaignEndDate?: string;
  missions?: Mission[];
}
