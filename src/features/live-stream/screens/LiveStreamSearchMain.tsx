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
  const [{ text, isSubmitted }, setSearch] = useState({ text: '', isSubmitted: false });
  const [history, setHistory] = useState<string[]>([]);
  useEffect(() => {
    storedHistory.load().then(setHistory);
  }, []);

  function search(keyword: string) {
    if (!keyword.trim()) return setSearch({ text: '', isSubmitted: false });
    Keyboard.dismiss();
    setSearch({ text: keyword, isSubmitted: true });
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
      onTyping={(typed) => setSearch({ text: typed, isSubmitted: false })}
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
      {text !== '' && (isSubmitted ? <Results text={text} /> : <Suggestions text={text} onSearch={search} />)}
    </Screen>
  );
}

const styles = StyleSheet.create({ bar: { flex: 1 } });
