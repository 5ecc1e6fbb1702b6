import { useEffect, useRef, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import type { MediaType } from '../looks/saved-looks';
import type { Camera } from './use-camera';

const SHORTEST_VIDEO = 5;

interface Steps {
  /** Runs before a photo or a recording; returning false cancels it. */
  prepare?(): Promise<boolean>;
  /** A recording has begun. */
  onRecording?(): void;
  store(uri: string): Promise<void>;
  /** Only called while the page is still in front. */
  onStored(): void;
  onFailed?(): void;
}

const showNotCaptured = () => Dialogs.showLocalWithTitle('formUpdate_error_title', 'tintly_button_tryAgain');

/** The shutter's function: it takes a photo, or starts and stops a recording. */
export function useCapture(camera: Camera, mediaType: MediaType, steps: Steps) {
  /** The recorded seconds; undefined while no recording runs. */
  const [seconds, setSeconds] = useState<number>();
  const isRecording = seconds !== undefined;
  const isInFront = useIsInFront();

  useEffect(() => {
    if (!isRecording) return;
    // The engine's view, and its recording with it, ends when another page covers it.
    if (!isInFront) return setSeconds(undefined);
    const timer = setInterval(() => setSeconds((before) => (before === undefined ? before : before + 1)), 1000);
    return () => clearInterval(timer);
  }, [isRecording, isInFront]);

  async function keep(taking: Promise<string> | undefined): Promise<void> {
    try {
      const uri = await taking;
      if (!uri || !camera.isInFront()) return;
      await steps.store(uri);
      if (camera.isInFront()) steps.onStored();
    } catch {
      if (camera.isInFront()) (steps.onFailed ?? showNotCaptured)();
    }
  }

  async function stop(): Promise<void> {
    setSeconds(undefined);
    const film = camera.view.current?.stopRecording();
    if ((seconds ?? 0) >= SHORTEST_VIDEO) await keep(film);
    else await film?.catch(() => undefined);
  }
  const latestStop = useRef(stop);
  latestStop.current = stop;

  const press = useOneAtATime(async () => {
    if (isRecording) return seconds < SHORTEST_VIDEO ? Toast.show(I18n.translate('modiface_5sec_video')) : stop();
    if ((await steps.prepare?.()) === false || !camera.view.current) return;
    if (mediaType === 'image') return keep(camera.view.current.takePhoto());
    camera.view.current.startRecording(() => latestStop.current());
    setSeconds(0);
    steps.onRecording?.();
  });

  return { press, seconds };
}
