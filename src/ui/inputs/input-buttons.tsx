import { type ComponentProps, type Ref, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { AppImage } from '../media/AppImage';
import { showToolTips } from '../overlays/tool-tips-events';
import { Images } from '../pictures/images';
import { TestIds } from '../test-ids';

export type Picture = ComponentProps<typeof AppImage>['source'];

interface Props {
  icon: Picture;
  name: string;
  onPress(): void;
  testID?: string;
  ref?: Ref<View>;
}

/** An icon button at the end of a field. */
export const FieldButton = ({ icon, name, ...others }: Props) => (
  <CustomTouchableOpacity aria-label={name} style={styles.button} {...others}>
    <AppImage source={icon} style={styles.icon} />
  </CustomTouchableOpacity>
);

export const PasswordIcon = (props: { secureTextEntry: boolean; toggleSecureTextEntry(): void }) => (
  <FieldButton
    icon={props.secureTextEntry ? Images.icon_password_hide() : Images.icon_password_show()}
    name={I18n.translate(props.secureTextEntry ? 'input_show_password' : 'input_hide_password')}
    onPress={props.toggleSecureTextEntry}
    testID={TestIds.showPassword}
  />
);

/** Shows a text of the message catalogue in the tool-tip bubble. */
export function ToolTipButton({ toolTipsKey, icon }: { toolTipsKey: string; icon?: Picture }) {
  const view = useRef<View>(null);
  return (
    <FieldButton
      ref={view}
      icon={icon ?? Images.icon_information()}
      name={I18n.translate('input_more_information')}
      onPress={() => showToolTips(view.current, MessageCatalogue.getMessage(toolTipsKey, true))}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
});
