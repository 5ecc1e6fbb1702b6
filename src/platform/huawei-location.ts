export interface HuaweiLocation {
  latitude: number;
  longitude: number;
}

/** The fused-location service of Huawei phones. Its kit is not part of this build, so it knows no position. */
export async function lastKnownLocation(): Promise<HuaweiLocation | null> {
  return null;
}
