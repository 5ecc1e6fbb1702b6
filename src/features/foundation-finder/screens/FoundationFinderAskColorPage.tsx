import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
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

/** Mentions the store's colour card before the scan; the answer is not stored. */
export default function FoundationFinderAskColorPage() {
  return (
    <FinderScreen isPadded>
      <CustomText role="heading" variant="display">
        {`${I18n.translate('foundation_colorCard_heading1')}\n`}
        <CustomText variant="display" style={styles.plum}>
          {I18n.translate('foundation_colorCard_heading2')}
        </CustomText>
      </CustomText>
      <View style={styles.answers}>
        <Button
          kind="secondary"
          label={I18n.translate('foundation_colorCard_yes')}
          onPress={proceed}
          style={styles.answer}
        />
        <Button
          label={I18n.translate('foundation_colorCard_no')}
          onPress={proceed}
          style={[styles.answer, styles.no]}
        />
      </View>
      <CustomText variant="body" color="textSecondary">
        {I18n.translate('foundation_colorCard_text')}
      </CustomText>
      <Card title={I18n.translate('foundation_colorCard_how')}>
        <CustomText variant="body">{I18n.translate('foundation_colorCard_step1')}</CustomText>
        <CustomText variant="body">{I18n.translate('foundation_colorCard_step2')}</CustomText>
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
