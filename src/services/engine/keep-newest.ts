import { requestKey } from './request-key';
import type { Run } from './run';
import type { Steps } from './steps';

/** What a run reads, whether an action asked for it or another call. */
const subjectOf = ({ request }: Run) => requestKey({ ...(request as object), type: undefined });

/**
 * Two pages may load the same list, and a change may come between their requests. The store keeps the answer to the
 * newer request, also when the older one is answered last; each caller gets its own. Made once for each call.
 */
export function keepNewest() {
  /** Runs that are not answered yet, the oldest first. */
  const underWay: Run[] = [];
  return function* <Answer>(run: Run, read: () => Steps<Answer>): Steps<Answer> {
    underWay.push(run);
    try {
      const answer = yield* read();
      for (const older of underWay.slice(0, underWay.indexOf(run))) {
        if (subjectOf(older) === subjectOf(run)) older.isOvertaken = true;
      }
      return answer;
    } finally {
      underWay.splice(underWay.indexOf(run), 1);
    }
  };
}
