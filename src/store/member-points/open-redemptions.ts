import { Digest } from '@/platform/crypto';
import { LocalStorage, StorageKey } from '../local-storage';
import type { RootState } from '../root-reducer';
import { UserSelectors } from '../user-selectors';

/** A redemption that was sent, and whose result the member has not heard or seen yet. */
export interface OpenRedemption {
  /** The hashed number of the member's card. */
  member: string;
  productCode: string;
  /** The server's time at the press. */
  placedAt: number;
  /** When its request was last without an answer, by the device's clock. */
  lostAt: number;
  /** Names the press to the backend. */
  key: string;
  cartId: string;
  /** The member's last order before the press. */
  lastOrderCode?: string;
  /** How many rewards of this product the member had before the press, if that was known. */
  knownRewards?: number;
}

/** The backends write a reward's product with a prefix. */
export const plainRewardCode = (productCode: string): string => productCode.replace(/^bp_/i, '');

function memberOf(state: RootState): string {
  const { loyaltyInformation, uid } = UserSelectors.userProfile(state) ?? {};
  return Digest.sha256(`${state.store.region}/${loyaltyInformation?.memberNumber ?? uid}`);
}

/** Used where the storage is blocked. */
let latest = '[]';

async function readAll(): Promise<OpenRedemption[]> {
  try {
    return JSON.parse((await LocalStorage.getItem(StorageKey.OPEN_REDEMPTIONS)) ?? latest);
  } catch {
    return [];
  }
}

let queue: Promise<unknown> = Promise.resolve();

function change(amend: (all: OpenRedemption[]) => OpenRedemption[]): Promise<void> {
  const changed = queue.then(async () => {
    latest = JSON.stringify(amend(await readAll()));
    await LocalStorage.saveItem(StorageKey.OPEN_REDEMPTIONS, latest);
  });
  queue = changed;
  return changed;
}

/**
 * Redemptions that may have spent points without the member's knowledge. They outlive a restart and a sign-out, and all
 * tabs of a browser share them, so that no reward is bought a second time by mistake. `state` tells whose they are.
 */
export const OpenRedemptions = {
  async list(state: RootState): Promise<OpenRedemption[]> {
    await queue;
    const member = memberOf(state);
    return (await readAll()).filter((one) => one.member === member);
  },

  async find(state: RootState, productCode: string): Promise<OpenRedemption | undefined> {
    return (await OpenRedemptions.list(state)).find((one) => one.productCode === plainRewardCode(productCode));
  },

  /** Takes the place of an earlier one of the same reward. */
  save(state: RootState, redemption: Omit<OpenRedemption, 'member'>): Promise<void> {
    const saved = { ...redemption, member: memberOf(state) };
    const isOther = (one: OpenRedemption) => one.member !== saved.member || one.productCode !== saved.productCode;
    return change((all) => [...all.filter(isOther), saved]);
  },

  end(state: RootState, isSettled: (open: OpenRedemption) => boolean): Promise<void> {
    const member = memberOf(state);
    return change((all) => all.filter((one) => one.member !== member || !isSettled(one)));
  },
};
