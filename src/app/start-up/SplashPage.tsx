import { StackActions } from '@react-navigation/native';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { FaTracker } from '@/analytics/fa-tracker';
import { PerfTraceName, traceEventStop } from '@/analytics/perf-trace-name';
import { BuildConfig } from '@/config/build/build-config';
import { marketFacts } from '@/config/market-facts';
import { fetchScreens } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession, MemberType } from '@/session/member-session';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import { AppStatusTypes, setAppStatus } from './app-status';
import { openShop } from './open-shop';
import { ShowQRButton } from './splash/ShowQRButton';
import { AppLoadingA, SplashLoopAnimation } from './splash/SplashMotion';
import { claimStartRun, type StartRun } from './start-run';

type Props = ScreenProps<'SplashPage'>;

interface State {
  /** Seconds since the shop was found open. */
  timer: number;
  afterAnimation: boolean;
  steps: string[];
}

const memberCard = 'orvelleCardQRCodePage';

function hasMemberCard(): boolean {
  const isMember = MemberSession.isLogin() && MemberSession.getMemberType() !== MemberType.eshopper;
  return isMember && MemberSession.getUserProfile() !== null;
}

/** The first screen: shows the shop's logo while the start runs, then opens the screen that the start chose. */
export class SplashPage extends Component<Props, State> {
  override state: State = { timer: 0, afterAnimation: false, steps: [] };
  clock?: ReturnType<typeof setInterval>;
  stopListening?: () => void;
  isCardOpen = false;
  isLeaving = false;
  /** Only the newest start of this page may navigate. */
  run?: StartRun;

  override componentDidMount(): void {
    setAppStatus(AppStatusTypes.initing);
    this.stopListening = this.props.navigation.addListener('focus', () => {
      // The member card, which covered this page, has interrupted the start.
      if (this.isCardOpen) this.start();
    });
    this.start();
  }

  override componentWillUnmount(): void {
    traceEventStop(PerfTraceName.SPLASH_PAGE_START);
    this.run?.giveUp();
    clearInterval(this.clock);
    this.stopListening?.();
  }

  async start(): Promise<void> {
    this.isCardOpen = false;
    this.run?.giveUp();
    const run = claimStartRun();
    this.run = run;
    for (const step of run.steps) this.showStep(step);
    run.onStep = this.showStep;
    const next = await run.destination;
    if (!next) return;
    this.isLeaving = true;
    if (next.route === 'Main') return openShop();
    // Fetched before navigating, so that no empty page shows in between.
    await fetchScreens(next.route);
    // Uses the page's own navigation: a start without a connection ends before the navigation service is ready.
    if (run.isInFront()) this.props.navigation.dispatch(StackActions.replace(next.route, next.params));
  }

  showStep = (step: string): void => {
    this.setState(({ steps }) => ({ steps: [...steps, `start ${step}`] }));
    if (step === 'getAppConfigList') {
      clearInterval(this.clock);
      this.clock = setInterval(() => this.setState(({ timer }) => ({ timer: timer + 1 })), 1000);
    }
  };

  showMemberCard = (): void => {
    if (this.isLeaving) return;
    this.isCardOpen = true;
    FaTracker.sendFaSeen(FAScreenNameNPageTypes.splash_screen_registermembercardpopup);
    FaEventLog.sendFAEventLog(FaEventName.SPLASH_SCREEN_OPEN_QRCODE);
    NavigationService.navigate(memberCard, { isFromSplash: true });
  };

  renderPicture() {
    const { timer, afterAnimation } = this.state;
    const isTw = Boolean(marketFacts().hasOwnSplash);
    if (timer > 2) {
      const picture = isTw ? Images.splash_tw_202311() : Images.splash_202311();
      return (
        <View nativeID="tti_complete" style={StyleSheet.absoluteFill}>
          <AppImage source={picture} style={styles.picture} resizeMode="cover" />
        </View>
      );
    }
    if (afterAnimation) return <SplashLoopAnimation isTw={isTw} />;
    return <AppLoadingA isTw={isTw} onAnimationFinish={this.endIntro} />;
  }

  endIntro = (): void => this.setState({ afterAnimation: true });

  override render() {
    const { timer, afterAnimation, steps } = this.state;
    const isTracing = BuildConfig.isTraced() && timer <= 2 && !afterAnimation;
    return (
      <View style={styles.page}>
        {this.renderPicture()}
        {isTracing && <CustomText style={styles.steps}>{['SIT Debug log:', ...steps].join('\n')}</CustomText>}
        {!isTracing && hasMemberCard() && <ShowQRButton onPress={this.showMemberCard} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary },
  picture: { flex: 1 },
  steps: { position: 'absolute', top: Spacing.extraLarge, left: Spacing.base },
});
