import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import { cardMark } from '@/features/payment';
import type { TolvaryPayCard } from '@/records/payment';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Spacing } from '@/ui/tokens/design-tokens';
import { loadCards } from '../brand-pay/load-cards';
import { RenameCardSheet } from '../brand-pay/RenameCardSheet';

const mayRemove = ({ cardNumber = '' }: TolvaryPayCard) =>
  confirm({
    message: I18n.translate('eWallet_paymentDetail_message_remove', { R1: cardNumber.slice(-4) }),
    no: I18n.translate('general_cancel'),
    yes: I18n.translate('eWallet_paymentDetail_button_remove'),
  });

/** The cards that are bound to the brand's one-click pay. The manager reloads them after a change. */
export default function PaymentDetailList() {
  const load = useLoad(loadCards);
  const manager = load.data;
  const cards = useAppSelector(({ oneClickPayCard }) => oneClickPayCard.tolvaryPayCardList?.cards) ?? [];
  const [toRename, setToRename] = useState<TolvaryPayCard>();

  function drawCard(card: TolvaryPayCard) {
    const isDefault = card.isDefault ?? card.default;
    const action = (key: string, onPress: () => void) => (
      <Button isSmall kind="plain" label={I18n.translate(key)} onPress={onPress} />
    );
    return (
      <Card key={card.token} testID="one-click-card">
        <View style={styles.head}>
          <AppImage source={cardMark(card)} resizeMode="contain" style={styles.logo} />
          <View style={styles.texts}>
            {!!card.cardName && (
              <CustomText variant="bodyStrong" shouldUxcamBlur>
                {card.cardName}
              </CustomText>
            )}
            <CustomText variant="body" color="textSecondary" shouldUxcamBlur>
              {card.cardNumber}
            </CustomText>
          </View>
          {isDefault && <Tag tone="outline" text={I18n.translate('eWallet_paymentDetail_lebel_default')} />}
        </View>
        <View style={styles.actions}>
          {!isDefault &&
            action('eWallet_paymentDetail_button_default', () => manager?.setDefaultCard(card.token ?? ''))}
          {action('eWallet_paymentDetail_button_rename', () => setToRename(card))}
          {action('eWallet_paymentDetail_button_remove', async () => {
            if (await mayRemove(card)) manager?.initType([card], 'REMOVE_CARD');
          })}
        </View>
      </Card>
    );
  }

  return (
    <Screen
      title={I18n.translate('tolvaryPay_title')}
      ground="page"
      isPadded
      load={load}
      isEmpty={cards.length === 0}
      empty={{
        picture: PageImages.illustrationCreditcardSuccess(),
        text: I18n.translate('eWallet_paymentDetail_empty'),
      }}
      keepsFootWhenEmpty
      button={{
        label: I18n.translate('paymentDetail_addCreditCard'),
        onPress: () => manager?.initType(undefined, 'BINDCARD'),
      }}
      overlay={
        toRename && (
          <RenameCardSheet
            card={toRename}
            onClose={() => setToRename(undefined)}
            onRenamed={() => {
              setToRename(undefined);
              // Until then the list has the old name.
              underOverlay(load.refresh);
            }}
          />
        )
      }
    >
      {cards.map(drawCard)}
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  logo: { width: 44, height: 30 },
  texts: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: Spacing.smaller },
});
