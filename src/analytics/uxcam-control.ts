import { vendorRecord } from '@/platform/vendor-record';

/** Session recording: which screens may be recorded, and when. */
export const UxcamControl = {
  uxcamRecordingControl: (page: string, _previousRouteName?: string) =>
    vendorRecord.add('sessionRecording', 'page', page),
  trackingPermissionForUxcam: (allowed: boolean) => vendorRecord.add('sessionRecording', 'allowTracking', allowed),
};
