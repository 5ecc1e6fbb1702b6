import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { OptionSheet } from '@/ui/inputs/OptionSheet';
import { Divider } from '@/ui/layout/Divider';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { useOnReturnToApp } from '@/ui/layout/use-on-return-to-app';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { usePages } from '@/ui/states/use-pages';
import { signInOffer } from '../../sign-in-offer';
import { HistoryList } from '../HistoryList';
import { historyOf, type StampHistory, withNextPage } from '../stamp-history';
import { crmAccountOf } from '../stamp-rules';
import { useCampaigns } from '../use-campaigns';

function MemberHistory() {
  const list = useCampaigns();
  const [chosenId, setChosenId] = useState<string>();
  const [isIn, setIsIn] = useState(true);
  const [isChoosing, setChoosing] = useState(false);

  const campaigns = list.campaigns.filter(crmAccountOf);
  const campaign = campaigns.find((one) => crmAccountOf(one) === chosenId) ?? campaigns[0];
  const id = campaign && crmAccountOf(campaign);
  const source = campaign && historyOf(campaign, isIn);
  const { load, renew, ...paging } = usePages<StampHistory>(
    async (held) => (source ? withNextPage(held, source) : held),
    { records: [] },
    `${id} ${isIn}`,
  );
  useOnReturnToApp(renew);

  const header = campaign && (
    <>
      <ListRow icon={Images.iconEstamp()} title={campaign.title ?? ''} onPress={() => setChoosing(true)} />
      <Divider />
      <TabsStrip
        titles={[I18n.translate('estamp_history_in'), I18n.translate('estamp_history_out')]}
        selected={isIn ? 0 : 1}
        onSelect={(index) => setIsIn(index === 0)}
      />
    </>
  );
  const picker = (
    <OptionSheet
      isOpen={isChoosing}
      title={I18n.translate('estamp_select_estamp')}
      options={campaigns.map((one) => ({ id: crmAccountOf(one) ?? '', label: one.title ?? '' }))}
      chosenId={id}
      onChoose={(option) => {
        setChosenId(option.id);
        setChoosing(false);
      }}
      onClose={() => setChoosing(false)}
    />
  );
  return (
    <Screen
      title={I18n.translate('estamp_history_title')}
      testID="stamp-history"
      header={header}
      scrolls={false}
      reachesEnd
      load={campaign ? load : list.load}
      isEmpty={!load.data?.records.length}
      empty={{
        picture: PageImages.illustrationEmptyEstamp(),
        text: I18n.translate(campaign ? 'estamp_history_empty' : 'estamp_no_redemtion'),
      }}
      overlay={picker}
    >
      {load.data && <HistoryList key={`${id} ${isIn}`} history={load.data} isIn={isIn} {...paging} />}
    </Screen>
  );
}

/** The stamps that the member has earned or redeemed, by campaign. */
export default function EStampHistoryPage() {
  const isMember = useAppSelector(() => MemberSession.isLogin());
  if (isMember) return <MemberHistory />;
  return (
    <Screen
      title={I18n.translate('estamp_history_title')}
      testID="stamp-history"
      isEmpty
      empty={signInOffer(PageImages.illustrationEmptyEstamp(), 'estamp_label_signIn')}
    />
  );
}
