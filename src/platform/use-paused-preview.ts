import type { CameraView } from 'expo-camera';
import { type RefObject, useEffect, useRef } from 'react';

/** Freezes a camera's preview while `isPaused` is on. */
export function usePausedPreview(camera: RefObject<CameraView | null>, isPaused: boolean): void {
  const wasPaused = useRef(false);
  useEffect(() => {
    if (wasPaused.current === isPaused) return;
    wasPaused.current = isPaused;
    const change = isPaused ? camera.current?.pausePreview() : camera.current?.resumePreview();
    // A camera that is being closed cannot be paused.
    change?.catch(() => undefined);
  }, [camera, isPaused]);
}
