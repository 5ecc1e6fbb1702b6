import { previewFrame } from './home/preview-frame';
import { categoryText } from './list/tab-videos';
import { isWithinInterval, sharedVideoId } from './videos';

test.each([
  ['before its start', { vid_starttime: 101, vid_endtime: 200 }, false],
  ['at its start', { vid_starttime: 100, vid_endtime: 200 }, true],
  ['at its end', { vid_starttime: 50, vid_endtime: 100, vid_status: '2' }, false],
  ['live without an end', { vid_starttime: 50, vid_status: '2' }, true],
  ['a replay without an end', { vid_starttime: 50, vid_status: '0' }, false],
])('whether a video is on air: %s', (_, video, expected) =>
  expect(isWithinInterval({ vid_id: '1', ...video }, 100_000)).toBe(expected),
);

test.each([
  [undefined, '0'],
  [[], ''],
  [['9', '7'], '7, 9'],
  [['7', 'comingsoon'], 'comingsoon, 7'],
])('the chips %j ask for "%s"', (chosen, text) =>
  expect(categoryText([{ cat_id: 'comingsoon' }, { cat_id: '7' }, { cat_id: '9' }], chosen)).toBe(text),
);

test.each([
  [0, [311, 175, -68, 0]],
  [16 / 9, [311, 175, -68, 0]],
  [9 / 16, [553, 311, -189, -68]],
])('a video of ratio %d covers the preview', (ratio, frame) =>
  expect(Object.values(previewFrame(ratio)).map(Math.round)).toEqual(frame),
);

test.each(['https://youtu.be/abc?t=5', 'https://www.youtube.com/embed/abc'])('%s plays its video', (url) =>
  expect(sharedVideoId(url)).toBe('abc'),
);
