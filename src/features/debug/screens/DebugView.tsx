import { PureComponent } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { Toast } from '@/alerts/toast';
import { ClipboardDeepLink } from '@/navigation/clipboard-deep-link';
import type { LoggedRequest, LoggedResponse } from '@/network/log-response-handler';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { BottomSafeArea } from '@/ui/layout/SafeArea';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { CustomText } from '@/ui/text/CustomText';
import { Colors } from '@/ui/tokens/design-tokens';
import { masked, maskedToken } from '../masked';
import { type NetworkItem, pairWithResponses, RequestLog, statusColour, statusOf } from '../request-log';

export const DEBUG_STATUS = { Request: 'Request', Response: 'Response', Network: 'Network' } as const;
type Status = keyof typeof DEBUG_STATUS;
/** All show the list above both panels: the first two put their own panel first, the last gives the list the space. */
const views = Object.values(DEBUG_STATUS);

interface State {
  requestArr: LoggedRequest[];
  responseArr: LoggedResponse[];
  networkArr: NetworkItem[];
  pushToken: string;
  XSessionToken: string;
  status: Status;
  selectedLog: number;
}

const json = (value: unknown) => JSON.stringify(masked(value), null, 2) ?? '';

/** A press copies the whole entry. */
function Panel({ lines, copied, style }: { lines: string[]; copied: unknown; style?: ViewStyle }) {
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

/** The latest requests to the backends and what came back, for developers. Nothing secret is shown or copied. */
export default class DebugView extends PureComponent<object, State> {
  override state: State = {
    requestArr: [],
    responseArr: [],
    networkArr: [],
    pushToken: '',
    XSessionToken: '',
    status: DEBUG_STATUS.Request,
    selectedLog: 0,
  };

  override async componentDidMount(): Promise<void> {
    const [requestArr, responseArr] = await Promise.all([
      RequestLog.get().getLogRequest(),
      RequestLog.get().getLogResponse(),
    ]);
    this.setState({ requestArr, responseArr, networkArr: pairWithResponses(requestArr, responseArr) });
    const pushToken = (await LocalStorage.getItem(StorageKey.APP_PUSH_DEVICE_TOKEN)) ?? '';
    const XSessionToken = (await LocalStorage.getItem(StorageKey.REGISTER_DEVICE_TOKEN)) ?? '';
    this.setState({ pushToken, XSessionToken });
  }

  renderNetworkItems(index: number, item: NetworkItem) {
    const { request, response } = item;
    const status = statusOf(item);
    const backgroundColor = statusColour(status);
    return (
      <CustomTouchableOpacity
        key={item.requestID}
        role="button"
        aria-current={index === this.state.selectedLog ? 'true' : undefined}
        onPress={() => this.setState({ selectedLog: index })}
        style={[styles.row, index === this.state.selectedLog && styles.selected]}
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

  renderRequest({ request }: NetworkItem) {
    const lines = [
      `DateTime : ${request.dateTime}`,
      `Api : ${masked(request.api)}`,
      `Method : ${request.method}`,
      `Header : ${json(request.header)}`,
      `param : ${masked(request.parameters)}`,
    ];
    return <Panel key="request" lines={lines} copied={request} style={styles.requestPanel} />;
  }

  renderResponse({ response }: NetworkItem) {
    const lines = [`DateTime: ${response?.dateTime ?? ''}`, `Response: ${json(response?.response)}`];
    return <Panel key="response" lines={lines} copied={response} />;
  }

  override render() {
    const { networkArr, selectedLog, status, pushToken, XSessionToken } = this.state;
    const selected = networkArr[selectedLog];
    const panels = selected ? [this.renderRequest(selected), this.renderResponse(selected)] : [];
    return (
      <Screen title="Debug" scrolls={false} reachesEnd>
        <TabsStrip
          titles={views}
          selected={views.indexOf(status)}
          onSelect={(index) => this.setState({ status: views[index] ?? status })}
        />
        <View style={styles.tokens}>
          <CustomText style={styles.small}>{`Push token: ${maskedToken(pushToken) || '–'}`}</CustomText>
          <CustomText style={styles.small}>{`X-Session-Token: ${maskedToken(XSessionToken) || '–'}`}</CustomText>
        </View>
        <ScrollView style={status === DEBUG_STATUS.Network ? styles.longList : styles.shortList}>
          {networkArr.map((item, index) => this.renderNetworkItems(index, item))}
        </ScrollView>
        <ScrollView key={status} style={styles.panels}>
          {status === DEBUG_STATUS.Response ? panels.reverse() : panels}
          <BottomSafeArea />
        </ScrollView>
      </Screen>
    );
  }
}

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
