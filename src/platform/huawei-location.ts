export interface HuaweiLocation {
  latitude: number;
  longitude: number;
}

/** The fused-location service of Huawei phones. Its kit is not part of this build, so the position is never known. */
export async function lastKnownLocation(): Promise<HuaweiLocation | null> {
  return null;
}
