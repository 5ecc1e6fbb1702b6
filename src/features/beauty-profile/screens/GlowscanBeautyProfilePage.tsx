/*
 * Turns the sign-in state, the chosen filter, the feature flags and the arrival of the member's
 * own products into an ordered list of section names, then renders the summary and one block for
 * each name. The placeholder stays until the profile is ready and the wait for own products is
 * over. A filter works as an inner level of navigation: while one is chosen, both back controls
 * return to 'all' instead of leaving. A pull reloads the profile first and then raises
 * `pullCount`, which remounts the sections.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { SilentErrorBoundary } from '@/ui/states/SilentErrorBoundary';
import { useIsLate, useLayoutShiftDelay } from '@/ui/states/use-layout-shift-delay';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../cards/ProfileCard';
import { useOwnProducts } from '../cards/purchases/use-own-products';
import { ProfilePlaceholder } from '../page/ProfilePlaceholder';
import { ProfileSection } from '../page/ProfileSection';
import { sectionsFor } from '../page/section-order';
import { useProfile } from '../page/use-profile';
import { useSectionScroll } from '../page/use-section-scroll';
import { useSharePicture } from '../page/use-share-picture';
import type { BeautyProfileParams } from '../routes';
import { type ActiveButton, getProfileFilters, getProfileFiltersEventLogData } from '../service/profile-filters';
import { CloudLayer, useCloudPopup } from '../summary/CloudPopup';
import { ProfilePopups, useProfilePopups } from '../summary/ProfilePopups';
import { ProfileSummary } from '../summary/ProfileSummary';

/**
 * The order decides when several flags are set: `{ isBackToHome: true, isBackToMyAccount: true }`
 * leads to Home. Without a flag just this page is popped, which shows whatever opened it.
 */
function leaveProfile({ fromDeeplink, isBackToHome, isBackToMyAccount }: BeautyProfileParams): void {
  if (fromDeeplink || isBackToHome) NavigationService.navigate('Home');
  else if (isBackToMyAccount) NavigationService.navigate('Account');
  else NavigationService.pop(1);
}

