import { I18n } from '@/config/language/i18n';
import { PartnerPage } from '@/features/web-page';
import type { ScreenProps } from '@/navigation/routes';
import { SupportImages } from '../pictures';

/** The market's hosted messenger. */
export default function FreshChatMessager({ route: { params } }: ScreenProps<'FreshChatMessager'>) {
  return (
    <PartnerPage
      title={params.chatRoomConfig.title ?? ''}
      url={params.fcWebMessager}
      empty={{ picture: SupportImages.chat, text: I18n.translate('liveChatRoom_unreachable') }}
      androidLayerType="software"
      scrollEnabled={false}
    />
  );
}
