import type { ChatItem } from '@/platform/chat/types';
import { answersSince, bubblesOf, withItem } from './chat-log';

const logOf = (...results: (ChatItem | string)[]) => results.reduce(withItem, {});
const agent = (id: string, message = id) => ({ id, type: 'AGENT_MESSAGE', message });

test('numbered items are sorted, duplicates are removed, and unsupported items are left out', () => {
  const log = logOf(agent('b'), agent('10'), JSON.stringify(agent('9')), agent('10', 'again'), '{', { id: 'a' });
  expect(bubblesOf(log).map(({ item }) => item.message)).toEqual(['9', '10', 'b']);
});

test('of what is new only the words of the agent are answers', () => {
  const before = logOf(agent('1'), agent('2'));
  const log = [{ id: '3', type: 'VISITOR_MESSAGE' }, agent('4')].reduce(withItem, before);
  expect(answersSince(before, log).map(({ item }) => item.id)).toEqual(['4']);
});

test('texts of one speaker form a group, which a picture or the other speaker ends', () => {
  const picture = { id: '4', type: 'AGENT_ATTACHMENT' };
  const log = logOf(agent('1'), agent('2'), agent('3'), picture, agent('5'), { id: '6', type: 'VISITOR_MESSAGE' });
  const joints = bubblesOf(log).map((one) => `${one.joinsPrevious ? '^' : ''}${one.joinsNext ? 'v' : ''}`);
  expect(joints).toEqual(['v', '^v', '^', '', '', '']);
});
