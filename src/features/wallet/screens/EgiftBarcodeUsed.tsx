import { View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import { useLoad } from '@/ui/states/page-load';
import { loadWalletCards } from '../cards/card-actions';
import { cardNumberLine } from '../pay-code/card-number-line';

/** A till has accepted a pay code. The new balance is added once it is known. */
export default function EgiftBarcodeUsed({ route: { params }, navigation }: ScreenProps<'EgiftBarcodeUsed'>) {
  const { data: cards } = useLoad(loadWalletCards);
  const card = params.isGiftCard
    ? cards?.EGiftCards?.find(({ cardId }) => cardId === params.giftCardId)
    : cards?.EPrepayCard;
  const balance = card?.balance?.formattedValue;
  const balanceLine = balance && I18n.translate('eWallet_OffineRechagre_label_eWalletBalance', { R1: balance });
  return (
    <Screen
      title={I18n.translate('eWallet_Egiftcode_title')}
      back="close"
      testID="pay-code-used"
      button={{ label: I18n.translate('general_done'), onPress: () => navigation.goBack() }}
    >
      <View ref={UXCam.occludeSensitiveView} style={{ flexGrow: 1 }}>
        <EmptyState
          picture={PageImages.share_success()}
          title={I18n.translate('eWallet_Egiftcode_label_used')}
          text={[cardNumberLine(params), balanceLine].filter(Boolean).join('\n')}
        />
      </View>
    </Screen>
  );
}
