import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { SearchHeader, searchHistoryUnder } from '@/features/search';
import { openCameraSearch } from '@/flows/open-camera-search';
import { StorageKey } from '@/store/local-storage';
import { Screen } from '@/ui/layout/Screen';
import { usePageTitle } from '@/ui/layout/use-page-title';
import { VideoList } from '../list/VideoList';
import { findVideos } from '../search/find';
import { Keywords } from '../search/Keywords';
import { nothingFound } from '../search/nothing-found';
import { Suggestions } from '../search/Suggestions';
import { usePollingLoad } from '../use-polling-load';

const storedHistory = searchHistoryUnder(StorageKey.LIVE_STREAM_SEARCH_HISTORY_HOTKEYWORD);

function Results({ text }: { text: string }) {
  const load = usePollingLoad(() => findVideos(text), text);
  return <VideoList load={load} videos={load.data} empty={nothingFound()} />;
}

/** The search for videos and hosts: keywords at first, suggestions while typing, then the videos. */
export default function LiveStreamSearchMain() {
  /** `turn` counts the searches in a row, because the same text may be searched again. It is 0 while typing. */
  const [{ text, turn }, setSearch] = useState({ text: '', turn: 0 });
  const [history, setHistory] = useState<string[]>([]);
  useEffect(() => {
    storedHistory.load().then(setHistory);
  }, []);

  function search(keyword: string) {
    if (!keyword.trim()) return setSearch({ text: '', turn: 0 });
    Keyboard.dismiss();
    setSearch((before) => ({ text: keyword, turn: before.turn + 1 }));
    storedHistory.add(keyword).then(setHistory);
    InsiderTracker.setSearchedCustomAttribute(keyword);
    InsiderTracker.sendEvent(InsiderStringKey.searched, { keyword });
  }

  const placeHolder = I18n.translate('live_stream_search_hint');
  usePageTitle(placeHolder);
  const customView = (
    <SearchHeader
      value={text}
      autoFocus
      placeHolder={placeHolder}
      onTyping={(typed) => setSearch({ text: typed, turn: 0 })}
      onSearch={search}
      onCameraBtnClick={() => openCameraSearch()}
      style={styles.bar}
    />
  );
  return (
    <Screen
      testID="LiveStreamSearchMain"
      title=""
      appBar={{ title: undefined, customView }}
      showBag
      scrolls={false}
      reachesEnd
    >
      {text === '' && <Keywords history={history} onSearch={search} />}
      {text !== '' && (turn > 0 ? <Results key={turn} text={text} /> : <Suggestions text={text} onSearch={search} />)}
    </Screen>
  );
}

const styles = StyleSheet.create({ bar: { flex: 1 } });
