import { traceEventStart, traceEventStop } from '@/platform/performance-trace';

/** Measures how long something takes, by a name such as those of `PerfTraceName`. */
export const PerfTracer = { traceEventStart, traceEventStop };
