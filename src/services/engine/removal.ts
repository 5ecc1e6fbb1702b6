import { isRefusal } from '@/basics/outcome';
import { type AfterLoss, emptyReply } from './after-loss';
import { type CallRequest, send } from './define-calls';
import type { Reply, Run } from './run';
import type { Steps } from './steps';

/**
 * The request of a row that removes something. The backend also refuses when there is nothing left to remove, as after a
 * lost answer. `isGone` asks it whether that is the reason.
 */
export const removal = <Request>(request: CallRequest<Request>, isGone: (run: Run<Request>) => Steps<boolean>) => ({
  *steps(run: Run<Request>): Steps<Reply> {
    try {
      return yield* send(run, request);
    } catch (error) {
      if (isRefusal(error) && (yield* isGone(run))) return emptyReply;
      throw error;
    }
  },
  afterLoss: { sendAgain: 'What is gone stays gone.' } satisfies AfterLoss,
});
