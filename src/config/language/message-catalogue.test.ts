import { fakeStore } from '@test/fake-store';
import type { MessageRecord } from '@/records/app-config';
import { currentStore } from '@/store/current-store';
import { MessageCatalogue } from './message-catalogue';

const withRecords = (...appMsgList: MessageRecord[]) => currentStore.keep(fakeStore({ app: { appMsgList } }));

test('if the list has both a code and its RC_ form, the first one is used', () => {
  const rc = { messageCode: 'RC_E110014', message: 'filed' };
  const bare = { messageCode: 'E110014', message: 'bare' };
  withRecords(rc, bare);
  expect(MessageCatalogue.getMessage('E110014')).toBe('filed');
  withRecords(bare, rc);
  expect(MessageCatalogue.getMessage('E110014')).toBe('bare');
});

test('a missing message returns an empty text, or the code on request', () => {
  withRecords({ messageCode: 'RC_X', message: '' }, { messageCode: '7700', heading: 'Closed' });
  expect(MessageCatalogue.getMessage('X')).toBe('');
  expect(MessageCatalogue.getMessage('X', true)).toBe('X');
  expect(MessageCatalogue.getHeader(7700)).toBe('Closed');
  currentStore.keep(undefined);
  expect(MessageCatalogue.getHeaderAndMessage('X', true)).toBe('X');
});

test('title and message together', () => {
  withRecords(
    { messageCode: 'CODE', heading: 'Oh', message: 'one\\ntwo' },
    { messageCode: 'SAME', heading: 'same', message: 'same' },
  );
  expect(MessageCatalogue.getMessage('CODE')).toBe('one\ntwo');
  expect(MessageCatalogue.getHeaderAndMessage('code')).toBe('Oh\none\ntwo');
  expect(MessageCatalogue.getHeader('code')).toBe('');
  expect(MessageCatalogue.getHeaderAndMessage('SAME')).toBe('same');
  expect(MessageCatalogue.getHeaderAndMessageArray('SAME')).toEqual({ heading: '', message: 'same' });
});
