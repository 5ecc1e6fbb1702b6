import { NavigationService } from '@/navigation/navigation-service';
import { say } from '../../page/catalogue';
import { LastUpdate } from './LastUpdate';

export const analyse = (visit: { firstTime: true } | { revisit: true }) =>
  NavigationService.push('SkinAnalyzerPage', { ...visit, fromBeautyProfile: true });

/** When the skin was last analysed (`date` is MM/DD/YYYY), and a link to repeat it. */
export const LastAnalysis = ({ date }: { date: string }) => (
  <LastUpdate
    label={say('BP_GLOWSCAN_LAB_LAST_UPDATED', 'Last Update')}
    date={date}
    again={say('BP_DO_GLOWSCAN_LAB_AGAIN', 'Do Glowscan Lab again')}
    onAgain={() => analyse({ revisit: true })}
  />
);
