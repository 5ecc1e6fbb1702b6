import type { EStampAccount } from '@/records/coupon';
import type { Call, Calls } from '../../call';
import { banner } from '../../layouts/layout';
import { notFound } from '../../refusal';
import { lastSecond, spendPerStamp, stampCampaigns } from '../../shop/campaigns';
import { isoTime } from '../../shop/prices';
import { products } from '../../shop/products';
import { rewardText } from '../../shop/reward-texts';
import { holdingsOf } from '../../state/holdings';
import { money, say } from './tickets';

type Campaign = (typeof stampCampaigns)[number];

const entriesOf = (call: Call, code: string | undefined) =>
  holdingsOf(call).stamps.filter(({ campaign }) => campaign === code);

const account = (call: Call, { code }: Campaign): EStampAccount => ({
  accountId: code,
  name: say(call, code),
  balance: entriesOf(call, code).reduce((sum, { stamps }) => sum + stamps, 0),
});

const joined = (call: Call) => stampCampaigns.filter(({ code }) => entriesOf(call, code).length > 0);

function campaignRecord(call: Call, { code, look, logo: icon, earnDays, redeemDays }: Campaign) {
  const rule = rewardText('stampRule', money(call, spendPerStamp));
  const logo = { media: { url: `/medias/categories/${icon}.svg` } };
  return {
    estampCampaignCode: code,
    title: say(call, code),
    description: call.text(rule),
    productCodes: products.filter(({ traits }) => traits.stampCampaign === code).map((product) => product.code),
    banner: { media: { url: banner(call, look, rewardText(code), rule) } },
    campaignCrmNMedia: [{ logo, pointLogo: logo, crmAccountInformation: { accountId: code } }],
    EStampEarnCampaignEndDate: lastSecond(call, earnDays),
    EStampRedeemCampaignEndDate: lastSecond(call, redeemDays),
  };
}

/** Newest first; pages count from 1. `filter` "in" selects earned stamps, "out" redeemed ones. */
function history(call: Call) {
  const { campaignId, filter, currentPage = '1', pageSize = '20' } = call.query;
  const [page, size] = [Math.max(1, Number(currentPage) || 1), Number(pageSize) || 20];
  const entries = entriesOf(call, campaignId)
    .filter(({ stamps }) => !filter || stamps > 0 === (filter === 'in'))
    .reverse();
  return {
    results: entries.slice((page - 1) * size, page * size).map(({ at, stamps, reference }) => ({
      transactionDate: isoTime(at),
      stamp: Math.abs(stamps),
      referenceNumber: reference,
    })),
    pagination: { currentPage: page, totalPages: Math.ceil(entries.length / size), totalResults: entries.length },
  };
}

export const stampCalls = {
  getAllEstampForCurrentCustomer: (call) => ({ estamps: joined(call).map((campaign) => account(call, campaign)) }),
  getEstampCampaignsAPI: (call) => ({ entries: stampCampaigns.map((campaign) => campaignRecord(call, campaign)) }),
  getEstampCampaignsDetailAPI(call) {
    const campaign = stampCampaigns.find(({ code }) => code === call.path.estampCampaignCode);
    if (!campaign) throw notFound('Campaign');
    return campaignRecord(call, campaign);
  },
  getUserEstampCampaignsAPI: (call) => ({
    entries: joined(call).map((campaign) => ({ ...campaignRecord(call, campaign), ...account(call, campaign) })),
  }),
  getUserEstampCampaignsHistoryAPI: history,
} satisfies Calls;
