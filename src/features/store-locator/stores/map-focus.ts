import type { StoreRecord } from '@/records/store';
import { type Coordinate, isCoordinate, type Region, regionAround, regionOf } from '@/ui/map/region';

/** Degrees. A shopper further than this from every store is shown the stores. */
const MAX_DISTANCE = 0.5;

/** The focused store; else the shopper, with the nearest store visible; else all stores. */
export function mapFocus(stores: StoreRecord[], focused?: StoreRecord, shopper?: Coordinate): Region | undefined {
  if (isCoordinate(focused?.geoPoint)) return regionAround(focused.geoPoint);
  const points = stores.map(({ geoPoint }) => geoPoint).filter(isCoordinate);
  if (!shopper) return regionOf(points);
  if (points.length === 0) return regionAround(shopper);
  const gaps = points.map(({ latitude, longitude }) =>
    Math.max(Math.abs(latitude - shopper.latitude), Math.abs(longitude - shopper.longitude)),
  );
  const nearest = Math.min(...gaps);
  return nearest > MAX_DISTANCE ? regionOf(points) : regionAround(shopper, Math.max(0.02, nearest * 3));
}
