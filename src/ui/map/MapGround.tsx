import { memo } from 'react';
import type { Camera, Size } from './camera';
import { townPlan } from './town-plan';

const paint = {
  land: '#F1F0EB',
  park: '#CDE8C9',
  water: '#B5DDF0',
  building: '#E4E2DB',
  street: '#FFFFFF',
  kerb: '#DEDBD2',
  avenue: '#FFF1C2',
  avenueKerb: '#EBD698',
};

/** The background of the browser's map. */
export const MapGround = memo(function MapGround({ camera, size }: { camera: Camera; size: Size }) {
  const plan = townPlan(camera, size);
  const { width, height } = size;
  return (
    <svg
      aria-hidden="true"
      viewBox={`${-width / 2} ${-height / 2} ${width} ${height}`}
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
      style={{ position: 'absolute', width: '100%', height: '100%', background: paint.land }}
    >
      <path d={plan.parks} fill={paint.park} stroke={paint.park} strokeWidth={6} />
      <path d={plan.ponds} fill={paint.water} stroke={paint.water} strokeWidth={12} />
      <path d={plan.buildings} fill={paint.building} stroke={paint.building} />
      <path d={plan.streets} stroke={paint.kerb} strokeWidth={7} />
      <path d={plan.streets} stroke={paint.street} strokeWidth={5} />
      <path d={plan.avenues} stroke={paint.avenueKerb} strokeWidth={11} />
      <path d={plan.avenues} stroke={paint.avenue} strokeWidth={9} />
    </svg>
  );
});
