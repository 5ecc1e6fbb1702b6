import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { PointBalance } from '@/records/points';
import { Screen } from '@/ui/layout/Screen';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { ProgrammeHeader } from '../points/ProgrammeHeader';
import { loadStatement } from '../points/requests';
import { TierHeader } from '../points/TierHeader';
import { TransactionList } from '../points/TransactionList';
import { usualLines } from '../points/transaction-lines';

function Header({ balance }: { balance: PointBalance }) {
  const layout = BuConfigFlags.getPointBalanceTransactionLayout() || 'method1';
  if (layout === 'method1') return <TierHeader balance={balance} />;
  const dateLine = I18n.translate('account_pointrove_due', { R1: formatDate(new Date(), 'DD/MM/YYYY') });
  return <ProgrammeHeader balance={balance} cardNumber={balance.loyaltyInformation?.cardNumber} dateLine={dateLine} />;
}

/** The member's points and their history, everywhere but in Hong Kong. */
export default function PointBalanceTransaction() {
  const load = useLoad(loadStatement);
  useOnReturn(load.refresh);
  return (
    <Screen
      title={I18n.translate('myAccount_pointBalanceTransaction_title')}
      ground="page"
      scrolls={false}
      reachesEnd
      load={load}
      isEmpty={load.data?.transactions.length === 0}
      empty={{
        picture: PageImages.icon_empty_transaction(),
        text: I18n.translate('myAccount_pointBalanceTransaction_label_empty'),
      }}
    >
      {({ balance, transactions }) => (
        <TransactionList header={<Header balance={balance} />} transactions={transactions} linesOf={usualLines} />
      )}
    </Screen>
  );
}
