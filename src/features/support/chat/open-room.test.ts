import { recordingStore } from '@test/recording-store';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { Routes } from '@/navigation/routes';
import { LoginActions } from '@/store/login/actions';
import { StoreActions } from '@/store/store/actions';
import { openRoom } from './open-room';

test.each([
  ['the same member', undefined, { 0: 'My order 7' }],
  ['whoever comes after a sign-out', LoginActions.clearUserTokenAndProfile({ baseSiteId: 'tvyhk' }), {}],
  ['another market', StoreActions.setRegion('tvysg'), {}],
])('a text that comes back unsent is kept for its room: %s', (_, change, expected) => {
  const store = recordingStore({
    store: { region: 'tvyhk' },
    user: { user: { tvyhk: { access_token: 'a', signedInAt: 1 } } },
  });
  jest.spyOn(BuConfigFlags, 'getLiveChatMethod').mockReturnValue('Zendesk');
  const open = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  openRoom({ title: 'Orders' }, 0);
  const room = open.mock.lastCall?.[1] as Routes['live_chat_chatroom'];
  if (change) store.dispatch(change);
  room.onCurrentMessageChange?.('My order 7');
  expect(store.getState().chat.zendeskMessages).toEqual(expected);
});
