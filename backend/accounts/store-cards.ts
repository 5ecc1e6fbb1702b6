import type { Call } from '../call';
import { atField } from '../forms/check';
import { Refusal } from '../refusal';
import { type StoreCard, storeCards } from '../shop/store-cards';
import type { Member } from '../state/members';
import { mobileId } from './mobile-numbers';

const isHeld = ({ shop }: Call, number: string) => shop.members.some((member) => member.number === number);

/** The unused card with a form's number and password. */
export function requireStoreCard(
  call: Call,
  { memberCardNum = '', memberCardPassword }: Record<string, string>,
): StoreCard {
  return atField('memberCardNum', () => {
    if (isHeld(call, memberCardNum)) throw new Refusal('E130041', 'The card belongs to an account already');
    const card = storeCards.find(({ number, password }) => number === memberCardNum && password === memberCardPassword);
    if (!card) throw new Refusal('E130040', 'The card number or its password is not right');
    return card;
  });
}

/** The unused card for which a store has recorded this mobile number. */
export function storeCardOf(call: Call, mobile: string, countryCode = call.market.dialCode): StoreCard | undefined {
  const [, national = ''] = mobileId(mobile, countryCode).split('-');
  return storeCards.find(({ number, holder }) => holder?.mobiles.includes(national) && !isHeld(call, number));
}

/** Makes the account's owner a card holder: with a card from a store, else with a new one. */
export function giveCard(member: Member, card?: StoreCard): void {
  Object.assign(member, { group: 'member', number: card?.number ?? member.memberNumber, hasNewCard: true });
}
