import { Component, type ComponentProps, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { Permissions } from '@/flows/permissions';
import { fetchScreens } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { WelcomePage } from '@/records/app-config';
import type { RootState } from '@/store/root-reducer';
import { BottomButton, useBottomButtonHeight } from '@/ui/buttons/BottomButton';
import { Pager, type PagerHandle } from '@/ui/layout/Pager';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { agreeTo, setTermsShowing } from '../agreement';
import { brightButton, Poster } from '../Poster';
import { setUpNotifications } from '../set-up-notifications';

const connector = connect(({ app, store }: RootState) => ({ list: app.welcomePageList, region: store.region }));

type Props = ScreenProps<'Welcome'> & ConnectedProps<typeof connector>;

/** The last page, after those that ask for notifications and for the location. */
const signUpPage = 2;

const goToMain = (signIn: boolean) =>
  NavigationService.reset({ index: 0, routes: [{ name: 'Main', params: { signIn } }] });

/** The dots of the pages are above the button. */
function Pages(props: ComponentProps<typeof Pager>) {
  const bottom = useBottomButtonHeight();
  return <Pager {...props} dotsStyle={[styles.dots, { bottom }]} />;
}

/** The end of a first launch: the terms, two permissions, and the offer to become a member. */
class Welcome extends Component<Props, { page: number; height: number }> {
  override state = { page: 0, height: Theme.deviceHeight };
  pages: WelcomePage[] = Array.isArray(this.props.list) ? this.props.list.slice(0, signUpPage + 1) : [];
  pager = createRef<PagerHandle>();
  /** Each permission is requested once, however often the shopper passes its page. */
  agreement?: Promise<void>;
  hasAskedForLocation = false;

  override componentDidMount(): void {
    if (this.pages.length === 0) {
      goToMain(false);
      return;
    }
    setTermsShowing(true);
    fetchScreens('Home');
  }

  override componentWillUnmount(): void {
    setTermsShowing(false);
  }

  agree(): Promise<void> {
    this.agreement ??= agreeTo(this.props.route.params?.termsData).then(() =>
      Permissions.requestNotificationPermission(
        () => setUpNotifications(true),
        () => setUpNotifications(false),
      ),
    );
    return this.agreement;
  }

  /** A browser's dialog can be left unanswered: a second press continues without waiting for it. */
  async askForLocation(): Promise<void> {
    if (this.hasAskedForLocation) return;
    this.hasAskedForLocation = true;
    await Permissions.requestLocationPermission(InsiderTracker.startTrackingGeofence, null, false, true, true);
  }

  next = async (): Promise<void> => {
    const { page } = this.state;
    await (page === 0 ? this.agree() : this.askForLocation());
    // The shopper may have swiped on in the meantime, or left.
    if (!this.pager.current || page !== this.state.page) return;
    if (page === this.pages.length - 1) goToMain(false);
    else this.pager.current.turnTo(page + 1);
  };

  /** Swiping past a page requests the same permission as its button. */
  onPageChange = async (page: number): Promise<void> => {
    this.setState({ page });
    if (page > 0) await this.agree();
    if (page === signUpPage) this.askForLocation();
  };

  renderButtons() {
    if (this.state.page < signUpPage) {
      const label = I18n.translate('welcome_button_next');
      return <BottomButton {...brightButton} label={label} testId={TestIds.buttonNext} onPress={this.next} />;
    }
    return (
      <BottomButton
        secondary={{
          label: I18n.translate('welcome_button_notNow'),
          testId: TestIds.buttonNotNow,
          onPress: () => goToMain(false),
        }}
        label={I18n.translate('welcome_button_signUpLogin')}
        testId={TestIds.buttonSignUp}
        onPress={() => goToMain(true)}
      />
    );
  }

  override render() {
    if (this.pages.length === 0) return null;
    const { page, height } = this.state;
    const promotion = marketFacts(this.props.region).hasOwnWelcomePromotion
      ? Images.welcome_promotion_th()
      : Images.welcome_promotion();
    const pictures = [Images.welcome_notification(), Images.welcome_location(), promotion];
    return (
      <View style={styles.page} onLayout={({ nativeEvent }) => this.setState({ height: nativeEvent.layout.height })}>
        <Pages
          ref={this.pager}
          onPageChange={this.onPageChange}
          dotColor={page === signUpPage ? Colors.black : Colors.white}
          style={styles.page}
        >
          {pictures.slice(0, this.pages.length).map((own, index) => (
            <Poster
              // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its position
              key={index}
              image={this.pages[index]?.image}
              own={own}
              html={this.pages[index]?.content ?? ''}
              label={I18n.translate('welcome_label_title')}
              isLight={index === signUpPage}
              foot={Spacing.largest}
              style={{ height }}
            />
          ))}
        </Pages>
        {this.renderButtons()}
      </View>
    );
  }
}

export default connector(Welcome);

const styles = StyleSheet.create({
  page: { flex: 1 },
  dots: { position: 'absolute', left: 0, right: 0 },
});
