import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { GalleryHelper, type ImageRecord } from '@/flows/gallery-helper';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { Input } from '@/ui/inputs/Input';
import { InputWithCounter } from '@/ui/inputs/InputWithCounter';
import { PhotoTiles } from '@/ui/inputs/PhotoTiles';
import { useDraftGuard } from '@/ui/inputs/use-draft-guard';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { deliver, errorsOf, type LeftMessage } from '../chat/leave-message';
import { currentVisitor } from '../chat/visitor';
import { PHOTO_SCALE } from '../chat/zendesk-chat';

const MOST_PHOTOS = 5;
const PHOTO_BYTES = 1_048_576;

const showToast = (key: string) => Toast.show(I18n.translate(key), { duration: 2000 });

/** For a department whose agents are away. The confirmation is only shown once the message has arrived. */
export default function LeaveMessagePage({ route, navigation }: ScreenProps<'live_chat_leaveamessage'>) {
  const { comment = '' } = route.params;
  const [content, setContent] = useState<LeftMessage>({ name: '', email: '', comment, images: [] });
  const [isChecked, setChecked] = useState(false);
  const [isReading, setReading] = useState(false);
  const once = useOneRequest();
  const change = (part: Partial<LeftMessage>) => setContent((before) => ({ ...before, ...part }));

  useDraftGuard(content.images.map(({ path }) => path).join());
  useEffect(() => {
    currentVisitor().then(({ name, email }) =>
      setContent((typed) => ({ ...typed, name: typed.name || name, email: typed.email || email })),
    );
  }, []);

  function addPhoto(): void {
    let wasPicked = false;
    const onPicked = () => {
      wasPicked = true;
      setReading(true);
    };
    const handlePhoto = ([photo]: ImageRecord[]) => {
      setReading(false);
      if (!photo?.path || !(photo.size <= PHOTO_BYTES))
        return showToast('leaveMessage_alertMessage_uploadAttachmentError');
      setContent((before) => ({ ...before, images: [...before.images, photo].slice(0, MOST_PHOTOS) }));
    };
    // Cancelling rejects too, but before a photo was picked.
    void GalleryHelper.openGallery(
      1,
      PHOTO_BYTES,
      onPicked,
      handlePhoto,
      () => wasPicked && handlePhoto([]),
      PHOTO_SCALE,
    );
  }

  const errors = errorsOf(content);
  const errorAt = (field: keyof typeof errors) => (isChecked && errors[field] ? I18n.translate(errors[field]) : '');

  async function send() {
    setChecked(true);
    if (errors.email || errors.comment) return showToast('leaveMessage_alertMessage_submitError');
    await once(
      async () => {
        const outcome = await deliver(content, route.params.chatRoomConfig.departmentKey);
        if (outcome === 'unconfirmed') return Dialogs.showLocal('general_message_unconfirmed');
        if (outcome === 'refused') throw new Error('Not delivered');
        route.params.onSent?.();
        if (navigation.isFocused()) NavigationService.replace('LeaveMessageSentPage');
        else showToast('leaveMessage_sent_text_thankyou');
      },
      () => Dialogs.showLocal('leaveMessage_alertMessage_notSent'),
    );
  }

  return (
    <Screen
      title={I18n.translate('leaveMessage_title')}
      button={{ label: I18n.translate('leaveMessage_button_send'), onPress: send, disabled: isReading }}
      isPadded
    >
      <CustomText variant="body" color="textSecondary">
        {I18n.translate('leaveMessage_text_away')}
      </CustomText>
      <View ref={UXCam.occludeSensitiveView} collapsable={false} style={styles.fields}>
        <Input
          label={I18n.translate('leaveMessage_label_name')}
          value={content.name}
          onChange={(name) => change({ name })}
          autoComplete="name"
        />
        <Input
          label={I18n.translate('leaveMessage_label_email')}
          value={content.email}
          onChange={(email) => change({ email })}
          error={errorAt('email')}
          isRequired
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
        />
        <InputWithCounter
          title={I18n.translate('leaveMessage_label_comment')}
          value={content.comment}
          onChange={(comment) => change({ comment })}
          error={errorAt('comment')}
          isRequired
          maxTextLength={500}
        />
        <CustomText variant="body">{I18n.translate('leaveMessage_label_attachments')}</CustomText>
        <PhotoTiles
          photos={content.images}
          limit={MOST_PHOTOS}
          onAdd={addPhoto}
          onRemove={() => change({ images: [] })}
          removeLabel={I18n.translate('leaveMessage_button_removePhotos')}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacing.smaller } });
