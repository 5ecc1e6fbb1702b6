import { PanResponder, type PanResponderInstance } from 'react-native';

export const PanGesture = {
  /**
   * Tracks a finger on a slider: spread the returned `panHandlers` over the slider's view. Distances are in points
   * since the touch began; `pageX` is where on the page it began.
   */
  initPan(
    onStart: (travelX: number, travelY: number, pageX: number) => void,
    onMove: (travelX: number) => void,
    onEnd: () => void,
  ): PanResponderInstance {
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      // A list around the slider must not take over the touch.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (_, { dx, dy, x0 }) => onStart(dx, dy, x0),
      onPanResponderMove: (_, { dx }) => onMove(dx),
      onPanResponderRelease: onEnd,
      onPanResponderTerminate: onEnd,
    });
  },
};
