import { Component } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { AppBar } from '@/ui/AppBar';
import { AppImage } from '@/ui/AppImage';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Colors, Theme } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { withCamera } from '@/ui/with-camera';
import { CodeReader } from '../scan/CodeReader';

interface Props {
  route: { params?: { callback?: (code: string) => void } };
}

interface State {
  hasCamera: boolean;
  flash: boolean;
}

/** Reads one code for the page that opened it. */
export default class BarCodeScanner extends Component<Props, State> {
  override state: State = { hasCamera: false, flash: false };

  override componentDidMount(): void {
    withCamera(() => this.setState({ hasCamera: true }));
  }

  take = (code: string): void => {
    Toast.show(I18n.translate('search_scan_label_scan_succ'), { duration: 1000 });
    const { callback } = this.props.route.params ?? {};
    if (!callback) return;
    callback(code);
    NavigationService.goBack();
  };

  override render() {
    const { hasCamera, flash } = this.state;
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
        {hasCamera && <CodeReader flash={flash} onCode={this.take} />}
        <AppBar
          showBack
          tintColor={Colors.white}
          bgColor={Colors.transparent}
          rightButtons={torch}
          style={styles.bar}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  torch: { paddingHorizontal: Theme.zeplinSize(12) },
  icon: { width: Theme.zeplinSize(15), height: Theme.zeplinSize(21) },
});
