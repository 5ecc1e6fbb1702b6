import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { RadioButton } from '@/ui/inputs/RadioButton';
import { Card } from '@/ui/layout/Card';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  /** There are no saved addresses to choose instead. */
  isAlone: boolean;
  isSelected: boolean;
  onSelect(): void;
  /** The pickers, which show while the row is chosen. */
  children: ReactNode;
}

export function DeliveryAreaRow({ isAlone, isSelected, onSelect, children }: Props) {
  const title = I18n.translate('express_mode_delivery_delivery_area_title');
  return (
    <Card style={styles.card}>
      {isAlone ? (
        <CustomText variant="caption" color="textMuted" style={styles.note}>
          {I18n.translate('express_mode_delivery_mandatory_field')}
        </CustomText>
      ) : (
        <RadioButton
          role="radio"
          isSelected={isSelected}
          onPress={onSelect}
          otherView={
            <CustomText variant="bodyStrong" style={styles.title}>
              {title}
            </CustomText>
          }
          style={styles.choice}
        />
      )}
      {isSelected && children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: Spacing.smaller, gap: Spacing.smallest },
  note: { paddingVertical: Spacing.smaller },
  choice: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  title: { flex: 1 },
});
