import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type Coordinate, isCoordinate, type Region } from './region';

export interface MapMarker {
  id: string;
  coordinate: Coordinate;
  /** Its name, for screen readers. */
  title: string;
  /** A number or a letter in the pin. */
  label?: string;
}

export interface MapHandle {
  /** For returning to a region that has not changed, as a "my position" button does. */
  moveTo(region: Region): void;
}

export interface AppMapProps {
  ref?: Ref<MapHandle>;
  /** The map moves here whenever its values change; in between the shopper may move it. */
  region?: Region;
  markers?: MapMarker[];
  selectedId?: string;
  onMarkerPress?: (id: string) => void;
  /** The shopper has moved or zoomed the map. Not called for the app's own moves. */
  onRegionChange?: (region: Region) => void;
  /** A pin that stays in the middle while the map moves under it: it marks the region's centre. */
  hasCentrePin?: boolean;
  /** Disables all gestures. */
  isStill?: boolean;
  userPosition?: Coordinate;
  'aria-label'?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** The initial region without a valid one. */
const allMarkets: Region = { latitude: 10, longitude: 112, latitudeDelta: 40, longitudeDelta: 30 };

export const openingRegion = (region: Region | undefined): Region => (isCoordinate(region) ? region : allMarkets);
