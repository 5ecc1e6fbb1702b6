import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { SagPaymentMethod, SagSavedCard } from '@/records/scan-and-go';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SwipeRow } from '@/ui/gestures/SwipeRow';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { RadioButton } from '@/ui/inputs/RadioButton';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { PaymentChoice } from '../payment/methods';

const t = I18n.translate;

export function MethodRow({
  method,
  isSelected,
  onPress,
}: {
  method: SagPaymentMethod;
  isSelected: boolean;
  onPress: () => void;
}) {
  return (
    <CustomTouchableOpacity
      role="radio"
      aria-label={method.name}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.method, isSelected && styles.selected]}
    >
      <AppImage source={method.icon} resizeMode="contain" style={styles.logo} />
      <CustomText variant="bodyStrong" style={styles.name}>
        {method.name}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

const CardRow = ({ label, isSelected, onPress }: { label: string; isSelected: boolean; onPress: () => void }) => (
  <RadioButton
    role="radio"
    aria-label={label}
    isSelected={isSelected}
    onPress={onPress}
    style={styles.card}
    otherView={
      <CustomText variant="body" shouldUxcamBlur style={styles.name}>
        {label}
      </CustomText>
    }
  />
);

interface CardProps {
  cards: SagSavedCard[];
  choice: PaymentChoice;
  canSave: boolean;
  onChoose: (choice: PaymentChoice) => void;
  onDelete: (card: SagSavedCard) => void;
}

/** Under the selected method: its saved cards, or a new one. */
export function CardRows({ cards, choice: { key, card: chosen, isSaveCard }, canSave, onChoose, onDelete }: CardProps) {
  return (
    <View style={styles.cards}>
      {cards.map((card) => (
        <SwipeRow
          key={card.id}
          actions={[
            {
              label: t('scanAndGo_button_delete'),
              'aria-label': t('scanAndGo_button_deleteCard', { R1: card.cardNumber ?? '' }),
              backgroundColor: Palette.error,
              onPress: () => onDelete(card),
            },
          ]}
        >
          <CardRow
            label={card.cardNumber ?? ''}
            isSelected={card === chosen}
            onPress={() => onChoose({ key, card, isSaveCard: false })}
          />
        </SwipeRow>
      ))}
      <CardRow
        label={t('scanAndGo_payment_label_addCard')}
        isSelected={!chosen}
        onPress={() => onChoose({ key, isSaveCard })}
      />
      {canSave && !chosen && (
        <Checkbox
          label={t('scanAndGo_payment_label_saveCard')}
          isChecked={isSaveCard}
          onChange={(isOn) => onChoose({ key, isSaveCard: isOn })}
        />
      )}
    </View>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', gap: Spacing.small, minHeight: Spacing.touch } as const;
const styles = StyleSheet.create({
  method: { ...row, padding: Spacing.small, borderWidth: 1.5, borderColor: Palette.divider, borderRadius: 12 },
  selected: { borderColor: Palette.accent, backgroundColor: Palette.accentTint },
  logo: { width: 45, height: 30 },
  name: { flex: 1 },
  cards: { paddingLeft: Spacing.base },
  card: row,
});
