import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import { isEmulator } from '@/platform/device';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { FinderColors } from '../look/colors';
import { FinderScreen } from '../look/FinderScreen';

const proceed = () =>
  NavigationService.navigate(isEmulator() ? 'FoundationFinderQuestionPage' : 'FoundationFinderCameraPage', {});

/** Mentions the store's colour card before the scan; the answer is not stored. Its texts are English everywhere. */
export default function FoundationFinderAskColorPage() {
  return (
    <FinderScreen isPadded>
      <CustomText role="heading" variant="display">
        {'Do you have\n'}
        <CustomText variant="display" style={styles.plum}>
          Color Card?
        </CustomText>
      </CustomText>
      <View style={styles.answers}>
        <Button kind="secondary" label="Yes" onPress={proceed} style={styles.answer} />
        <Button label="No" onPress={proceed} style={[styles.answer, styles.no]} />
      </View>
      <CustomText variant="body" color="textSecondary">
        Result will be more accurate if they have the colour card in hand
      </CustomText>
      <Card title="How to receive the colour card?">
        <CustomText variant="body">1. Visit our physhical store</CustomText>
        <CustomText variant="body">2. Complete a purchase with any makeup product</CustomText>
      </Card>
    </FinderScreen>
  );
}

const styles = StyleSheet.create({
  plum: { color: FinderColors.plum },
  answers: { flexDirection: 'row', gap: Spacing.base },
  answer: { flex: 1, minHeight: 72 },
  no: { backgroundColor: Palette.error },
});
