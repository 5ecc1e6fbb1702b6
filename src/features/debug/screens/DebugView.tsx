import { PureComponent } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { ClipboardDeepLink } from '@/navigation/clipboard-deep-link';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { AppBar } from '@/ui/AppBar';
import { CustomText } from '@/ui/CustomText';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Colors } from '@/ui/design-tokens';
import { masked, maskedToken } from '../masked';
import {
  type LoggedRequest,
  type LoggedResponse,
  type NetworkItem,
  pairUp,
  RequestLog,
  statusColour,
  statusOf,
} from '../request-log';

export const DEBUG_STATUS = { Request: 'Request', Response: 'Response', Network: 'Network' } as const;
type Status = keyof typeof DEBUG_STATUS;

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
const copy = (value: unknown) => ClipboardDeepLink.setContent(json(value));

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
  scroll: ScrollView | null = null;
  /** Where each part of the page begins. */
  places: Partial<Record<Status, number>> = {};

  override async componentDidMount(): Promise<void> {
    const [requestArr, responseArr] = await Promise.all([
      RequestLog.get().getLogRequest(),
      RequestLog.get().getLogResponse(),
    ]);
    this.setState({ requestArr, responseArr, networkArr: pairUp(requestArr, responseArr) });
    const pushToken = (await LocalStorage.getItem(StorageKey.APP_PUSH_DEVICE_TOKEN)) ?? '';
    const XSessionToken = (await LocalStorage.getItem(StorageKey.REGISTER_DEVICE_TOKEN)) ?? '';
    this.setState({ pushToken, XSessionToken });
  }

  show = (status: Status): void => {
    this.setState({ status });
    this.scroll?.scrollTo({ y: this.places[status] ?? 0 });
  };

  renderNetworkItems(index: number, item: NetworkItem) {
    const { request, response } = item;
    const status = statusOf(item);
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
          <CustomText style={[styles.small, styles.status, { backgroundColor: statusColour(status) }]}>
            {status ?? 'Unknow'}
          </CustomText>
        </View>
      </CustomTouchableOpacity>
    );
  }

  renderPanels({ request, response }: NetworkItem) {
    const lines = [
      ['DateTime :', request.dateTime],
      ['Api :', masked(request.api)],
      ['Method :', request.method],
      ['Header :', json(request.header)],
      ['param :', json(request.parameters)],
    ];
    return (
      <>
        <CustomTouchableOpacity
          role="button"
          onPress={() => copy(request)}
          onLayout={({ nativeEvent }) => this.keepPlace('Request', nativeEvent.layout.y)}
          style={[styles.panel, styles.requestPanel]}
        >
          {lines.map(([name, value]) => (
            <CustomText key={String(name)} style={styles.code}>{`${name} ${value}`}</CustomText>
          ))}
        </CustomTouchableOpacity>
        <CustomTouchableOpacity
          role="button"
          onPress={() => copy(response)}
          onLayout={({ nativeEvent }) => this.keepPlace('Response', nativeEvent.layout.y)}
          style={styles.panel}
        >
          <CustomText style={styles.code}>{`DateTime: ${response?.dateTime ?? ''}`}</CustomText>
          <CustomText style={styles.code}>{`Response: ${json(response?.response)}`}</CustomText>
        </CustomTouchableOpacity>
      </>
    );
  }

  keepPlace(part: Status, y: number): void {
    this.places[part] = y;
  }

  override render() {
    const { networkArr, selectedLog, status, pushToken, XSessionToken } = this.state;
    const selected = networkArr[selectedLog];
    return (
      <View style={styles.page}>
        <AppBar title="Debug" showBack />
        <View role="tablist" style={styles.tabs}>
          {Object.values(DEBUG_STATUS).map((name) => (
            <CustomTouchableOpacity
              key={name}
              role="tab"
              aria-selected={name === status}
              onPress={() => this.show(name)}
              style={[styles.tab, name === status && styles.selected]}
            >
              <CustomText>{name}</CustomText>
            </CustomTouchableOpacity>
          ))}
        </View>
        <ScrollView
          ref={(scroll) => {
            this.scroll = scroll;
          }}
        >
          <CustomText style={styles.token}>{`Push token: ${maskedToken(pushToken)}`}</CustomText>
          <CustomText style={styles.token}>{`X-Session-Token: ${maskedToken(XSessionToken)}`}</CustomText>
          {networkArr.map((item, index) => this.renderNetworkItems(index, item))}
          {selected && this.renderPanels(selected)}
        </ScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background.white },
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', padding: 12 },
  selected: { backgroundColor: Colors.iceBlue },
  token: { marginHorizontal: 10, marginTop: 8, fontSize: 12 },
  row: { flexDirection: 'row', alignItems: 'center', height: 60, marginHorizontal: 10, borderBottomWidth: 1 },
  method: { flex: 1, fontSize: 11 },
  url: { flex: 4, fontSize: 12 },
  outcome: { flex: 3, alignItems: 'flex-end' },
  small: { fontSize: 11 },
  status: { paddingHorizontal: 6 },
  panel: { margin: 20, backgroundColor: '#adadad' },
  requestPanel: { borderBottomWidth: 2 },
  code: { fontFamily: Platform.OS === 'ios' ? 'Menlo' : 'monospace', fontSize: 12 },
});
