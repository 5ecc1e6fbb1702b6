import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { WalletCard } from '@/records/wallet';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Spacing } from '@/ui/tokens/design-tokens';
import { CardFace } from './CardFace';
import { openPayCode } from './card-actions';
import { statusOf } from './card-rules';

interface Props {
  card: WalletCard;
  kind: 'prepaid' | 'gift';
  onRecharge?(): void;
}

const statusTexts = { disable: 'eWallet_cards_tag_disabled', cancel: 'eWallet_cards_tag_cancelled' };

/** A card with its balance, and its actions. */
export function WalletCardPanel({ card, kind, onRecharge }: Props) {
  const { cardId = '', balance } = card;
  const status = statusOf(card);
  const isActive = status === 'active';
  const pay = () => openPayCode(card, kind);
  const action = (key: string, look: ButtonProps['kind'], onPress: () => void) => (
    <Button isSmall kind={look} label={I18n.translate(key)} onPress={onPress} />
  );
  return (
    <Card testID={`wallet-card-${cardId}`}>
      <CustomTouchableOpacity onPress={pay} style={styles.head}>
        <CardFace isSmall kind={kind} picture={card.cardFace} style={[styles.face, !isActive && styles.faded]} />
        <View style={styles.texts}>
          <CustomText variant="caption" color="textMuted">
            {I18n.translate('eWallet_cards_label_balance')}
          </CustomText>
          <CustomText variant="headline" shouldUxcamBlur>
            {balance?.formattedValue}
          </CustomText>
          <CustomText variant="caption" color="textSecondary" shouldUxcamBlur>
            {cardId}
          </CustomText>
          {!isActive && <Tag tone="error" text={I18n.translate(statusTexts[status])} />}
        </View>
      </CustomTouchableOpacity>
      <View style={styles.actions}>
        {isActive && action('eWallet_cards_button_pay', 'primary', pay)}
        {isActive && onRecharge && action('eWallet_cards_button_recharge', 'secondary', onRecharge)}
        {action('eWallet_history_title', 'plain', () => NavigationService.navigate('TradingHistory', { cardId }))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.base },
  face: { width: '40%' },
  faded: { opacity: 0.45 },
  texts: { flex: 1, alignItems: 'flex-start' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
});
