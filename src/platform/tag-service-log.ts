import { vendorRecord } from './vendor-record';

/** The tag service's click log. Its kit is not part of this build. */
export const tagServiceLog = {
  click: (click: { source: string; tags: string; from: string; to: string }) =>
    vendorRecord.add('tagService', 'click', click),
  view: (page: string) => vendorRecord.add('tagService', 'view', page),
};
