import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { backendUrl } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { blockBack } from '@/navigation/block-back';
import type { ScreenProps } from '@/navigation/routes';
import { BottomButton } from '@/ui/buttons/BottomButton';
import { Images } from '@/ui/pictures/images';
import { agreeTo, setTermsShowing } from '../agreement';
import { brightButton, Poster } from '../Poster';

type Props = ScreenProps<'TermsAgreement'>;

const link = (path: string, name: string) => `<a href="${backendUrl('webShop')}${path}">${name}</a>`;

const builtInTerms = () =>
  '<p>You can manage your notification in your account settings. By clicking ‘Next’, you agree to our ' +
  `${link('/terms-conditions', 'Terms of Use')} and that your personal data will be processed under out ` +
  `${link('/privacy-policy', 'Privacy Policy')}.</p>`;

/** Terms that have changed since the shopper accepted them. They must be accepted again to continue. */
export default class TermsAgreement extends Component<Props> {
  allowBack?: () => void;
  hasAgreed = false;

  override componentDidMount(): void {
    setTermsShowing(true);
    this.allowBack = blockBack(this.props.navigation);
  }

  override componentWillUnmount(): void {
    setTermsShowing(false);
    this.allowBack?.();
  }

  agree = async (): Promise<void> => {
    if (this.hasAgreed) return;
    this.hasAgreed = true;
    const { data, callback } = this.props.route.params;
    await agreeTo(data);
    // A refusal may have replaced this page with the fail page.
    if (this.props.navigation.isFocused()) callback?.();
    else this.hasAgreed = false;
  };

  override render() {
    const { image, value, buttonLabel } = this.props.route.params.data ?? {};
    return (
      <View style={styles.page}>
        <Poster
          image={image}
          own={Images.terms_agreement()}
          html={value || builtInTerms()}
          label={I18n.translate('welcome_label_terms')}
          style={styles.page}
        />
        <BottomButton
          {...brightButton}
          label={buttonLabel || I18n.translate('welcome_button_next')}
          onPress={this.agree}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
