import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { fetchServerTime } from '@/config/server-clock';
import type { ScreenProps } from '@/navigation/routes';
import type { LiveCategory } from '@/records/live-stream';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { useLoad } from '@/ui/states/page-load';
import { LiveStreamListTab } from '../list/LiveStreamListTab';
import { TabType } from '../list/tab-type';
import { loadCategories } from '../requests';

const tabs = [
  { type: TabType.Follow, titleKey: 'live_stream_type_follow' },
  { type: TabType.Latest, titleKey: 'live_stream_type_latest' },
  { type: TabType.Explore, titleKey: 'live_stream_type_explore' },
];
const [LATEST, EXPLORE] = [1, 2];

/** The tabs sort the streams by the server's time; without it, by the device's. */
async function loadCategoriesAndTime(): Promise<LiveCategory[]> {
  const [categories] = await Promise.all([loadCategories(), fetchServerTime().catch(() => undefined)]);
  return categories;
}

function Tabs({ catName }: { catName?: string }) {
  const load = useLoad(loadCategoriesAndTime);
  const [index, setIndex] = useState(LATEST);
  const [opened, setOpened] = useState([LATEST]);
  const [selectedCatName, setSelectedCatName] = useState(catName);

  function show(next: number) {
    setIndex(next);
    setOpened((all) => (all.includes(next) ? all : [...all, next]));
  }
  function select(next: number) {
    setSelectedCatName(undefined);
    show(next);
  }

  return (
    <Screen
      testID="LiveStreamList"
      title={I18n.translate('discover_label_liveStream')}
      showBag
      header={
        <TabsStrip titles={tabs.map(({ titleKey }) => I18n.translate(titleKey))} selected={index} onSelect={select} />
      }
      load={load}
      scrolls={false}
      reachesEnd
    >
      {(categories) =>
        tabs.map(
          ({ type }, at) =>
            opened.includes(at) && (
              <LiveStreamListTab
                key={type}
                tabType={type}
                isShown={at === index}
                {...{ categories, selectedCatName }}
                onEmpty={at === LATEST ? () => show(EXPLORE) : undefined}
              />
            ),
        )
      }
    </Screen>
  );
}

/** All streams, in three tabs. Each is mounted when it is first shown; another topic restarts them. */
export default function LiveStreamList({ route }: ScreenProps<'LiveStreamList'>) {
  const catName = route.params?.selectedCatName;
  return <Tabs key={catName} catName={catName} />;
}
