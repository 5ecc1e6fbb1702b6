import { currentStore } from '@/store/current-store';
import { EnvConstants } from './build/build-config';

/** What can be shared, by its name in links. */
export const shareTypes = {
  mShareBrand: 'BRD',
  mShareMCoupon: 'MCOUP',
  mShareREGI: 'REGI',
  mSharePDP: 'PDP',
  mShareHotPromotionDetail: 'HPD',
  mSharePLPT: 'PLPT',
  mShareLiveStreaming: 'LIVESTREAM',
  mShareTolvaryGoV2: 'TOLVARY_GO_V2',
  mShareTolvaryGoV1: 'TOLVARY_GO_V1',
  mShareFlashSale: 'FLASHSALE',
  mShareFlashSalePD: 'FLASHSALEPD',
  mShareRedemptionPD: 'REDEMPTIONPD',
} as const;

const known: readonly string[] = Object.values(shareTypes);
const withSecondId: readonly string[] = [shareTypes.mShareFlashSalePD, shareTypes.mShareRedemptionPD];

const withoutSlash = (address: string) => address.replace(/\/$/, '');

function path(type: string, id: string, secondId: string): string {
  if (!known.includes(type)) return '';
  if (type === shareTypes.mShareTolvaryGoV1) return `/appShare?type=scanstore&rid=${id}`;
  const name = type === shareTypes.mShareTolvaryGoV2 ? 'scanstore' : type;
  const second = secondId && withSecondId.includes(type) ? `&otherRefVal=${secondId}` : '';
  return `/app/share?type=${name}&refVal=${id}${second}`;
}

/** The link that shoppers share. An unknown type gives the base that all links have in common; ids are not encoded. */
export function getMShareDomain(type: string, refVal = '', otherRefVal = ''): string {
  const state = currentStore.state();
  const base = EnvConstants.INTERNAL_SHARE_API.replace('{bu}', () => currentStore.region() || 'my');
  if (!state) return base;
  const productDomain = state.app?.mShareDomain;
  if (type === shareTypes.mSharePDP && productDomain) return `${withoutSlash(productDomain)}/p/${refVal}`;
  return withoutSlash(base) + path(type, refVal, otherRefVal);
}