/** The member's beauty dashboard, and the hub of the beauty services. */
export default function GlowscanBeautyProfilePage({
  route: { params = {} },
}: ScreenProps<'GlowscanBeautyProfilePage'>) {
  const isMember = useAppSelector(MemberSession.isLogin);
  const load = useProfile(isMember, params.eventLabel);
  const popups = useProfilePopups(load.data);
  const cloud = useCloudPopup();
  const share = useSharePicture();
  const [hasBubble, setHasBubble] = useState(true);
  // Counts finished pulls. It goes to `useOwnProducts` and is also the React key inside each
  // section, so raising it by one starts the cards afresh.
  const [pullCount, setPullCount] = useState(0);
  // `isComing` steers the waiting below; the rest, with the `unrated` and `favourites` lists, is
  // passed to the sections as one object.
  const { isComing, ...own } = useOwnProducts(isMember, pullCount);
  // While this holds, a ready profile is still presented as loading. Own products that arrive a
  // moment later then don't push down sections that the member is already reading.
  const isHeldBack = useLayoutShiftDelay(isComing, load.status === 'ready');
  const isShown = load.status === 'ready' && !isHeldBack;
  // A list that is missing and one that is empty count alike: for `undefined` and for `[]` the
  // first argument is true. `isShown` tells the hook whether the sections are on screen yet, since
  // only then can a card come late.
  const late = {
    purchased: useIsLate(!own.unrated?.length, isShown),
    recentlyFavourited: useIsLate(!own.favourites?.length, isShown),
  };
  // This outlives a sign-out. `activeButton` ignores it for a guest, and the choice counts again
  // if the member signs in while the page is still mounted.
  const [chosenButton, setChosenButton] = useState<ActiveButton>('all');
  // Guests have no filter row with which to undo a choice.
  const activeButton = isMember ? chosenButton : 'all';
  // Computed in each render, so a sign-in or a filter changes the list at once. `!!` turns flag
  // values that may be undefined into plain booleans.
  const sections = sectionsFor({
    isMember,
    filters: getProfileFilters(activeButton),
    hasHueroom: !!BuConfigFlags.isShowBeautyProfileHueroom(),
    hasHotPicks: !!BuConfigFlags.isShowMakeupHotPicks(),
    late,
  });
  // Takes the current list, and gives the `measure` callbacks that each block needs as its
  // `onLayout`; a block without one would leave `scrollTo` with no position for it.
  const { page, measure, scrollTo } = useSectionScroll(sections);

  // Shared by the filter row and the two back controls. It scrolls to the summary because the
  // filter changes which sections stand below, and an old scroll position could end up somewhere
  // unrelated.
  function show(button: ActiveButton) {
    scrollTo('summary');
    setChosenButton(button);
  }

  // The event is sent here and not in `show`, so that returning to 'all' with a back control is
  // not logged as a menu choice.
  function filter(button: ActiveButton) {
    show(button);
    const eventLabel = getProfileFiltersEventLogData(button).param;
    FaEventLog.sendFAEventLog(FaEventName.BEAUTY_PROFILE_MENU, { eventLabel });
  }

  async function refresh() {
    // The count is raised only after this has finished, so the old cards stay mounted during the
    // reload and the new ones start with the refreshed profile.
    await load.refresh();
    setPullCount((count) => count + 1);
  }

  // One of the two results is enough for the share button. Without tagging data the value is
  // undefined, and the button is left out.
  const hasResult = load.data?.tagging?.isGlowscan || load.data?.tagging?.isFoundation;
  const isWhole = activeButton === 'all';
  // The system's back is taken over only while a filter is chosen; with 'all' it keeps its usual
  // effect.
  useSystemBack(() => show('all'), !isWhole);
  return (
    <Screen
      testID="GlowscanBeautyProfilePage"
      title={I18n.translate('myAccount_control_title_beauty')}
      back={isWhole ? 'close' : 'arrow'}
      onBack={() => (isWhole ? leaveProfile(params) : show('all'))}
      actions={hasResult ? [share.action] : []}
      ground="page"
      load={isHeldBack ? { ...load, status: 'loading' } : load}
      placeholder={<ProfilePlaceholder />}
      onRefresh={refresh}
      scrollProps={{ ref: page }}
      overlay={<ProfilePopups tagging={load.data?.tagging} popup={popups.popup} onClose={popups.close} />}
    >
      {(profile) => (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => isMember && setHasBubble(false)}
          style={styles.content}
        >
          <View onLayout={measure('summary')}>
            {/* Only the summary is shared: the cards below show what the member has bought. */}
            <View ref={share.content} collapsable={false} style={styles.shared}>
              <ProfileSummary
                tagging={profile.tagging}
                hasBubble={hasBubble && isMember}
                onEntry={popups.pressEntry}
                onCloud={cloud.show}
              />
            </View>
            {profile.isIncomplete && (
              <ProfileCard>
                <LoadFailed isFault={profile.isFault} onRetry={load.reload} />
              </ProfileCard>
            )}
          </View>
          {sections.map((name) => (
            <View key={name} testID={`beautyProfile-${name}`} onLayout={measure(name)}>
              {/* Most cards load their data when they mount: a pull remounts them. */}
              <SilentErrorBoundary key={pullCount}>
                <ProfileSection
                  {...{ name, profile, own, isMember, activeButton }}
                  onFilter={filter}
                  onScrollTo={scrollTo}
                />
              </SilentErrorBoundary>
            </View>
          ))}
          {cloud.isVisible && <CloudLayer fadeAnim={cloud.fadeAnim} onPress={cloud.hide} />}
        </Pressable>
      )}
    </Screen>
  );
}

/**
 * `shared` has a ground of its own because the picture is taken of that view alone, without the
 * page behind it.
 */
const styles = StyleSheet.create({
  shared: { backgroundColor: Palette.page },
  content: { paddingBottom: Spacing.larger, cursor: 'auto', outlineWidth: 0 },
});
