import { useEffect, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { Studio } from '../camera/Studio';
import { useCamera } from '../camera/use-camera';
import { NO_HOT_LOOK } from '../looks/saved-looks';
import { effectsOf, productsLike } from '../make-up/effects';
import { loadMakeUp } from '../requests';

/** Shows the make-up that the snap page has scanned on the shopper's own face. */
export default function ModifaceSnapCameraPage({ route, navigation }: ScreenProps<'ModifaceSnapCameraPage'>) {
  const camera = useCamera(navigation);
  const load = useLoad(async () => productsLike(route.params.scanned, await loadMakeUp()));
  /** Until the slider moves, each product has its own strength. */
  const [strength, setStrength] = useState<number>();
  const hasNoMatch = load.data?.length === 0;
  useEffect(() => {
    if (hasNoMatch) Dialogs.showLocalWithTitle('warning_Image_title', 'warning_Image_content');
  }, [hasNoMatch]);

  return (
    <Screen
      title={I18n.translate('tintly_title_spanToTry')}
      showBag
      appBar={{ cartCallback: () => FaEventLog.sendToARCheckoutEventLog(FaEventName.MODIFACE_AR_SNAP_CHECKOUT) }}
      load={load}
      scrolls={false}
    >
      {(matched) => (
        <Studio
          {...{ camera, navigation }}
          mode="AR_SNAP"
          worn={{
            selectedProducts: matched,
            selectedEffect: effectsOf(matched, strength),
            specialItemLowerEyeMode: false,
            hotLookPosition: NO_HOT_LOOK,
          }}
          strength={strength ?? 0.5}
          onStrength={setStrength}
        />
      )}
    </Screen>
  );
}
