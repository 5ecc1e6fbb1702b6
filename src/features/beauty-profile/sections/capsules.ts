import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { GlowscanTaggingData, SeasonalColor } from '@/records/beauty-profile';
import { messageOrCode, say } from '../page/catalogue';
import type { SectionName } from '../page/section-order';

/** The way to one beauty service. */
interface Capsule {
  /** Where a member's press scrolls to. */
  section: SectionName;
  /** A guest's press. */
  open: () => void;
  /** Catalogue codes of pictures. */
  background: string;
  icon?: string;
  caption: string;
  color?: string;
  isCompleted?: boolean;
}

type Tabs = NonNullable<GlowscanTaggingData['tab']>;

const pushFromCapsule = true;

const lab = ({ glowscanTab }: Tabs): Capsule => ({
  section: 'glowscanLab',
  open: () => NavigationService.push('SkinAnalyzerPage', { pushFromCapsule, fromBeautyProfile: true }),
  ...(glowscanTab
    ? { background: 'BP_GLOWSCAN_BG', caption: messageOrCode('BP_GLOWSCAN_LAB_COMPLETED'), isCompleted: true }
    : {
        background: 'BP_GLOWSCAN_BG_NO_RESULT',
        caption: say('BP_GET_YOUR_SELFIE_SKIN_ANALYSIS', I18n.translate('beautyProfile_lab_invitation')),
      }),
});

const foundation = ({ foundationTab }: Tabs): Capsule => ({
  section: 'foundationFinder',
  open: () =>
    NavigationService.push('ModifaceLandingPage', {
      foundation: true,
      pushFromCapsule,
      eventLabel: 'BeautyProfile_first',
    }),
  ...(foundationTab?.lastUpdated
    ? { background: 'BP_FF_BG', caption: messageOrCode('BP_FF_FIND_COMPLETED'), isCompleted: true }
    : {
        background: 'BP_FF_BG_NO_RESULT',
        caption: say('BP_BEFORE_LOGIN_FF_DESC', I18n.translate('beautyProfile_foundation_invitation')),
      }),
});

const routine = ({ glowscanTab }: Tabs): Capsule => ({
  section: 'steps',
  open: () => NavigationService.push('GlowscanBeautyProfileGlowscanRoutinePage', { pushFromCapsule }),
  background: glowscanTab ? 'BP_GLOWSCAN_ROUTINE_BG' : 'BP_GLOWSCAN_ROUTINE_BG_NO_RESULT',
  caption: say('BP_SKINCARE_ROUTINE'),
});

function tintly({ tintlyTab }: Tabs): Capsule {
  const state = tintlyTab && tintlyTab.event !== null ? 'WITH_RESULT' : 'NO_RESULT';
  return {
    section: 'tintly',
    open: () =>
      NavigationService.push('ModifaceLandingPage', { tintly: true, pushFromCapsule, fromBeautyProfile: true }),
    background: `BP_TINTLY_BG_${state}`,
    icon: `BP_TINTLY_ICON_${state}`,
    caption: say(`BP_TINTLY_DESCRIPTION_${state}`).replace('{R1}', String(tintlyTab?.recentViewProductsCount ?? 0)),
    color: '#D3186A',
  };
}

function hueroom(seasonalColor: SeasonalColor | undefined): Capsule {
  const state = seasonalColor?.seasonalResult ?? 'NO_RESULT';
  const caption = say(`BP_HUEROOM_TITLE_${state}`);
  return {
    section: 'hueroom',
    open() {
      const url = say('BP_HUEROOM_NO_LOGIN_URL');
      if (/^(https?|ftp):\/\//.test(url))
        NavigationService.push('Webview', { url, title: say('BP.HUEROOM_TITLE', 'My Hueroom'), pushFromCapsule });
    },
    background: `BP_HUEROOM_BG_${state}`,
    icon: `BP_HUEROOM_CAPSULE_${state}`,
    caption: seasonalColor ? caption.replace(/\s/g, '\n') : caption,
  };
}

/** The capsules in their order. Guests have neither tabs nor a season. */
export const capsulesOf = (tabs: Tabs = {}, seasonalColor?: SeasonalColor): Capsule[] => [
  lab(tabs),
  foundation(tabs),
  routine(tabs),
  ...(BuConfigFlags.isShowBeautyProfileTintlyCapsule() ? [tintly(tabs)] : []),
  ...(BuConfigFlags.isShowSeasonalColorCapsule() ? [hueroom(seasonalColor)] : []),
];
