let began: number | undefined;

/** When the app was started, by the device's clock. The start calls it first, which begins the visit. */
export function visitBegan(): number {
  began ??= Date.now();
  return began;
}
