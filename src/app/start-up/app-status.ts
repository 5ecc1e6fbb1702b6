export const AppStatusTypes = {
  initing: 'initing',
  /** The start ran into maintenance: when it ends, the start runs again. */
  initing_maintenance: 'initing_maintenance',
  /** Maintenance began after the start: when it ends, the shopper returns to the home page. */
  maintenance: 'maintenance',
  available: 'available',
} as const;

export type AppStatus = (typeof AppStatusTypes)[keyof typeof AppStatusTypes];

export let appStatus: AppStatus = AppStatusTypes.initing;
/** The shopper has reached the shop in this run. */
let hasBeenAvailable = false;

export function setAppStatus(status: AppStatus): void {
  if (status === AppStatusTypes.available) hasBeenAvailable = true;
  const isLateMaintenance = hasBeenAvailable && status === AppStatusTypes.initing_maintenance;
  appStatus = isLateMaintenance ? AppStatusTypes.maintenance : status;
}
