import { isMaintenanceReply } from '@/network/api-error-handler';
import type { Reply } from './run';

const webPage = /^\s*<(!doctype html|html)/i;

/** False for what arrives with status 200 although nothing was done: a maintenance notice, or a gateway's web page. */
export const isRealAnswer = (reply: Reply): boolean =>
  !isMaintenanceReply(reply) && !(typeof reply.data === 'string' && webPage.test(reply.data));
