/*
 * Shows a campaign's code on a card and turns a press on it into a copy or a sign-in. The code is
 * visible to guests as well; membership decides what the press does and whether the extra label
 * appears beside the code. The title and the optional body come from the campaign's content, the
 * other texts from translations.
 */
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { ClipboardDeepLink } from '@/navigation/clipboard-deep-link';
import { askToSignIn } from '@/navigation/sign-in';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { reportMemberEvent } from '../analytics';
import type { StaticContent } from '../routes';

interface Props {
  code: string;
  content: StaticContent;
  isMember: boolean;
}

/** The campaign's promotion code. Members copy it; guests sign in first. */
export function Coupon({ code, content, isMember }: Props) {
  function press(): void {
    // Reported before the membership check, so that presses by guests count too.
    reportMemberEvent('COUPON', { couponCode: code });
    if (!isMember) {
      // The guest's press ends here with nothing copied, and this handler does not take the copy
      // up again later.
      askToSignIn(null);
      return;
    }
    // The toast is the only visible sign of the copy, since the card looks the same before and
    // after.
    ClipboardDeepLink.setContent(code);
    Toast.show(I18n.translate('foundationFinder_resultPage_promotionCodePopup'), { duration: 1500, isDone: true });
  }
  // The label for guests is a plain view inside the touchable, not a button of its own, so
  // pressing it runs the same handler as pressing the code.
  return (
    <Card title={content.RESULT_STR_1}>
      {!!content.RESULT_STR_2 && <CustomText variant="body">{content.RESULT_STR_2}</CustomText>}
      <CustomText variant="caption" color="textSecondary">
        {I18n.translate('foundationFinder_resultPage_promotionCodeLabel')}
      </CustomText>
      <CustomTouchableOpacity {...TestIds.testID(TestIds.foundationBtnGetCode)} onPress={press} style={styles.code}>
        <CustomText variant="title" color="price">
          {code}
        </CustomText>
        {!isMember && (
          <View style={styles.get}>
            <CustomText variant="captionStrong" color="textOnDark">
              {I18n.translate('foundationFinder_resultPage_promotionCodeButton')}
            </CustomText>
          </View>
        )}
      </CustomTouchableOpacity>
    </Card>
  );
}

const styles = StyleSheet.create({
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.base,
    minHeight: 52,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Palette.price,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Palette.priceTint,
  },
  get: {
    paddingVertical: 6,
    paddingHorizontal: Spacing.small,
    borderRadius: Spacing.rounded.base,
    backgroundColor: Palette.price,
  },
});
