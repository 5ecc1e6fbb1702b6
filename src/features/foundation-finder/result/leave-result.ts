import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { NavigationService } from '@/navigation/navigation-service';
import type { FinderResults } from '@/records/foundation-finder';
import { ModifaceHelper } from '@/rules/try-on/modiface-helper';
import { reportMemberEvent } from '../analytics';
import type { FoundationResultParams } from '../routes';
import { FoundationFinderResultHelper } from './result-helper';

export function startOver(
  results: FinderResults | null | undefined,
  { fromBeautyProfile }: FoundationResultParams,
): void {
  const items = FoundationFinderResultHelper.toFirebasePayload(results);
  FaEventLog.sendFAEventLog(FaEventName.FOUNDATION_RESULT_RESTART, { items });
  reportMemberEvent('STARTOVER');
  // A new run must not return to the pages of this one, with their answers.
  closeRun();
  NavigationService.push('FoundationFinder', { fromBeautyProfile });
}

function closeRun(): void {
  const routes = NavigationService.navigationRef.current?.getRootState()?.routes ?? [];
  const below = routes.findLastIndex(({ name }) => !name.startsWith('FoundationFinder'));
  NavigationService.pop(routes.length - 1 - below);
}

export const changeBrand = (params: FoundationResultParams): void =>
  NavigationService.navigate('FoundationFinderBrandSelectionPage', params);

/** The bar's back button: to the choice of brands, or out of the finder. */
export function leaveResult(params: FoundationResultParams): void {
  if (params.selectedBrand) {
    changeBrand(params);
    return;
  }
  FaEventLog.sendFAEventLog(FaEventName.FOUNDATION_QUIT);
  // Otherwise the landing page's back button would return to this page.
  closeRun();
  if (params.isFromMatch || !ModifaceHelper.isEnableModiface()) return;
  const { fromBeautyProfile } = params;
  NavigationService.navigate('ModifaceLandingPage', { foundation: true, fromBeautyProfile });
}
