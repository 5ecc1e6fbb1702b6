import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { FaTracker } from '@/analytics/fa-tracker';
import { BuildConfig } from '@/config/build/build-config';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession, MemberType } from '@/session/member-session';
import { useOnUncovered } from '@/ui/layout/use-on-return';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import { AppStatusTypes, setAppStatus } from './app-status';
import { useIsMemberKept } from './forget-member';
import { ShowQRButton } from './splash/ShowQRButton';
import { AppLoadingA, SplashLoopAnimation } from './splash/SplashMotion';
import { useStartRun } from './use-start-run';

const memberCard = 'orvelleCardQRCodePage';

/** The animations run for so long once the shop is found open, in milliseconds. The last picture then stays. */
const MOVES_FOR = 3000;

function hasMemberCard(): boolean {
  const isMember = MemberSession.isLogin() && MemberSession.getMemberType() !== MemberType.eshopper;
  return isMember && MemberSession.getUserProfile() !== null;
}

/** The first screen: shows the shop's logo while the start runs, then opens the screen that the start chose. */
export function SplashPage({ navigation }: ScreenProps<'SplashPage'>) {
  useEffect(() => setAppStatus(AppStatusTypes.initing), []);
  const { steps, start, isLeaving } = useStartRun(navigation);
  const isMemberKept = useIsMemberKept();
  const [hasOpened, setOpened] = useState(false);
  const [isStill, setStill] = useState(false);
  const isShopOpen = steps.includes('getAppConfigList');
  useEffect(() => {
    if (!isShopOpen) return undefined;
    const timer = setTimeout(() => setStill(true), MOVES_FOR);
    return () => clearTimeout(timer);
  }, [isShopOpen]);

  const showMemberCard = () => {
    if (isLeaving()) return;
    FaTracker.sendFaSeen(FAScreenNameNPageTypes.splash_screen_registermembercardpopup);
    FaEventLog.sendFAEventLog(FaEventName.SPLASH_SCREEN_OPEN_QRCODE);
    NavigationService.navigate(memberCard, { isFromSplash: true });
  };
  // What covered this page, such as the member card, has interrupted the start.
  useOnUncovered(start);

  const isTracing = BuildConfig.isTraced() && !isStill && !hasOpened;
  const trace = ['SIT Debug log:', ...steps.map((step) => `start ${step}`)].join('\n');
  return (
    <View style={styles.page}>
      <Logo isStill={isStill} hasOpened={hasOpened} onOpened={() => setOpened(true)} />
      {isTracing && <CustomText style={styles.steps}>{trace}</CustomText>}
      {!isTracing && isMemberKept && hasMemberCard() && <ShowQRButton onPress={showMemberCard} />}
    </View>
  );
}

interface LogoProps {
  isStill: boolean;
  /** The opening animation has ended. */
  hasOpened: boolean;
  onOpened: () => void;
}

function Logo({ isStill, hasOpened, onOpened }: LogoProps) {
  const isTw = Boolean(marketFacts().hasOwnSplash);
  if (isStill) {
    const picture = isTw ? Images.splash_tw_202311() : Images.splash_202311();
    return (
      <View nativeID="tti_complete" style={StyleSheet.absoluteFill}>
        <AppImage source={picture} style={styles.picture} resizeMode="cover" />
      </View>
    );
  }
  if (hasOpened) return <SplashLoopAnimation isTw={isTw} />;
  return <AppLoadingA isTw={isTw} onAnimationFinish={onOpened} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary },
  picture: { flex: 1 },
  steps: { position: 'absolute', top: Spacing.extraLarge, left: Spacing.base },
});
