import { GeofencingEventType, startGeofencingAsync } from 'expo-location';
import { defineTask } from 'expo-task-manager';
import { TessapassModule } from './geofencing';

const inside = new Set<string>();

/** An iPhone reports an entry only if it doesn't believe itself in the area, which it does until it hears of the exit. */
async function visit(identifier: string): Promise<void> {
  const task = jest.mocked(defineTask).mock.lastCall?.[1];
  const region = jest.mocked(startGeofencingAsync).mock.lastCall?.[1]?.find((area) => area.identifier === identifier);
  const report = (eventType: GeofencingEventType) => task?.({ data: { eventType, region } } as never);
  if (!inside.has(identifier)) await report(GeofencingEventType.Enter);
  inside.add(identifier);
  if (region?.notifyOnExit === false) return;
  inside.delete(identifier);
  await report(GeofencingEventType.Exit);
}

test('an iPhone reports each visit to an area, and only its beginning', async () => {
  const onEnter = jest.fn();
  TessapassModule.onEnter(onEnter);
  await TessapassModule.watch([{ identifier: 'A', latitude: 13, longitude: 100, radius: 300 }]);
  await visit('A');
  await visit('A');
  expect(onEnter.mock.calls).toEqual([[{ id: 'A' }], [{ id: 'A' }]]);
});
