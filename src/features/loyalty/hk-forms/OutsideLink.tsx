import { StyleSheet } from 'react-native';
import { openAddress } from '@/platform/open-address';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

/** A telephone number or a web page that the system opens. */
export function OutsideLink({ text, address }: { text?: string; address?: string }) {
  if (!text) return null;
  return (
    <CustomTouchableOpacity role="link" onPress={() => address && openAddress(address)} style={styles.link}>
      <CustomText variant="bodyStrong" color="accent" shouldUxcamBlur style={styles.text}>
        {text}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', minHeight: Spacing.touch, justifyContent: 'center' },
  text: { textAlign: 'center', textDecorationLine: 'underline' },
});
