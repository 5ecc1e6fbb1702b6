import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { say } from '../../page/catalogue';
import { LastUpdate } from './LastUpdate';

export const analyse = (visit: { firstTime: true } | { revisit: true }) =>
  NavigationService.push('SkinAnalyzerPage', { ...visit, fromBeautyProfile: true });

/** When the skin was last analysed (`date` is MM/DD/YYYY), and a link to repeat it. */
export const LastAnalysis = ({ date }: { date: string }) => (
  <LastUpdate
    label={say('BP_GLOWSCAN_LAB_LAST_UPDATED', I18n.translate('beautyProfile_lab_updated'))}
    date={date}
    again={say('BP_DO_GLOWSCAN_LAB_AGAIN', I18n.translate('beautyProfile_lab_again'))}
    onAgain={() => analyse({ revisit: true })}
  />
);
