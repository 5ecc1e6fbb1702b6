import { moved, noZoom, zoomed } from '@/ui/gestures/zoom';

const frame = { width: 400, height: 600 };
const corner = { x: 0, y: 0 };

test('the point under the fingers stays in place, up to the maximum zoom', () => {
  expect(zoomed(noZoom, 2, corner, frame)).toEqual({ scale: 2, x: 200, y: 300 });
  expect(zoomed(noZoom, 9, { x: 300, y: 300 }, frame)).toEqual({ scale: 4, x: -300, y: 0 });
});

test('the picture always fills the frame', () => {
  const large = zoomed(noZoom, 2, corner, frame);
  expect(moved(large, { x: 50, y: -900 }, frame)).toEqual({ scale: 2, x: 200, y: -300 });
  const { scale, x, y } = zoomed(large, 0.1, { x: 400, y: 600 }, frame);
  expect([scale, Math.abs(x), Math.abs(y)]).toEqual([1, 0, 0]);
});
