import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';

/** Opens the member's points and their history. */
export const openPointHistory = (): void =>
  NavigationService.navigate(
    marketFacts().hasPointrove ? 'my_account_pointbalancetransaction_hk' : 'my_account_pointbalancetransaction',
  );
