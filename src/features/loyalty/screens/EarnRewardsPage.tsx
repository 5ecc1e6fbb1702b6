import { I18n } from '@/config/language/i18n';
import { closeOverlay } from '@/navigation/close-overlay';
import type { ScreenProps } from '@/navigation/routes';
import { MissionCard } from '../missions/MissionCard';
import { MissionPopup } from '../missions/MissionPopup';

/** The mission card over the home. It closes when it opens another page: its statuses would be outdated afterwards. */
export default function EarnRewardsPage({ route, navigation }: ScreenProps<'EarnRewardsPage'>) {
  const close = () => closeOverlay(navigation);
  return (
    <MissionPopup label={I18n.translate('rewards_card_title')} onClose={close}>
      <MissionCard missionDetails={route.params} onLeave={close} />
    </MissionPopup>
  );
}
