/*
 * Pairs logged requests with their responses and derives the status and colour of each pair.
 * Readers reach the log through a source that the app replaces with readFrom; until then both
 * lists are empty, so there is nothing to show but no error either.
 */
import type { LoggedRequest, LoggedResponse } from '@/network/log-response-handler';

export interface NetworkItem {
  requestID: string;
  request: LoggedRequest;
  response?: LoggedResponse;
}

interface Log {
  getLogRequest(): Promise<LoggedRequest[]>;
  getLogResponse(): Promise<LoggedResponse[]>;
}

let log: Log = { getLogRequest: async () => [], getLogResponse: async () => [] };

/** Screens must not import the backend client: the app passes its log in. */
export const RequestLog = {
  readFrom(source: Log): void {
    log = source;
  },
  get: (): Log => log,
};

const shown = 20;

/** The newest requests, each with the first answer for its id. */
export const pairWithResponses = (requests: LoggedRequest[], responses: LoggedResponse[]): NetworkItem[] =>
  requests
    .map((request) => {
      const { requestID } = request;
      return {
        requestID,
        request,
        response: responses.find(({ response }) => response.config?.requestID === requestID),
      };
    })
    .reverse()
    .slice(0, shown);

/**
 * The status may stand on the logged response itself or one level down, on a response nested in
 * it; the outer one wins.
 */
export const statusOf = ({ response }: NetworkItem): number | undefined =>
  response?.response.status ?? response?.response.response?.status;

/**
 * Without a status the default 0 applies, which falls outside both ranges and gives yellow, as 302
 * does.
 */
export function statusColour(status = 0): 'green' | 'red' | 'yellow' {
  if (status >= 200 && status < 300) return 'green';
  return status >= 400 && status < 600 ? 'red' : 'yellow';
}
