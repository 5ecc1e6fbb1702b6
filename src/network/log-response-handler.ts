import { DateUtils } from '@/basics/date-utils';
import { shareableAnswer, withoutSecrets } from './shareable-answer';

export interface LoggedRequest {
  /** Base URL and path. */
  api: string;
  url: string;
  /** The query parameters as JSON text. */
  parameters: string;
  method: string;
  header: Record<string, unknown>;
  dateTime: string;
  /** Also set on the request's configuration, by which the debug view finds the answer. */
  requestID: string;
}

/** A reply, or a failure with its reply under `response`. */
interface Answer {
  status?: number;
  config?: { requestID?: string; url?: string };
  response?: Answer;
  data?: unknown;
}

export interface LoggedResponse {
  response: Answer;
  dateTime: string;
}

/** Their answers hold card numbers, verification codes and payment codes, at any depth. */
const confidential = /\/(eWallet|oneClickPay|giftcards|giftcardtransactions|bankPromotions)\b/;

const kept = 51;
const requests: LoggedRequest[] = [];
const responses: LoggedResponse[] = [];

function append<Entry>(list: Entry[], entry: Entry): void {
  list.push(entry);
  if (list.length > kept) list.shift();
}

/** The latest commerce requests and their answers, in memory, for the debug view. */
export const LogResponseHandler = {
  saveLogRequest: (entry: LoggedRequest): void => append(requests, entry),
  saveLogResponse: (entry: LoggedResponse): void => append(responses, entry),
  logResponse(answer: Answer): void {
    const dateTime = DateUtils.convertDateToDDMMYYYY_HHMMSS(new Date());
    const response = shareableAnswer(answer);
    const { data } = response;
    if (confidential.test(answer.config?.url ?? '')) response.data = undefined;
    // Social sign-ins and registrations answer with tokens.
    else if (data && typeof data === 'object' && !Array.isArray(data)) response.data = withoutSecrets(data);
    LogResponseHandler.saveLogResponse({ response, dateTime });
  },

  getLogRequest: async (): Promise<LoggedRequest[]> => [...requests],
  getLogResponse: async (): Promise<LoggedResponse[]> => [...responses],
};
