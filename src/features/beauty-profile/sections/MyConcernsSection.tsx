import { Text } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import { wordSeparator } from '@/config/language/punctuation';
import { NavigationService } from '@/navigation/navigation-service';
import type { BeautyProfileConcernGroup } from '@/records/beauty-profile';
import { useAppSelector } from '@/store/use-app-selector';
import { ChipGroup } from '@/ui/inputs/Chip';
import { CustomText } from '@/ui/text/CustomText';
import { systemFont } from '@/ui/text/system-font';
import { Typography } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../cards/ProfileCard';
import { ConcernChip } from '../concerns/ConcernChip';
import { say } from '../page/catalogue';

const regular = { fontFamily: Typography.fontFamily.regular, fontWeight: '400' } as const;

/** What the member has chosen. It follows the store, so a saved change shows at once. */
export function MyConcernsSection({ allConcern }: { allConcern: BeautyProfileConcernGroup[] | undefined }) {
  const my = say('BP_MY_TITLE', I18n.translate('beautyProfile_concerns_title_start'));
  const myConcern = useAppSelector(({ glowscan }) => glowscan.myConcern);
  const concerns = Object.values(myConcern ?? {});
  function edit() {
    NavigationService.push('GlowscanBeautyProfileMyConcernsPage', { allConcern });
    FaEventLog.sendFAEventLog('at_bp_myconcerns_edit');
  }
  return (
    <ProfileCard
      title={
        <>
          <Text allowFontScaling={false} style={[regular, systemFont(regular, my)]}>
            {my}
          </Text>
          {wordSeparator()}
          {say('BP_CONCERNS_TITLE', I18n.translate('beautyProfile_concerns_title_end'))}
        </>
      }
      action={{ label: say('BP_EDIT', I18n.translate('general_edit')), onPress: edit }}
    >
      {concerns.length > 0 && (
        <ChipGroup>
          {concerns.map((concern) => (
            <ConcernChip key={concern.id} concern={concern} />
          ))}
        </ChipGroup>
      )}
      {/* Hidden while the member's choices are unknown. */}
      {myConcern && concerns.length === 0 && (
        <CustomText variant="body" color="textSecondary">
          {I18n.translate('beautyProfile_concerns_empty')}
        </CustomText>
      )}
    </ProfileCard>
  );
}
