import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MemberCardPopUps } from '@/features/account';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { GiftPreview } from '../gift/GiftPreview';
import { cardNumberLine } from '../pay-code/card-number-line';

/** The gift card that the backend has just found, before the member adds it to the wallet. */
export default function EgiftRedeemAddCardPage({ navigation }: ScreenProps<'EgiftRedeemAddCardPage'>) {
  const card = useAppSelector(({ eGiftCard }) => eGiftCard.collectingEGiftcardDTO);
  const { cardId: giftCardId, checkCode } = card ?? {};

  function openTerms(): void {
    if (MemberSession.isOrvelle()) navigation.navigate('EgiftRedeemTC', { isFromEGift: true, giftCardId, checkCode });
    else MemberCardPopUps.showLinkCardPopUp();
  }

  return (
    <Screen
      title={I18n.translate('eWallet_EgiftRedeem_label_add_egift_card_title')}
      isPadded
      isEmpty={!giftCardId}
      empty={{ text: I18n.translate('eWallet_EgiftRedeem_fail_text') }}
      button={{ label: I18n.translate('eWallet_EgiftRedeem_button_add'), onPress: openTerms }}
    >
      <GiftPreview picture={card?.cardFace} message={card?.message} senderName={card?.senderName} />
      <View style={styles.facts}>
        <CustomText variant="display" color="accent">
          {card?.balance?.formattedValue}
        </CustomText>
        <CustomText variant="body" shouldUxcamBlur style={styles.centred}>
          {cardNumberLine({ isGiftCard: true, giftCardId })}
        </CustomText>
        <CustomText variant="caption" color="textMuted" style={styles.centred}>
          {I18n.translate('eWallet_EgiftRedeem_label_reminder')}
        </CustomText>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  facts: { alignItems: 'center', gap: Spacing.smaller },
  centred: { textAlign: 'center' },
});
