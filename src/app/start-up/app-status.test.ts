import { AppStatusTypes, appStatus, setAppStatus } from './app-status';

test('maintenance at the start is distinguished from maintenance during a visit', () => {
  setAppStatus(AppStatusTypes.initing_maintenance);
  expect(appStatus).toBe('initing_maintenance');
  setAppStatus(AppStatusTypes.available);
  setAppStatus(AppStatusTypes.initing_maintenance);
  expect(appStatus).toBe('maintenance');
  setAppStatus(AppStatusTypes.available);
  expect(appStatus).toBe('available');
});
