import { vendorRecord } from '@/platform/vendor-record';

/** Events of the session recording. */
export const UxcamEvents = {
  messagePopupEvent: (text: string) => vendorRecord.add('sessionRecording', 'event', 'message_popup', { text }),
  apiErrorEvent: (reply?: { status?: number }) =>
    vendorRecord.add('sessionRecording', 'event', 'api_error', { status: reply?.status }),
};
