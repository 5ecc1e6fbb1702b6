import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/inputs/Input';
import { FieldButton } from '@/ui/inputs/input-buttons';
import { AppImage } from '@/ui/media/AppImage';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { lookOf } from './look';
import { useStaticContent } from './static-content';
import type { FieldWidgetProps } from './widget';

/** The barcode on a card begins with three digits that are not part of its number. */
const cardNumberOf = (barcode: string) => barcode.replace(/^991/, '');

/** The number of a plastic member card: typed or scanned, with a picture of its position on the card. */
export function MenberCardNum(props: FieldWidgetProps) {
  const { field, value, onChange, onBlur, onSubmitEditing, ref } = props;
  const [showsSample, setShowsSample] = useState(false);

  const scan = () => {
    FaEventLog.sendScanQBCodeEventLog();
    NavigationService.navigate('BarCodeScanner', { callback: (code) => onChange(cardNumberOf(code)) });
  };
  return (
    <View>
      <Input
        {...lookOf(props)}
        {...{ ref, value, onChange, onSubmitEditing }}
        inputMode="numeric"
        autoComplete="off"
        digitOnly={field.digitOnly}
        returnKeyType="next"
        rightButton={
          !field.readOnly && (
            <FieldButton icon={Images.icon_barcode()} name={I18n.translate('form_scan_card')} onPress={scan} />
          )
        }
        onEndEditing={onBlur}
      />
      <Button
        kind="plain"
        isSmall
        icon={Images.icon_information()}
        label={I18n.translate('sign_up_where_is_the_card_member')}
        onPress={() => {
          FaEventLog.sendSignUpHaveMemberCardPopUpEventLog();
          setShowsSample(true);
        }}
        style={styles.link}
      />
      <MemberCardMedoAlert displayAlert={showsSample} onPressCloseButton={() => setShowsSample(false)} />
    </View>
  );
}

function MemberCardMedoAlert(props: { displayAlert: boolean; onPressCloseButton(): void }) {
  const sample = useStaticContent()('CARD_FACE_INFO');
  return (
    <ModalSheet
      isOpen={props.displayAlert}
      title={I18n.translate('sign_up_where_is_the_card_member')}
      onClose={props.onPressCloseButton}
    >
      {sample?.image ? <AppImage source={{ uri: sample.image }} resizeMode="contain" style={styles.card} /> : null}
      <CustomText variant="body" style={styles.text}>
        {sample?.value}
      </CustomText>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', marginBottom: Spacing.smaller },
  card: { width: '100%', aspectRatio: 1.6 },
  text: { textAlign: 'center' },
});
