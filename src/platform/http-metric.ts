import { vendorRecord } from './vendor-record';

export interface HttpMetric {
  stop(status?: number, contentType?: string): void;
}

/** Measures one request for the performance service. The query is left out: it may name the shopper. */
export function startHttpMetric(url: string, method: string): HttpMetric {
  const start = Date.now();
  const [path = ''] = url.split('?');
  return {
    stop(status, contentType) {
      vendorRecord.add('performance', 'http', method, path, { status, contentType, duration: Date.now() - start });
    },
  };
}
