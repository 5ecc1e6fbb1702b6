let began: number | undefined;

/** When the app was started, by the device's clock. The start calls it first, which begins the visit. */
export async function visitStartTime(): Promise<number> {
  began ??= Date.now();
  return began;
}
