import { InsiderTracker } from '@/analytics/insider-tracker';
import { type ColourEvent, tintlyLogger } from '@/analytics/tintly-logger';
import { asList } from '@/basics/as-list';
import { ApiClients } from '@/network/api-clients';
import { ApiEndpoints } from '@/network/api-endpoints';
import { ApiNetworking } from '@/network/api-networking';
import type { EndpointRecord } from '@/network/endpoint-record';
import { fillPath } from '@/network/fill-path';
import { RNInsider } from '@/platform/insider';
import { MemberSession } from '@/session/member-session';
import { PayloadCrypto } from '@/session/payload-crypto';

/** Reports what a member did with colours. A guest's events, and a batch that fails, are dropped. */
export async function sendColourEvents(events: ColourEvent[]): Promise<void> {
  try {
    const memberNumber = MemberSession.getMemberNumber();
    const email = await MemberSession.getUserEmail();
    if (!memberNumber || !email) return;
    const { encrypted, iv } = PayloadCrypto.encrypt(JSON.stringify({ events }));
    const { api, isBackground, isPersonal } = ApiEndpoints.postColourEvents;
    const headers = { 'X-Content-IV': iv, 'X-Session-Identical': memberNumber + email };
    await ApiClients.kOltApi.post(api, encrypted, { headers, isBackground, isPersonal });
  } catch {
    // Nothing waits for them.
  }
}

const crmRecords: Record<'identity' | 'user' | 'attributes', EndpointRecord> = {
  identity: ApiEndpoints.deleteCrmIdentity,
  user: ApiEndpoints.deleteCrmUser,
  attributes: ApiEndpoints.deleteCrmAttributes,
};

/** Connects the trackers to the backends. */
export function connectTrackers(): void {
  tintlyLogger.send = sendColourEvents;
  InsiderTracker.eraseThrough((what, body) => {
    const record = crmRecords[what];
    ApiNetworking.koltAPINetworking(record, record.api, body).catch(() => undefined);
  });
  RNInsider.recommendThrough(async ({ id, ...question }) => {
    const record = ApiEndpoints.getSmartRecommendation;
    const { data } = await ApiNetworking.koltAPINetworking(record, fillPath(record.api, { id }), question);
    return asList<string>(data?.ids);
  });
}
