import { vendorRecord } from './vendor-record';

const add = (operation: string, ...values: unknown[]) => vendorRecord.add('sessionRecording', operation, ...values);

interface Settings {
  userAppKey: string;
  enableAutomaticScreenNameTagging: boolean;
  enableImprovedScreenCapture: boolean;
}

/** What is hidden in a recording. */
export type Occlusion = { type: 'OccludeAllTextFields' } | { type: 'Blur'; blurRadius: number; hideGestures: boolean };

let recording = false;

/** The session-recording service. Its kit is not part of this build: nothing is recorded. */
export const UXCam = {
  startWithConfiguration({ userAppKey, ...settings }: Settings): void {
    recording = userAppKey !== '';
    add('startWithConfiguration', settings);
  },
  optIntoSchematicRecordings: () => add('optIntoSchematicRecordings'),
  startNewSession(): void {
    recording = true;
    add('startNewSession');
  },
  stopSessionAndUploadData(): void {
    recording = false;
    add('stopSessionAndUploadData');
  },
  isRecording: async (): Promise<boolean> => recording,
  tagScreenName: (name: string) => add('tagScreenName', name),
  logEvent: (name: string, properties: Record<string, unknown>) => add('logEvent', name, properties),
  setUserIdentity: (id: string) => add('setUserIdentity', id),
  setUserProperty: (name: string, value: string) => add('setUserProperty', name, value),
  applyOcclusion: (occlusion: Occlusion) => add('applyOcclusion', occlusion.type),
  removeOcclusion: (occlusion: Occlusion) => add('removeOcclusion', occlusion.type),
  allowShortBreakForAnotherApp: (allowed: boolean) => add('allowShortBreakForAnotherApp', allowed),
  /** Hides a view for as long as it exists. Meant for a view's `ref`, which is also called with null. */
  occludeSensitiveView(view: unknown): void {
    if (view) add('occludeSensitiveView');
  },
};
