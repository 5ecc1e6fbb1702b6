import { AppStatusTypes, appStatus, setAppStatus } from './app-status';

test('maintenance met by the start is told from maintenance that interrupts a visit', () => {
  setAppStatus(AppStatusTypes.initing_maintenance);
  expect(appStatus).toBe('initing_maintenance');
  setAppStatus(AppStatusTypes.available);
  setAppStatus(AppStatusTypes.initing_maintenance);
  expect(appStatus).toBe('maintenance');
  setAppStatus(AppStatusTypes.available);
  expect(appStatus).toBe('available');
});
