import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { MessagePage } from '@/ui/states/MessagePage';

export default function TolvarypaySetupSuccessPage({ route }: ScreenProps<'TolvarypaySetupSuccessPage'>) {
  return (
    <Screen
      title={I18n.translate('tolvaryPay_title')}
      scrolls={false}
      button={{ label: I18n.translate('tolvaryPay_setupSuccess_button'), onPress: route.params.goNext }}
    >
      <MessagePage
        picture={
          <AppImage source={PageImages.share_success()} resizeMode="contain" style={{ width: 160, height: 160 }} />
        }
        title={I18n.translate('tolvaryPay_setupSuccess_title')}
        text={I18n.translate('tolvaryPay_setupSuccess_text')}
      />
    </Screen>
  );
}
