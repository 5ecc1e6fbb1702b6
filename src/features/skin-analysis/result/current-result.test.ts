import { recordingStore } from '@test/recording-store';
import { renderHook } from '@testing-library/react-native';
import type { SkinAnalystData } from '@/records/skin-analysis';
import { useResult } from './current-result';

const run = { glowscanImage: 'data:image/jpeg;base64,AAAA', glowscanRoutine: [{}] };

test.each<[string, SkinAnalystData | undefined, object]>([
  [
    'a new one, also without its id',
    { overallScore: 70 },
    { isStored: false, selfie: run.glowscanImage, routines: [{}] },
  ],
  ['one from the history', { overallScore: 70, isPast: true }, { isStored: true, routines: [] }],
  ['none', undefined, { isStored: true, routines: [], concerns: [] }],
])('the selfie and the routine of the last run belong to the result: %s', (_, skinAnalystData, expected) => {
  recordingStore({ glowscan: { ...run, skinAnalystData } });
  expect(renderHook(useResult).result.current).toMatchObject(expected);
});
