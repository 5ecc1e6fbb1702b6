import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { SheetWindow } from '@/ui/overlays/SheetWindow';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  title: string;
  description: string;
  okText: string;
  onOk(): void;
}

/**
 * A message that belongs to its page and closes with it. Only its button closes it, because the page waits for that.
 */
export const ModifaceDialog = ({ title, description, okText, onOk }: Props) => (
  <SheetWindow aria-label={title} onRequestClose={() => undefined}>
    <View style={styles.scrim}>
      <View style={styles.card}>
        <CustomText role="heading" variant="title" color="accent" style={styles.centred}>
          {title}
        </CustomText>
        <CustomText variant="body" color="textSecondary" style={styles.centred}>
          {description}
        </CustomText>
        <Button label={okText} onPress={onOk} />
      </View>
    </View>
  </SheetWindow>
);

const styles = StyleSheet.create({
  scrim: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.scrim },
  card: {
    width: '90%',
    maxWidth: 340,
    padding: Spacing.larger,
    gap: Spacing.base,
    borderRadius: 25,
    backgroundColor: Palette.surface,
  },
  centred: { textAlign: 'center' },
});
