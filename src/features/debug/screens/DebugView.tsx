/*
 * Lists the logged requests with their outcome and shows the chosen one in two panels, each of
 * which copies its entry on a press. The log and two stored tokens are loaded together; the chosen
 * tab and the position in the list are the page's own state, and the selected entry follows from
 * them. Headers, addresses, parameters and responses pass through the masking before they are
 * drawn, and so does what is copied.
 */
import { useState } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { Toast } from '@/alerts/toast';
import { ClipboardDeepLink } from '@/navigation/clipboard-deep-link';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { BottomSafeArea } from '@/ui/layout/SafeArea';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Colors } from '@/ui/tokens/design-tokens';
import { masked, maskedToken } from '../masked';
import { type NetworkItem, pairWithResponses, RequestLog, statusColour, statusOf } from '../request-log';

/**
 * The values are both the titles of the tabs and what the chosen tab is compared with, and their
 * order here is the order of the tabs.
 */
export const DEBUG_STATUS = { Request: 'Request', Response: 'Response', Network: 'Network' } as const;
/** All show the list above both panels: the first two put their own panel first, the last gives the list the space. */
const views = Object.values(DEBUG_STATUS);

/**
 * For undefined, as when a request has no answer, JSON.stringify returns undefined too, hence the
 * empty text.
 */
const json = (value: unknown) => JSON.stringify(masked(value), null, 2) ?? '';

/** A press copies the whole entry. */
function Panel({ lines, copied, style }: { lines: string[]; copied: unknown; style?: ViewStyle }) {
  // Copies the record and not the lines on the screen, so it also holds fields that the panel
  // leaves out. It is masked again here, because the panel receives the record as it was logged.
  const copy = () => {
    ClipboardDeepLink.setContent(json(copied));
    Toast.show('Copied', { isDone: true });
  };
  return (
    <CustomTouchableOpacity role="button" onPress={copy} style={[styles.panel, style]}>
      <CustomText style={styles.code}>{lines.join('\n')}</CustomText>
    </CustomTouchableOpacity>
  );
}

interface EntryProps {
  item: NetworkItem;
  isSelected: boolean;
  onPress: () => void;
}

function Entry({ item, isSelected, onPress }: EntryProps) {
  // Until an answer is there, the row shows the time of the request, afterwards that of the
  // response.
  const { request, response } = item;
  const status = statusOf(item);
  // The colour also decides on the letters: white on green and red, the usual colour on yellow. An
  // entry without a status is yellow.
  const backgroundColor = statusColour(status);
  return (
    <CustomTouchableOpacity
      role="button"
      aria-current={isSelected ? 'true' : undefined}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selected]}
    >
      <CustomText style={styles.method}>{request.method}</CustomText>
      <CustomText style={styles.url} numberOfLines={3}>
        {masked(request.url || request.api) as string}
      </CustomText>
      <View style={styles.outcome}>
        <CustomText style={styles.small}>{(response ?? request).dateTime}</CustomText>
        <CustomText
          style={[styles.small, styles.status, { backgroundColor }, backgroundColor !== 'yellow' && styles.onDark]}
        >
          {status ?? 'Unknow'}
        </CustomText>
      </View>
    </CustomTouchableOpacity>
  );
}

function RequestPanel({ request }: NetworkItem) {
  // The parameters go to masked directly and not through json: a text that holds JSON comes back
  // already indented, and json would put it in quotes and escape its line breaks.
  const lines = [
    `DateTime : ${request.dateTime}`,
    `Api : ${masked(request.api)}`,
    `Method : ${request.method}`,
    `Header : ${json(request.header)}`,
    `param : ${masked(request.parameters)}`,
  ];
  return <Panel lines={lines} copied={request} style={styles.requestPanel} />;
}

function ResponsePanel({ response }: NetworkItem) {
  // A request that has no answer yet leaves both lines empty after their labels.
  const lines = [`DateTime: ${response?.dateTime ?? ''}`, `Response: ${json(response?.response)}`];
  return <Panel lines={lines} copied={response} />;
}

async function loadLog() {
  // The source is asked for at each load and not at import, so one that the app passes in later is
  // still used.
  const log = RequestLog.get();
  // Both lists are read at the same time, the tokens one after the other once the lists are there.
  // If one read fails, the whole load fails and no part of it is shown.
  const [requests, responses] = await Promise.all([log.getLogRequest(), log.getLogResponse()]);
  return {
    items: pairWithResponses(requests, responses),
    pushToken: await LocalStorage.getItem(StorageKey.APP_PUSH_DEVICE_TOKEN),
    sessionToken: await LocalStorage.getItem(StorageKey.REGISTER_DEVICE_TOKEN),
  };
}

/** The latest requests to the backends and what came back, for developers. Nothing secret is shown or copied. */
export default function DebugView() {
  // Until the load is done there are no entries, and the empty tokens are shown as dashes.
  const { items = [], pushToken, sessionToken } = useLoad(loadLog).data ?? {};
  const [view, setView] = useState(0);
  const [position, setPosition] = useState(0);
  // The position counts in the list with the newest first. In an empty list this is undefined, and
  // neither panel is drawn.
  const selected = items[position];
  // The response panel comes first on the Response tab and second on the other two. The tab is the
  // key of the lower scroll view, so a change of tab builds it anew and it starts at the top.
  return (
    <Screen title="Debug" scrolls={false} reachesEnd>
      <TabsStrip titles={views} selected={view} onSelect={setView} />
      <View style={styles.tokens}>
        <CustomText style={styles.small}>{`Push token: ${maskedToken(pushToken ?? '') || '–'}`}</CustomText>
        <CustomText style={styles.small}>{`X-Session-Token: ${maskedToken(sessionToken ?? '') || '–'}`}</CustomText>
      </View>
      <ScrollView style={views[view] === DEBUG_STATUS.Network ? styles.longList : styles.shortList}>
        {items.map((item, index) => (
          <Entry key={item.requestID} item={item} isSelected={index === position} onPress={() => setPosition(index)} />
        ))}
      </ScrollView>
      <ScrollView key={view} style={styles.panels}>
        {selected && views[view] === DEBUG_STATUS.Response && <ResponsePanel {...selected} />}
        {selected && <RequestPanel {...selected} />}
        {selected && views[view] !== DEBUG_STATUS.Response && <ResponsePanel {...selected} />}
        <BottomSafeArea />
      </ScrollView>
    </Screen>
  );
}

/**
 * A scroll view grows by default, so the short list needs flexGrow 0 to stay at 210, three and a
 * half rows of 60. The long list shares the space with the panels at 3 to 1.
 */
const styles = StyleSheet.create({
  tokens: { gap: 2, margin: 10 },
  shortList: { flexGrow: 0, height: 210 },
  longList: { flex: 3 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    marginHorizontal: 10,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderColor: Colors.lineGrey,
  },
  selected: { backgroundColor: Colors.iceBlue },
  method: { flex: 1, fontSize: 11 },
  url: { flex: 4, fontSize: 12 },
  outcome: { flex: 3, alignItems: 'flex-end', gap: 4 },
  small: { fontSize: 11 },
  status: { paddingHorizontal: 6, borderRadius: 4 },
  onDark: { color: Colors.white },
  panels: { flex: 1, borderTopWidth: 1, borderColor: Colors.lineGrey },
  panel: { margin: 20, padding: 8, backgroundColor: '#adadad' },
  requestPanel: { borderBottomWidth: 2 },
  code: { fontFamily: Platform.OS === 'ios' ? 'Menlo' : 'monospace', fontSize: 12 },
});
