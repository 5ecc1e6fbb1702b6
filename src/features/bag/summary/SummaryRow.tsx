/*
 * Lays out a label and an amount side by side, with room for an icon after the label. SummaryGroup
 * puts such a row inside a button and lists its details below as smaller rows, remembering by
 * itself whether they are open. Amounts arrive as finished text, so nothing here calculates or
 * formats money.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { ToolTips } from '@/ui/overlays/ToolTips';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

export interface SummaryLine {
  label: string;
  /**
   * Ready to show, including the currency and a minus sign; isDeduction changes only the colour.
   */
  amount: string;
}

/** An icon that explains the text beside it. */
export function HintIcon({ of, hint }: { of: string; hint: string }) {
  // Gives the tooltip the view to point at. It is read on press, because it is null until the icon
  // is mounted.
  const icon = useRef<View>(null);
  return (
    <CustomTouchableOpacity
      ref={icon}
      aria-label={I18n.translate('mybag_button_about', { name: of })}
      hitSlop={14}
      onPress={() => ToolTips.show(icon.current, hint)}
    >
      <AppImage source={Images.icon_information()} tintColor={Palette.textSecondary} style={styles.icon} />
    </CustomTouchableOpacity>
  );
}

interface RowProps extends SummaryLine {
  variant?: 'body' | 'caption' | 'heading';
  /** Stands right after the label. */
  children?: ReactNode;
  isDeduction?: boolean;
  /**
   * Set on the amount's text and not on the row, so a test that looks it up reads the amount
   * directly.
   */
  testID?: string;
}

export function SummaryRow({ label, amount, variant = 'body', children, isDeduction, testID }: RowProps) {
  const color = variant === 'caption' ? 'textSecondary' : 'text';
  return (
    <View style={styles.row}>
      <View style={styles.name}>
        <CustomText variant={variant} color={color} style={styles.label}>
          {label}
        </CustomText>
        {children}
      </View>
      <CustomText testID={testID} variant={variant} color={isDeduction ? 'price' : color}>
        {amount}
      </CustomText>
    </View>
  );
}

/** A sum with its collapsible details. */
export function SummaryGroup({ lines, ...head }: Omit<RowProps, 'children' | 'variant'> & { lines: SummaryLine[] }) {
  // Kept per mounted group, so a group that is mounted anew starts open again.
  const [isOpen, setIsOpen] = useState(true);
  // Without details there is nothing to fold, so the row gets neither arrow nor button. This
  // return has to stay below useState, or the number of hooks would change when lines come and go.
  if (lines.length === 0) return <SummaryRow {...head} />;
  const arrow = isOpen ? Images.icon_arrow_up_black() : Images.icon_arrow_down_black();
  return (
    <View style={styles.group}>
      <CustomTouchableOpacity aria-expanded={isOpen} hitSlop={12} onPress={() => setIsOpen(!isOpen)}>
        <SummaryRow {...head}>
          <AppImage source={arrow} style={styles.icon} />
        </SummaryRow>
      </CustomTouchableOpacity>
      {isOpen && (
        <View style={styles.details}>
          {lines.map((line, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
            <SummaryRow key={index} variant="caption" {...line} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  label: { flexShrink: 1 },
  icon: { width: 16, height: 16 },
  group: { gap: Spacing.smallest },
  details: { paddingLeft: Spacing.small, gap: Spacing.smallest },
});
