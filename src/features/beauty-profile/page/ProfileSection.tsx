import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { useAppSelector } from '@/store/use-app-selector';
import { Palette } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../cards/ProfileCard';
import type { OwnProducts } from '../cards/purchases/use-own-products';
import { cards } from '../cards/rows';
import { CapsuleRow } from '../sections/CapsuleRow';
import { GuestBlock } from '../sections/GuestBlock';
import { HueroomSection } from '../sections/HueroomSection';
import { MyConcernsSection } from '../sections/MyConcernsSection';
import { ProfileFilterButtonRow } from '../sections/ProfileFilterButtonRow';
import { SkincareSteps } from '../sections/SkincareSteps';
import type { ActiveButton } from '../service/profile-filters';
import { CataloguePicture } from './CataloguePicture';
import type { Profile } from './load-profile';
import type { SectionName } from './section-order';

/** The ground of the beauty tips, in the colour of the weather. */
const BeautyTipsPanel = ({ theme, children }: { theme: number | undefined; children: ReactNode }) => (
  <ProfileCard style={{ backgroundColor: MessageCatalogue.getHeader(`BP_TIPS_BG_${theme}`) || Palette.surface }}>
    <CataloguePicture code={`BP_WEATHER_BG_${theme}`} style={styles.sky} />
    {children}
  </ProfileCard>
);

const CROWN_CATEGORIES = 'frontend.beauty.profile.makeupHotPicks.crownCategories';

interface Props {
  name: SectionName;
  profile: Profile;
  own: OwnProducts;
  isMember: boolean;
  activeButton: ActiveButton;
  onFilter: (button: ActiveButton) => void;
  onScrollTo: (section: SectionName) => void;
}

/** Draws a section by its name: one of the page's own, or a card. */
export function ProfileSection({ name, profile, own, isMember, activeButton, onFilter, onScrollTo }: Props) {
  const { tagging } = profile;
  const configuration = useAppSelector(({ appData }) => appData.configurationListWsDTO?.configuration);
  const crownCategories = String(configuration?.find(({ key }) => key === CROWN_CATEGORIES)?.value ?? '');
  switch (name) {
    case 'capsules':
      return <CapsuleRow tagging={tagging} isMember={isMember} onScrollTo={onScrollTo} />;
    case 'filterRow':
      return <ProfileFilterButtonRow activeButton={activeButton} didTapButton={onFilter} />;
    case 'guestBlock':
      return <GuestBlock weatherTheme={tagging?.weather?.theme} />;
    case 'myConcerns':
      return <MyConcernsSection allConcern={profile.allConcern} />;
    case 'hueroom':
      return <HueroomSection previewProducts={profile.previewProducts ?? []} />;
    case 'steps':
      return <SkincareSteps routine={tagging?.routine?.glowscanRoutine} />;
    default: {
      const Card = cards[name];
      const card = <Card tagging={tagging} own={own} crownCategories={crownCategories} />;
      if (name !== 'beautyTips') return card;
      return tagging?.weather && <BeautyTipsPanel theme={tagging.weather.theme}>{card}</BeautyTipsPanel>;
    }
  }
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', top: 0, right: 0, width: 160, height: 120 },
});
