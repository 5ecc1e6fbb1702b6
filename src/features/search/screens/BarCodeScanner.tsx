import { Component } from 'react';
import { AppState, type NativeEventSubscription, StatusBar, StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { explainRefusal } from '@/flows/permission-refusal';
import { Permissions } from '@/flows/permissions';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppBar } from '@/ui/layout/AppBar';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { CodeReader } from '../scan/CodeReader';

type Props = ScreenProps<'BarCodeScanner'>;

interface State {
  camera: 'asked' | 'allowed' | 'refused';
  flash: boolean;
}

/** Reads one code for the page that opened it. */
export default class BarCodeScanner extends Component<Props, State> {
  override state: State = { camera: 'asked', flash: false };
  comingBack?: NativeEventSubscription;

  override componentDidMount(): void {
    const open = () => this.setState({ camera: 'allowed' });
    Permissions.requestCameraPermission(open, () => {
      this.setState({ camera: 'refused' });
      explainRefusal('camera');
    });
    // The shopper may have allowed it in the settings meanwhile.
    this.comingBack = AppState.addEventListener('change', (state) => {
      if (state === 'active') Permissions.checkCameraPermission(open, null);
    });
  }

  override componentWillUnmount(): void {
    this.comingBack?.remove();
  }

  take = (code: string): void => {
    Toast.show(I18n.translate('search_scan_label_scan_succ'), { duration: 1000 });
    const { callback } = this.props.route.params ?? {};
    if (!callback) return;
    callback(code);
    NavigationService.goBack();
  };

  override render() {
    const { camera, flash } = this.state;
    const torch = (
      <CustomTouchableOpacity
        role="switch"
        aria-checked={flash}
        aria-label={I18n.translate('search_scan_button_torch')}
        hitSlop={12}
        onPress={() => this.setState({ flash: !flash })}
        style={styles.torch}
      >
        <AppImage source={flash ? Images.icon_flash_select() : Images.icon_flash()} style={styles.icon} />
      </CustomTouchableOpacity>
    );
    return (
      <View style={styles.page}>
        <StatusBar barStyle="light-content" />
        {camera === 'allowed' && <CodeReader flash={flash} onCode={this.take} />}
        {camera === 'refused' && (
          <CustomText style={styles.refused}>{I18n.translate('search_scan_label_no_camera')}</CustomText>
        )}
        <AppBar
          showBack
          tintColor={Colors.white}
          bgColor={Colors.transparent}
          rightButtons={camera === 'allowed' ? torch : undefined}
          style={styles.bar}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.black },
  refused: { padding: Spacing.large, fontSize: Typography.zeplin.font16, textAlign: 'center', color: Colors.white },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  torch: { paddingHorizontal: Theme.zeplinSize(12) },
  icon: { width: Theme.zeplinSize(15), height: Theme.zeplinSize(21) },
});
