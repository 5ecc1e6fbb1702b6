/*
 * Loads one seasonal-colour result from the route parameters and builds the whole page from its
 * `seasonalResult` string. That season picks the title, the season section, the recommendations
 * and the suggested colours, while the two product lists read their codes straight from the loaded
 * data. Without a season the page counts as empty and the login popup stays away. The sign-in
 * state is part of the loading key, so a change of it leads to another request.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { LoginPopup, shareAction } from '@/features/skin-analysis';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { askToSignIn } from '@/navigation/sign-in';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Recommendation, recommendationTypes, SuggestedColours } from '../hueroom/Advice';
import { ProductListBP } from '../hueroom/ProductListBP';
import { Purchaseoffer } from '../hueroom/Purchaseoffer';
import { SeasonSection } from '../hueroom/SeasonSection';
import { loadSeasonalColor, seasonText } from '../hueroom/season';
import { messageOrCode, say } from '../page/catalogue';
import { fourSeasons } from '../sections/four-seasons';
import { showHueroomDetails } from '../sections/hueroom-page';

/** The result of a Hueroom session: the shopper's season, what suits it, and products in its colours. */
export default function GlowscanBeautyProfileHueroomPage({ route }: ScreenProps<'GlowscanBeautyProfileHueroomPage'>) {
  // A route opened without parameters still gives an object here, so the later reads of
  // `analysisId` and `seasonalColor` cannot throw.
  const params = route.params ?? {};
  const { fromDeeplink = false } = params;
  const isLoggedIn = useAppSelector(MemberSession.isLogin);
  // Requested again after a sign-in: the middleware then knows to whose profile the result belongs.
  const load = useLoad(() => loadSeasonalColor(params), `${isLoggedIn} ${params.analysisId}`);
  // The function form reads the flag on mount only. After that the value changes just once, to
  // false through `popupCallback`, so a closed popup stays closed while the page is mounted.
  const [hasPopup, setHasPopup] = useState(() => BuConfigFlags.isEnableLoginPopupSeasonalColor());
  // No data and data without a season both become one falsy value, which the popup and `isEmpty`
  // then test in the same way.
  const season = load.data?.seasonalResult ?? '';
  // `fromDeeplink` is handed on, because the profile page reads it to decide that closing leads to
  // Home.
  const openProfile = () => NavigationService.navigate('GlowscanBeautyProfilePage', { fromDeeplink });

  // A guest is only sent to sign in by this press. A member whose route carries `seasonalColor`,
  // as when the profile's season card pushed this page, goes back; with just an `analysisId` the
  // profile is opened instead.
  function followPopup() {
    if (!isLoggedIn) askToSignIn(null);
    else if (params.seasonalColor) NavigationService.goBack();
    else openProfile();
  }

  return (
    <Screen
      title={seasonText(season, 'TITLE') || MessageCatalogue.getMessage('BP.HUEROOM_TITLE')}
      onBack={fromDeeplink ? openProfile : undefined}
      actions={[shareAction('BEAUTY_PROFILE')]}
      header={
        hasPopup &&
        !!season && (
          <LoginPopup
            isLoggedIn={isLoggedIn}
            popupCallback={() => setHasPopup(false)}
            afterLoginToPage="GlowscanBeautyProfileHueroomPage"
            onFollow={followPopup}
          />
        )
      }
      load={load}
      isEmpty={!season}
      empty={{
        picture: fourSeasons,
        title: I18n.translate('profileCards_noSeason'),
        text: say('BP.HUEROOM_DESC_NEVER_DO'),
        button: { label: messageOrCode('BP.HUEROOM_MORE_DETAIL_NEVER_DO'), onPress: showHueroomDetails },
      }}
      ground="page"
      contentStyle={styles.content}
    >
      <SeasonSection season={season} />
      {recommendationTypes.map((type) => (
        <Recommendation key={type} season={season} type={type} />
      ))}
      <SuggestedColours season={season} />
      <ProductListBP
        title={I18n.translate('profileCards_eyesAndCheeks')}
        productCodeList={load.data?.eyeCheeks?.productCodeList}
      />
      <ProductListBP title={I18n.translate('profileCards_lips')} productCodeList={load.data?.lips?.productCodeList} />
      <Purchaseoffer />
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: Spacing.larger } });
