import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { AppImage } from '@/ui/media/AppImage';
import { DialogPage } from '@/ui/overlays/DialogPage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { mediaPicture } from '../addresses';
import { FinderColors } from '../look/colors';

const titleStyle =
  '* { font-family: Rubik, Helvetica, sans-serif; font-size: 38px; color: #000000; line-height: 1.35; }';

function tryIt(): void {
  NavigationService.goBack();
  NavigationService.push('ModifaceLandingPage', { foundation: true });
}

/** Advertises the finder over a list of foundations, with the text and picture of the catalogue. */
export default function FoundationPopupPage() {
  const message = (name: string) => MessageCatalogue.getMessage(`PLP_POPUP_${name}`);
  return (
    <DialogPage label={I18n.translate('foundation_title')} style={styles.backdrop}>
      <View style={styles.poster}>
        {!!message('IMAGE') && <AppImage source={mediaPicture(message('IMAGE'))} style={StyleSheet.absoluteFill} />}
        <HtmlFrame html={message('TITLE')} customStyle={titleStyle} />
        <CustomText variant="bodyLarge" style={styles.centred}>
          {message('SUBTITLE_1')}
        </CustomText>
        {!!message('SUBTITLE_2') && (
          <CustomText variant="bodyStrong" color="textOnDark" style={styles.ribbon}>
            {message('SUBTITLE_2')}
          </CustomText>
        )}
      </View>
      <Button
        label={message('BUTTON') || I18n.translate('foundation_landingPage_start')}
        onPress={tryIt}
        style={styles.try}
      />
      <IconButton
        icon={Images.icon_close()}
        label={I18n.translate('foundation_popup_close')}
        onPress={NavigationService.goBack}
        style={styles.close}
      />
    </DialogPage>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.base,
    backgroundColor: 'rgba(211, 211, 211, 0.7)',
  },
  poster: {
    width: Theme.zeplinSize(363.6),
    minHeight: Theme.zeplinSize(320.4),
    justifyContent: 'center',
    gap: Spacing.base,
    padding: Spacing.larger,
    overflow: 'hidden',
    borderRadius: Spacing.rounded.base,
    backgroundColor: FinderColors.page,
  },
  centred: { textAlign: 'center' },
  ribbon: {
    alignSelf: 'center',
    overflow: 'hidden',
    paddingVertical: Spacing.smallest,
    paddingHorizontal: Spacing.base,
    borderRadius: Spacing.rounded.small,
    backgroundColor: FinderColors.plum,
  },
  try: { minWidth: 210, minHeight: 60 },
  close: { width: 60, height: 60, borderRadius: 30, backgroundColor: Palette.surface },
});
