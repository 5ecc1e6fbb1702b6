import { fakeStore } from '@test/fake-store';
import { currentStore } from '@/store/current-store';
import { memberCard } from './member-card';

test.each([
  ['tvysg', 'member', '123', { value: '123', memberNumber: '77' }],
  ['tvytw', 'elite', '123', { value: '993123', memberNumber: '993123' }],
  ['tvytw', 'member', undefined, undefined],
  ['tvyhk', 'online', '123', undefined],
])('in %s a shopper of the group %s with the card %s shows %j', (region, uid, cardNumber, card) => {
  const profile = { userGroups: [{ uid }], loyaltyInformation: { memberNumber: '77', cardNumber } };
  const user = { user: { [region]: {} }, userProfile: { [region]: profile } } as never;
  currentStore.keep(fakeStore({ store: { region }, user }));
  expect(memberCard()).toEqual(card);
});
