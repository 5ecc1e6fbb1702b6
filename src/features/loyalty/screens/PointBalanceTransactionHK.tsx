import { I18n } from '@/config/language/i18n';
import { MemberSession } from '@/session/member-session';
import { Screen } from '@/ui/layout/Screen';
import { useOnReturnToApp } from '@/ui/layout/use-on-return-to-app';
import { useLoad } from '@/ui/states/page-load';
import { ProgrammeHeader } from '../points/ProgrammeHeader';
import { dayInHongKong } from '../points/point-rules';
import { loadStatement } from '../points/requests';
import { TransactionList } from '../points/TransactionList';
import { hongKongLines } from '../points/transaction-lines';

/** The member's points in Hong Kong's programme, when they expire, and their history. */
export default function PointBalanceTransactionHK() {
  const load = useLoad(loadStatement);
  useOnReturnToApp(load.refresh);
  const dateLine = I18n.translate('myAccount_pointBalanceTransaction_label_totalPoints', {
    R1: dayInHongKong(new Date()),
  });
  return (
    <Screen
      title={I18n.translate('myAccount_pointBalanceTransaction_title')}
      ground="page"
      scrolls={false}
      reachesEnd
      load={load}
    >
      {({ balance, transactions }) => (
        <TransactionList
          header={
            <ProgrammeHeader balance={balance} cardNumber={MemberSession.getMemberNumber()} dateLine={dateLine} />
          }
          transactions={transactions}
          linesOf={hongKongLines}
        />
      )}
    </Screen>
  );
}
