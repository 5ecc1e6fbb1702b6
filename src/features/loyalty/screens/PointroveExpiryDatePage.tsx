import { I18n } from '@/config/language/i18n';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { ExpiryTable } from '../points/ExpiryTable';
import { lotsOf } from '../points/point-rules';
import { loadBalance } from '../points/requests';

/** When the member's points expire, as a page of its own. */
export default function PointroveExpiryDatePage() {
  const load = useLoad(loadBalance);
  return (
    <Screen title={I18n.translate('pointrove_expiry_date')} back="close" load={load} isPadded>
      {(balance) => <ExpiryTable lots={lotsOf(balance)} />}
    </Screen>
  );
}
