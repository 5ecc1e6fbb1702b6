import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { showOrder, showReturn } from '@/features/payment';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenNavigation } from '@/navigation/routes';
import { useBlockedBack } from '@/navigation/use-blocked-back';
import { UXCam } from '@/platform/uxcam';
import type { DockedButtonProps } from '@/ui/buttons/DockedButton';
import { Screen } from '@/ui/layout/Screen';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import type { PaymentResult } from '../routes';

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

/** Confirms a result. The pages below it are finished, so it is left only by its own controls. */
export function DonePage({ title, button, testID, ...message }: Props) {
  const navigation = useNavigation<ScreenNavigation>();
  useBlockedBack(navigation);
  return (
    <Screen title={title} back="close" onBack={() => button.onPress?.()} button={button} testID={testID}>
      <Message {...message} />
    </Screen>
  );
}

/** The page on which the payment started is below, unless a return link has started the app. */
function tryAgain(): void {
  const routes = NavigationService.navigationRef.current?.getRootState()?.routes ?? [];
  if (routes.some(({ name }) => name === 'PrepayGiftPage')) NavigationService.goBack();
  else NavigationService.replace('PrepayGiftPage');
}

interface NotPaidProps {
  title: string;
  result: PaymentResult;
  secondary: DockedButtonProps['secondary'];
}

/** The payment of a top-up or a gift has failed, or its result is not known yet. */
export function NotPaidPage({ title, result: { unconfirmedOrderNumber, pspCode, linkData }, secondary }: NotPaidProps) {
  const text = (name: string) => I18n.translate(`checkout_thankyou_${name}`);
  const checkAgain =
    (unconfirmedOrderNumber && (() => showOrder(unconfirmedOrderNumber))) ||
    (pspCode && linkData && (() => showReturn({ pspCode, linkData })));
  const page = checkAgain
    ? {
        outcome: 'unconfirmed',
        picture: Images.icon_splash_no_network(),
        button: { label: text('button_checkAgain'), onPress: checkAgain },
      }
    : {
        outcome: 'fail',
        picture: PageImages.checkout_fail_top(),
        button: { label: text('button_tryAgain'), onPress: tryAgain },
      };
  return (
    <Screen title={title} button={{ ...page.button, secondary }} testID={`wallet-payment-${page.outcome}`}>
      <Message
        picture={page.picture}
        heading={text(`label_${page.outcome}Header`)}
        lines={[text(`label_${page.outcome}Desc`)]}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ grows: { flexGrow: 1 } });
