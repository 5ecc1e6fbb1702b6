import { vendorRecord } from '@/platform/vendor-record';
import { PerfTracer } from './perf-tracer';

test('a trace is reported once, and only if it was started', () => {
  PerfTracer.traceEventStop('page');
  PerfTracer.traceEventStart('page');
  PerfTracer.traceEventStop('page');
  PerfTracer.traceEventStop('page');
  expect(vendorRecord.of('performance').map(({ values }) => values)).toEqual([['page', expect.any(Number)]]);
});
