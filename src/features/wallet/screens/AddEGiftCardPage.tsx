import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { ask } from '@/store/ask';
import { EGiftCardActions as Actions } from '@/store/e-gift-card/actions';
import { useBusy } from '@/ui/buttons/use-busy';
import { Input, type InputHandle } from '@/ui/inputs/Input';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

/**
 * Finds a gift card by its number and check code. Only the backend validates them: it gets what was typed, and nothing of
 * an untouched field.
 */
export default function AddEGiftCardPage({ navigation }: ScreenProps<'AddEgiftCardPage'>) {
  const [cardId, setCardId] = useState<string>();
  const [checkCode, setCheckCode] = useState<string>();
  const codeField = useRef<InputHandle>(null);

  const [submit, isBusy] = useBusy(async () => {
    await ask((done, failed) => Actions.postValidateEGiftCardByCheckCode({ cardId, checkCode }, done, failed)).then(
      () => navigation.isFocused() && navigation.push('EgiftRedeemAddCardPage', { isFromInbox: false }),
      showFailure,
    );
  });

  return (
    <Screen
      title={I18n.translate('eWallet_EgiftRedeem_label_add_egift_card_title')}
      isPadded
      button={{ label: I18n.translate('general_continue'), isBusy, onPress: submit }}
    >
      <AppImage source={PageImages.illustrationGiftcardSuccess()} resizeMode="contain" style={styles.picture} />
      <CustomText variant="body" color="textSecondary" style={styles.centred}>
        {I18n.translate('eWallet_EgiftRedeem_label_add_egift_card_hint')}
      </CustomText>
      <View ref={UXCam.occludeSensitiveView} style={styles.fields}>
        <Input
          isRequired
          label={I18n.translate('eWallet_EgiftRedeem_label_add_egift_card_card_number_placeholder')}
          autoComplete="off"
          returnKeyType="next"
          keepsBlanks
          value={cardId ?? ''}
          onChange={setCardId}
          onSubmitEditing={() => codeField.current?.focus()}
        />
        <Input
          ref={codeField}
          isRequired
          password
          label={I18n.translate('eWallet_EgiftRedeem_label_add_egift_card_password_placeholder')}
          autoComplete="off"
          returnKeyType="done"
          value={checkCode ?? ''}
          onChange={setCheckCode}
          onSubmitEditing={submit}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 120, height: 120 },
  centred: { textAlign: 'center' },
  fields: { gap: Spacing.small },
});
