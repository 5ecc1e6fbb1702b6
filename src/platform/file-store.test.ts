import { File } from 'expo-file-system';
import { AppState } from 'react-native';
import { FileStore } from './file-store';

const kept = { exists: true, text: jest.fn() };
jest.mock('expo-file-system', () => ({ Paths: {}, File: jest.fn() }));

test('what a locked phone does not hand out yet is read once the app is opened', async () => {
  jest.mocked(File).mockImplementation(() => kept as never);
  AppState.currentState = 'background';
  const listen = jest.spyOn(AppState, 'addEventListener');
  kept.text.mockRejectedValueOnce(new Error('Operation not permitted')).mockResolvedValueOnce('the state');
  const read = FileStore.read('root');
  await new Promise(setImmediate);
  expect(kept.text).toHaveBeenCalledTimes(1);
  listen.mock.lastCall?.[1]('active');
  expect(await read).toBe('the state');
});
