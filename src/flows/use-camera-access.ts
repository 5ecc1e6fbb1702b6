import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { explainRefusal } from './permission-refusal';
import { Permissions } from './permissions';

/** Asks for the camera when a page opens. The result is 'none' when it is refused, missing or in use. */
export function useCameraAccess(isRefusalExplained: boolean) {
  const [access, setAccess] = useState<'asked' | 'allowed' | 'none'>('asked');
  useEffect(() => {
    const allow = () => setAccess('allowed');
    let isRefused = false;
    Permissions.requestCameraPermission(allow, () => {
      isRefused = true;
      setAccess('none');
      if (isRefusalExplained) explainRefusal('camera');
    });
    // The shopper may have allowed it in the settings in the meantime.
    const comingBack = AppState.addEventListener('change', (state) => {
      if (state === 'active' && isRefused) Permissions.checkCameraPermission(allow, null);
    });
    return () => comingBack.remove();
  }, [isRefusalExplained]);
  return { access, onCameraError: () => setAccess('none') };
}
