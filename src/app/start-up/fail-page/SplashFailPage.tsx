import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { messageOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { blockBack } from '@/navigation/block-back';
import {
  ALL_PAGE_FAIL_TYPE_NO_NETWORK,
  SPLASH_FAIL_PAGE_TYPE_API_ERROR,
  SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE,
  SPLASH_FAIL_PAGE_TYPE_MAINTENANCE,
  SPLASH_FAIL_PAGE_TYPE_NO_NETWORK,
  SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE,
} from '@/navigation/fail-page-types';
import type { ScreenProps } from '@/navigation/routes';
import { NetworkStatus } from '@/platform/connectivity';
import { openAddress } from '@/platform/open-address';
import { useShopChanges } from '@/session/use-shop-changes';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { DockedButton } from '@/ui/buttons/DockedButton';
import { useBusy } from '@/ui/buttons/use-busy';
import { TopSafeArea } from '@/ui/layout/SafeArea';
import { useBottomInset, useTopInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { AppLoadingB } from '@/ui/states/AnimatedLoading';
import { lazyComponent } from '@/ui/states/lazy-component';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { FailPageParams } from '../../navigation/routes';
import { AppStatusTypes, setAppStatus } from '../app-status';
import { useIsMemberKept } from '../forget-member';
import { checkMaintenance } from '../maintenance';
import { declineUpdate } from '../open-shop';
import { failPageContent } from './fail-page-content';
import { memberCard } from './member-card';
import { updateApp } from './update-app';

/** Only members need the code that draws QR codes; it is fetched while there is a connection. */
export const fetchMemberCard = () => import('./MemberCard');
const MemberCard = lazyComponent(fetchMemberCard, AppLoadingB);

/** Pages that close when the middleware answers again and says that the shop is open. */
const closedPages = [
  SPLASH_FAIL_PAGE_TYPE_NO_NETWORK,
  SPLASH_FAIL_PAGE_TYPE_API_ERROR,
  SPLASH_FAIL_PAGE_TYPE_MAINTENANCE,
];
const updatePages = [SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE, SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE];

/** Runs until the shop can go on. The overlay closes by itself when the device reports a connection. */
async function tryAgain(pageType: string): Promise<void> {
  if (pageType === ALL_PAGE_FAIL_TYPE_NO_NETWORK) {
    const isConnected = await NetworkStatus.checkAgain();
    if (!isConnected) Toast.show(I18n.translate('splash_failPage_label_noConnection'));
    return;
  }
  try {
    await checkMaintenance();
  } catch (error) {
    Dialogs.showApiError(messageOf(error));
  }
}

/** Either a screen, or an overlay that gets its parameters as props. */
type Props = Partial<ScreenProps<'SplashFailPage'> & FailPageParams>;

/**
 * Shown in place of the app while it cannot go on. It is a route, and also an overlay while the connection is lost:
 * then it covers any fail page of the route, which shows again afterwards.
 */
export function SplashFailPage({ navigation, route, ...given }: Props) {
  // An update page takes its texts from the backend's, which it loads.
  useShopChanges();
  const isMemberKept = useIsMemberKept();
  const maintenanceInfo = useAppSelector(({ app }) => app.maintenanceInfo);
  const parameters = { pageType: '', ...(route?.params ?? given) };
  const { pageType, optionalVersion, leadsBack } = parameters;
  const isUpdate = updatePages.includes(pageType);
  const [retry, isTrying] = useBusy(() => tryAgain(pageType));

  useEffect(() => InsiderTracker.sendEvent('splash_fail_page'), []);
  useEffect(() => {
    if (!navigation) return undefined;
    setAppStatus(closedPages.includes(pageType) ? AppStatusTypes.initing_maintenance : AppStatusTypes.initing);
    return blockBack(navigation);
  }, [navigation, pageType]);
  useEffect(() => {
    if (!isUpdate) return;
    dispatch(AppConfigActions.getAppMsgList());
    dispatch(AppConfigActions.getAppTranslation());
  }, [isUpdate]);
  const onConnection = useEffectEvent((isConnected: boolean) => isConnected && retry());
  useEffect(() => {
    if (pageType === SPLASH_FAIL_PAGE_TYPE_NO_NETWORK) return NetworkStatus.onChange((is) => onConnection(is));
  }, [pageType]);

  const press = () => {
    const landing = pageType === SPLASH_FAIL_PAGE_TYPE_MAINTENANCE && maintenanceInfo?.landing;
    if (isUpdate) updateApp(parameters);
    else if (landing) openAddress(landing);
    else retry();
  };
  const decline = {
    label: I18n.translate(leadsBack ? 'general_dismiss' : 'splash_failPage_button_goToHome'),
    onPress: () => declineUpdate(optionalVersion),
  };
  const content = failPageContent(pageType, maintenanceInfo);
  const card = isMemberKept ? memberCard() : undefined;
  const height = useWindowDimensions().height - useTopInset() - useBottomInset();
  // The code needs the room of a short screen. On its side a phone has some beside the texts.
  const hasPictures = !card || height > zeplinSize(750);
  const isFlat = card && height < zeplinSize(420);
  // The texts, the member's number and the button take the rest.
  const room = height - (isFlat ? 112 + zeplinSize(20) : 150 + zeplinSize(100));
  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <TopSafeArea />
      <ScrollView contentContainerStyle={[styles.content, isFlat && styles.row]}>
        <View style={styles.texts}>
          {hasPictures && (
            <AppImage
              source={content.picture}
              style={card ? styles.smallPicture : styles.picture}
              resizeMode="contain"
            />
          )}
          <CustomText role="heading" style={styles.title}>
            {content.title}
          </CustomText>
          <CustomText style={styles.description}>{content.description}</CustomText>
        </View>
        {card && <MemberCard {...card} hasPicture={hasPictures} room={room} />}
      </ScrollView>
      {content.button !== '' && (
        <DockedButton
          label={content.button}
          onPress={press}
          disabled={isTrying}
          secondary={pageType === SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE ? decline : undefined}
        />
      )}
    </View>
  );
}

const { zeplinSize } = Theme;
const line = { marginHorizontal: zeplinSize(32), textAlign: 'center' } as const;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: Spacing.base },
  row: { flexDirection: 'row', paddingRight: Spacing.base },
  texts: { flexShrink: 1, alignItems: 'center' },
  picture: { width: zeplinSize(220), height: zeplinSize(176), marginBottom: Spacing.small },
  smallPicture: { width: zeplinSize(120), height: zeplinSize(96) },
  title: {
    ...line,
    marginTop: Spacing.small,
    fontSize: Typography.zeplin.font20,
    fontFamily: Typography.fontFamily.medium,
  },
  description: {
    ...line,
    marginTop: Spacing.smaller,
    marginBottom: Spacing.larger,
    fontSize: Typography.zeplin.font14,
    lineHeight: Typography.zeplin.font14 * 1.5,
    color: Colors.brownishGrey,
  },
});
