import { vendorRecord } from '@/platform/vendor-record';

export interface TrafficSource {
  utmSource?: string;
  utmMedium?: string;
  utmCampaign?: string;
  ocsaid?: string;
}

/** Tells the live-chat service where a shopper came from. */
export const OmniChatTracker = {
  sendOmniTrafficSource: (source: TrafficSource) => vendorRecord.add('chatTracker', 'trafficSource', source),
};
