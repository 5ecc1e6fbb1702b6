import type { Handler } from '../create-reducer';
import { StorageKey } from '../local-storage';
import { ActionTypes } from './actions';
import type { AppState } from './slice';

/** Where the shopper came from. Checkout sends these texts with an order while they are fresh. */
export interface Attribution {
  sskey: string;
  ecid: string;
  shopbackid: string;
  utmSource: string;
  utmMedium: string;
  utmCampaign: string;
  utmTerm: string;
  utmContent: string;
  utmGclid: string;
  utmAclid: string;
  utmCp1: string;
  utmAnid: string;
}

/** Where the server's time is stored at which a partner's link was opened, by the partner's id. */
export const partnerTimeKeys = {
  ecid: StorageKey.SAVED_SERVER_TIME_ECID,
  shopbackid: StorageKey.SAVED_SERVER_TIME_SHOPBACK,
  sskey: StorageKey.SAVED_SERVER_TIME_SSKEY,
};
export type PartnerId = keyof typeof partnerTimeKeys;

const fieldOfType: Record<string, keyof Attribution> = {
  [ActionTypes.SET_SS_KEY]: 'sskey',
  [ActionTypes.SET_ECID]: 'ecid',
  [ActionTypes.SET_SHOPBACKID]: 'shopbackid',
  [ActionTypes.SET_UTM_SOURCE]: 'utmSource',
  [ActionTypes.SET_UTM_MEDIUM]: 'utmMedium',
  [ActionTypes.SET_UTM_CAMPAIGN]: 'utmCampaign',
  [ActionTypes.SET_UTM_TERM]: 'utmTerm',
  [ActionTypes.SET_UTM_CONTENT]: 'utmContent',
  [ActionTypes.SET_UTM_GCLID]: 'utmGclid',
  [ActionTypes.SET_UTM_ACLID]: 'utmAclid',
  [ActionTypes.SET_UTM_CP1]: 'utmCp1',
  [ActionTypes.SET_UTM_ANID]: 'utmAnid',
};

export const noAttribution = Object.fromEntries(
  Object.values(fieldOfType).map((field) => [field, '']),
) as unknown as Attribution;

export const attributionHandlers = Object.fromEntries(
  Object.entries(fieldOfType).map(([type, field]): [string, Handler<AppState>] => [
    type,
    (state, action) => ({ ...state, [field]: action.data }),
  ]),
);
