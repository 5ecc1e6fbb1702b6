import { useState } from 'react';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { withCameraOnPhones } from '@/flows/with-camera';
import type { ScreenProps } from '@/navigation/routes';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Screen } from '@/ui/layout/Screen';
import { chooseSubject } from '../camera/camera-access';
import { type Entry, entriesOf } from '../landing/entries';
import { FoundationSide } from '../landing/FoundationSide';
import { LandingBar, type Side } from '../landing/LandingBar';
import { TintlySide } from '../landing/TintlySide';

/** The entrance to the try-on services and, on its other side, to the foundation finder. */
export default function ModifaceLandingPage({ route, navigation }: ScreenProps<'ModifaceLandingPage'>) {
  const params = route.params ?? {};
  const { fromBeautyProfile = false, eventLabel = '' } = params;
  const [side, setSide] = useState<Side>(params.foundation ? 'foundation' : 'tintly');

  const open = useOneAtATime(async (entry: Entry) => {
    if ((await chooseSubject()) && navigation.isFocused()) entriesOf(navigation, params)[entry]();
  });

  function toggle(): void {
    if (side === 'foundation') FaEventLog.sendFAEventLog(FaEventName.FOUNDATION_LANDING_AR, {});
    setSide(side === 'foundation' ? 'tintly' : 'foundation');
  }

  function quit(): void {
    FaEventLog.sendARQuitEventLog();
    navigation.goBack();
  }

  const findShade = () =>
    withCameraOnPhones(() => {
      if (navigation.isFocused()) navigation.push('FoundationFinder', { fromBeautyProfile, eventLabel });
    });

  return (
    <Screen
      title={side === 'tintly' ? '#Tintly' : I18n.translate('foundation_title')}
      onBack={
        fromBeautyProfile ? () => navigation.push('GlowscanBeautyProfilePage', { isBackToHome: true }) : undefined
      }
      ground="page"
      footer={
        <LandingBar
          side={side}
          onToggle={BuConfigFlags.isFoundationFinderOn() ? toggle : undefined}
          onOpen={open}
          onQuit={quit}
        />
      }
    >
      {side === 'tintly' ? <TintlySide onOpen={open} /> : <FoundationSide onStart={findShade} />}
    </Screen>
  );
}
