import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { UXCam } from '@/platform/uxcam';
import { IconButton } from '@/ui/buttons/IconButton';
import { fieldTextStyle } from '@/ui/inputs/FieldFrame';
import { useDraftGuard } from '@/ui/inputs/use-draft-guard';
import { Images } from '@/ui/pictures/images';
import { CustomTextInput } from '@/ui/text/CustomTextInput';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  text: string;
  onChange(text: string): void;
  onSend(): void;
  onCamera(): void;
  onAlbum(): void;
}

/** The foot of the chat: photos, the text field, and send. */
export function Composer({ text, onChange, onSend, onCamera, onAlbum }: Props) {
  useDraftGuard(text);
  const prompt = I18n.translate('liveChatRoom_text_placeholderWriteMessage');
  return (
    <View ref={UXCam.occludeSensitiveView} style={styles.row}>
      <IconButton
        icon={Images.icon_camera_black()}
        label={I18n.translate('liveChatRoom_button_camera')}
        onPress={onCamera}
      />
      <IconButton icon={Images.icon_gallery()} label={I18n.translate('liveChatRoom_button_album')} onPress={onAlbum} />
      <CustomTextInput
        aria-label={prompt}
        placeholder={prompt}
        placeholderTextColor={Palette.textMuted}
        value={text}
        onChangeText={onChange}
        onSubmitEditing={onSend}
        enterKeyHint="send"
        blurOnSubmit={false}
        style={styles.entry}
      />
      <IconButton
        icon={Images.icon_send()}
        label={I18n.translate('leaveMessage_button_send')}
        tintColor={Palette.accent}
        onPress={onSend}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -Spacing.smaller },
  entry: {
    ...fieldTextStyle,
    flex: 1,
    minWidth: 0,
    minHeight: Spacing.touch,
    paddingHorizontal: Spacing.base,
    borderRadius: Spacing.touch / 2,
    backgroundColor: Palette.fill,
  },
});
