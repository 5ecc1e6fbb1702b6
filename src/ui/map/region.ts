export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** A centre, and the visible span in degrees. */
export interface Region extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** About five hundred metres. */
const NEIGHBOURHOOD = 0.005;

const isWithin = (degrees: unknown, limit: number) => typeof degrees === 'number' && Math.abs(degrees) <= limit;

/** Whether it is a valid coordinate. An unknown position is often written as 9999, on which the phones' maps crash. */
export const isCoordinate = (point: Partial<Coordinate> | null | undefined): point is Coordinate =>
  isWithin(point?.latitude, 90) && isWithin(point?.longitude, 180);

export const regionAround = ({ latitude, longitude }: Coordinate, delta = NEIGHBOURHOOD): Region => ({
  latitude,
  longitude,
  latitudeDelta: delta,
  longitudeDelta: delta,
});

function spread(degrees: number[]): [centre: number, delta: number] {
  const [low, high] = [Math.min(...degrees), Math.max(...degrees)];
  return [(low + high) / 2, Math.max(NEIGHBOURHOOD, (high - low) * 1.6)];
}

/** The region that shows all the points with a margin; undefined without a valid one. */
export function regionOf(points: (Partial<Coordinate> | null | undefined)[]): Region | undefined {
  const valid = points.filter(isCoordinate);
  if (valid.length === 0) return undefined;
  const [latitude, latitudeDelta] = spread(valid.map((point) => point.latitude));
  const [longitude, longitudeDelta] = spread(valid.map((point) => point.longitude));
  return { latitude, longitude, latitudeDelta, longitudeDelta };
}
