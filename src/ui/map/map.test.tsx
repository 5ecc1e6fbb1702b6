import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { AppMap } from './AppMap';
import { cameraOn, offsetOf, visibleRegion, zoomed } from './camera';
import { isCoordinate, regionAround } from './region';

const store = { latitude: 22.3, longitude: 114.17 };
const nowhere = { latitude: 9999, longitude: 9999 };

test('invalid positions are never passed to the native map', () => {
  const markers = [store, nowhere].map((coordinate, index) => ({ id: `${index}`, title: 'Store', coordinate }));
  render(<AppMap aria-label="Stores" region={regionAround(nowhere)} markers={markers} userPosition={nowhere} />);
  // The mocked map would throw if it were moved.
  screen.rerender(<AppMap aria-label="Stores" region={regionAround(nowhere, 1)} markers={markers} />);
  expect(isCoordinate(screen.getByLabelText('Stores').props.initialRegion)).toBe(true);
  expect(screen.getAllByLabelText('Store')).toHaveLength(1);
});

test('an Android phone without a key for maps shows the schematic one', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const onMarkerPress = jest.fn();
  const onRegionChange = jest.fn();
  const markers = [{ id: 'A', title: 'Store A', coordinate: store }];
  render(<AppMap testID="map" region={regionAround(store)} {...{ markers, onMarkerPress, onRegionChange }} />);
  const layout = { x: 0, y: 0, width: 375, height: 520 };
  act(() => void fireEvent(screen.getByTestId('map'), 'layout', { nativeEvent: { layout } }));
  const pin = screen.getByRole('button', { name: 'Store A' });
  // The tip of the pin stands in the map's middle.
  expect(pin).toHaveStyle({ left: (375 - 44) / 2, top: 520 / 2 - 52 });
  fireEvent.press(pin);
  expect(onMarkerPress).toHaveBeenCalledWith('A');
  fireEvent.press(screen.getByRole('button', { name: /zoomIn/ }));
  expect(onRegionChange.mock.lastCall?.[0].latitude).toBeCloseTo(store.latitude);
  expect(onRegionChange.mock.lastCall?.[0].longitudeDelta).toBeLessThan(0.005);
});

test('zooming keeps the place under the pointer, also when the region is reported back', () => {
  const size = { width: 375, height: 520 };
  const camera = cameraOn(regionAround({ latitude: 22.301, longitude: 114.171 }), size);
  const before = offsetOf(store, camera);
  const after = cameraOn(visibleRegion(zoomed(camera, 3, before), size), size);
  expect(after.scale / camera.scale).toBeCloseTo(3);
  expect(offsetOf(store, after)).toEqual({ x: expect.closeTo(before.x), y: expect.closeTo(before.y) });
});
