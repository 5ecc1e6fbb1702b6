import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { askServerTime } from '@/config/server-clock';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { Theme } from '@/ui/tokens/design-tokens';
import { CardFace } from '../cards/CardFace';
import { TransactionPasswordFlow } from '../password/transaction-password-flow';
import { cardNumberLine } from '../pay-code/card-number-line';
import { TimedQrCode } from '../pay-code/TimedQrCode';
import { usePayCode } from '../pay-code/use-pay-code';

/** The code with which a till charges a card, or tops it up. */
export default function EgiftBarcode({ route: { params }, navigation }: ScreenProps<'EgiftBarcode'>) {
  const { isGiftCard = false, giftCardId = '', prepayCardId = '', cardFace, expiredDate } = params;
  const card = { isGiftCard, giftCardId, prepayCardId };
  const code = (isGiftCard ? params.giftCardCode : params.prepayCardCode) ?? '';
  const { seconds, refresh } = usePayCode({
    code,
    isGiftCard,
    expiredDate,
    // Back must not lead to a code that was used.
    onUsed: () => navigation.replace('EgiftBarcodeUsed', card),
    onExpired: () =>
      void TransactionPasswordFlow.transactionPassword({
        type: isGiftCard ? 'TYPE_EGIFT_QRCODE' : 'TYPE_PREPAID_QRCODE',
        id: isGiftCard ? giftCardId : prepayCardId,
        cardFace,
        isFullScreen: true,
      }),
  });
  useEffect(() => askServerTime(), []);
  return (
    <Screen title={I18n.translate('eWallet_Egiftcode_title')} back="close" isPadded contentStyle={styles.page}>
      <CardFace kind={isGiftCard ? 'gift' : 'prepaid'} picture={cardFace} style={styles.face} />
      <CustomText variant="body" shouldUxcamBlur style={styles.centred}>
        {cardNumberLine(card)}
      </CustomText>
      <TimedQrCode
        kind="card"
        code={code}
        seconds={seconds}
        hint={I18n.translate('eWallet_Egiftcode_label_showBarcode')}
        onRefresh={refresh}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  face: { width: Theme.zeplinSize(170) },
  centred: { textAlign: 'center' },
});
