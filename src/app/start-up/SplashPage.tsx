import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FaTracker } from '@/analytics/fa-tracker';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { PerfTraceName, traceEventStart } from '@/analytics/perf-trace-name';
import { RegionService } from '@/config/region-service';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { StoreActions } from '@/store/store/actions';
import { AppImage } from '@/ui/AppImage';
import { Colors } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { store } from '../store';
import { AppStatusTypes, setAppStatus } from './app-status';
import { startUp } from './start-up';
import { goToMain, startUpServices } from './start-up-services';

/** The first screen: shows the shop's picture while the start runs, and hands over to the screen it ends in. */
export class SplashPage extends Component {
  override componentDidMount(): void {
    InsiderTracker.setMemberProfileCustomAttribute();
    FaTracker.setSelectionLog(FaEventName.MEMBER_TYPE, { [FaEventName.MEMBER_TYPE]: MemberSession.getMemberType() });
    FaEventLog.sentAppOpen();
    setAppStatus(AppStatusTypes.initing);
    // The test builds for all markets keep the market that was chosen.
    const market = RegionService.getRegion();
    if (market) store.dispatch(StoreActions.setRegion(market));
    InsiderTracker.resumeInsider();
    traceEventStart(PerfTraceName.SPLASH_PAGE_START);
    traceEventStart(PerfTraceName.APP_START_TO_HOME);
    this.start();
  }

  async start(): Promise<void> {
    const next = await startUp(startUpServices);
    if (next?.route === 'Main') goToMain();
    else if (next) NavigationService.replace(next.route, next.params);
  }

  override render() {
    const isTaiwan = RegionService.getRegion() === 'tvytw';
    const picture = isTaiwan ? Images.splash_tw_202311() : Images.splash_202311();
    return (
      <View style={styles.page}>
        <AppImage source={picture} style={styles.picture} resizeMode="cover" />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary },
  picture: { flex: 1 },
});
