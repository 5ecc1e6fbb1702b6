import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { WaitingRoom, type WaitingRoomVisit } from '@/platform/waiting-room';
import { SheetPortal } from '../overlays/SheetPortal';
import { SheetWindow } from '../overlays/SheetWindow';
import { useSystemBack } from '../overlays/use-system-back';
import { Colors } from '../tokens/design-tokens';
import { MessagePage } from './MessagePage';

/** How long a visit takes, in milliseconds. */
const visitTime = 2000;

/** Shows the visits to the waiting room, over every screen. Closing the page ends the visit without a pass. */
export function WaitingRoomPage() {
  const [visit, setVisit] = useState<WaitingRoomVisit>();
  useEffect(() => WaitingRoom.attachPage(setVisit), []);
  useEffect(() => {
    if (!visit) return undefined;
    const timer = setTimeout(() => visit.onPass(`${visit.eventAlias}-${Date.now()}`), visitTime);
    return () => clearTimeout(timer);
  }, [visit]);
  const leave = () => visit?.onError('The shopper left the line');
  useSystemBack(leave, !!visit);
  if (!visit) return null;
  return (
    // iOS opens a second `Modal` only from within the first.
    <SheetPortal>
      <SheetWindow
        hasNoGuests
        transparent={false}
        aria-label={I18n.translate('waitingRoom_label_title')}
        onRequestClose={leave}
      >
        <MessagePage
          picture={<ActivityIndicator size="large" color={Colors.primary} />}
          title={I18n.translate('waitingRoom_label_title')}
          text={I18n.translate('waitingRoom_label_description')}
          button={{ label: I18n.translate('waitingRoom_button_leave'), onPress: leave, isQuiet: true }}
        />
      </SheetWindow>
    </SheetPortal>
  );
}
