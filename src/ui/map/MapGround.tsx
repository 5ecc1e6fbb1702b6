import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Size } from '@/basics/geometry';
import { Path, Svg } from '@/platform/svg';
import type { Camera } from './camera';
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

/** The background of the schematic map. */
export const MapGround = memo(function MapGround({ camera, size }: { camera: Camera; size: Size }) {
  const plan = townPlan(camera, size);
  const { width, height } = size;
  return (
    <View aria-hidden style={styles.land}>
      <Svg
        width={width}
        height={height}
        viewBox={`${-width / 2} ${-height / 2} ${width} ${height}`}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Path d={plan.parks} fill={paint.park} stroke={paint.park} strokeWidth={6} />
        <Path d={plan.ponds} fill={paint.water} stroke={paint.water} strokeWidth={12} />
        <Path d={plan.buildings} fill={paint.building} stroke={paint.building} />
        <Path d={plan.streets} stroke={paint.kerb} strokeWidth={7} />
        <Path d={plan.streets} stroke={paint.street} strokeWidth={5} />
        <Path d={plan.avenues} stroke={paint.avenueKerb} strokeWidth={11} />
        <Path d={plan.avenues} stroke={paint.avenue} strokeWidth={9} />
      </Svg>
    </View>
  );
});

const styles = StyleSheet.create({ land: { ...StyleSheet.absoluteFill, backgroundColor: paint.land } });
