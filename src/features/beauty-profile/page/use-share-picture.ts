import { useRef } from 'react';
import type { View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { savePictureOf } from '@/platform/view-picture';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Images } from '@/ui/pictures/images';

/** A button for the top bar that offers to save or send a picture of `content`. */
export function useSharePicture() {
  const content = useRef<View>(null);
  const onPress = useOneAtATime(async () => {
    if (!(await savePictureOf(content, 'beauty-profile'))) Toast.show(I18n.translate('skinResult_report_failed'));
  });
  return { content, action: { icon: Images.glowscan_btn_share(), label: I18n.translate('pdp_button_share'), onPress } };
}
