import { isOver, isReady, standingOf } from './coupon-status';

test.each([
  { status: 'READY', standing: 'ready', ready: true, over: false },
  { status: 'REDEEMED', standing: 'used', ready: false, over: true },
  { status: 'RESERVED', standing: 'used', ready: false, over: true },
  { status: 'EXPIRED', standing: 'expired', ready: false, over: true },
  { status: 'expired', standing: 'expired', ready: false, over: true },
  { status: 'GRABBED', standing: undefined, ready: false, over: false },
  { status: undefined, standing: undefined, ready: false, over: false },
])('a coupon with the status $status', ({ status, standing, ready, over }) => {
  expect([standingOf({ status }), isReady({ status }), isOver({ status })]).toEqual([standing, ready, over]);
});
