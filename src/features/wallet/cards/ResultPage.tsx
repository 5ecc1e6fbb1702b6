import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { blockBack } from '@/navigation/block-back';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenNavigation } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import type { DockedButtonProps } from '@/ui/buttons/DockedButton';
import { Screen } from '@/ui/layout/Screen';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { EmptyState } from '@/ui/states/EmptyState';

interface Props {
  title: string;
  picture: ImageSource;
  heading: string;
  lines: (string | false | undefined)[];
  button: DockedButtonProps;
  testID: string;
}

function Message({ picture, heading, lines }: Pick<Props, 'picture' | 'heading' | 'lines'>) {
  return (
    <View ref={UXCam.occludeSensitiveView} style={styles.grows}>
      <EmptyState picture={picture} title={heading} text={lines.filter(Boolean).join('\n')} />
    </View>
  );
}

/** Says that something is done. The pages below it are spent, so it is left only by its own controls. */
export function DonePage({ title, button, testID, ...message }: Props) {
  const navigation = useNavigation<ScreenNavigation>();
  useEffect(() => blockBack(navigation), [navigation]);
  return (
    <Screen title={title} back="close" onBack={() => button.onPress?.()} button={button} testID={testID}>
      <Message {...message} />
    </Screen>
  );
}

/** The page from which the payment started lies below, unless a return link has started the app. */
function tryAgain(): void {
  const routes = NavigationService.navigationRef.current?.getRootState()?.routes ?? [];
  if (routes.some(({ name }) => name === 'PrepayGiftPage')) NavigationService.goBack();
  else NavigationService.replace('PrepayGiftPage');
}

/** The payment of a top-up or a gift has failed. */
export function NotPaidPage({ title, secondary }: { title: string; secondary: DockedButtonProps['secondary'] }) {
  const button = { label: I18n.translate('checkout_thankyou_button_tryAgain'), onPress: tryAgain };
  return (
    <Screen title={title} button={{ ...button, secondary }} testID="wallet-not-paid">
      <Message
        picture={Images.checkout_fail_top()}
        heading={I18n.translate('checkout_thankyou_label_failHeader')}
        lines={[I18n.translate('checkout_thankyou_label_failDesc')]}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ grows: { flexGrow: 1 } });
