import { View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import { backToWallet } from '../cards/card-actions';
import { cardNumberLine } from '../pay-code/card-number-line';

/** A gift card could not be claimed. Its terms are below, for another try. */
export default function EgiftRedeemAddCardFail({ route, navigation }: ScreenProps<'EgiftRedeemAddCardFail'>) {
  const { giftCardId } = route.params;
  const lines = [
    giftCardId && cardNumberLine({ isGiftCard: true, giftCardId }),
    I18n.translate('eWallet_EgiftRedeem_fail_text'),
  ];
  return (
    <Screen
      title={I18n.translate('eWallet_EgiftRedeem_label_add_egift_card_title')}
      button={{
        label: I18n.translate('checkout_thankyou_button_tryAgain'),
        onPress: () => navigation.goBack(),
        secondary: { label: I18n.translate('eWallet_TYremindPW_button_backEWallet'), onPress: () => backToWallet() },
      }}
    >
      <View ref={UXCam.occludeSensitiveView} style={{ flexGrow: 1 }}>
        <EmptyState
          picture={PageImages.checkout_fail_top()}
          title={I18n.translate('eWallet_EgiftRedeem_fail_title')}
          text={lines.filter(Boolean).join('\n')}
        />
      </View>
    </Screen>
  );
}
