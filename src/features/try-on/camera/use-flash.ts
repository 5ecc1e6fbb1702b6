import { useEffect, useState } from 'react';
import { delay } from '@/basics/delay';
import { raiseBrightness } from '@/platform/brightness';

/** The front camera needs this long to adapt to the light. */
const LEAD_TIME = 500;

/** A white screen at full brightness as the front camera's flash. Closing the page switches it off too. */
export function useFlash() {
  const [isOn, setIsOn] = useState(false);
  const [isLit, setIsLit] = useState(false);
  useEffect(() => (isLit ? raiseBrightness() : undefined), [isLit]);
  return {
    isOn,
    isLit,
    toggle: () => setIsOn(!isOn),
    async light(): Promise<void> {
      if (!isOn) return;
      setIsLit(true);
      await delay(LEAD_TIME);
    },
    putOut: () => setIsLit(false),
  };
}
