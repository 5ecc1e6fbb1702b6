import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/states/EmptyState';
import { SupportImages } from '../pictures';

const close = () => NavigationService.navigate('live_chat');

export default function LeaveMessageSentPage() {
  return (
    <Screen
      title={I18n.translate('leaveMessage_title')}
      back="close"
      onBack={close}
      button={{ label: I18n.translate('general_done'), onPress: close }}
    >
      <EmptyState
        picture={SupportImages.messageSent}
        title={I18n.translate('leaveMessage_sent_text_thankyou')}
        text={I18n.translate('leaveMessage_sent_text_getBackSoon')}
      />
    </Screen>
  );
}
