import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { OrderHistoryOnlinePage } from '../history/OrderHistoryOnlinePage';
import { TabChangeEmitter } from '../tab-change-emitter';

interface Tab {
  titleKey: string;
  Page: ComponentType<{ emitter: TabChangeEmitter }>;
}

const tabs: Tab[] = [{ titleKey: 'orderHistory_tab_online', Page: OrderHistoryOnlinePage }];

/** What the member has bought. A tab loads when it is first opened, and then keeps its place. */
export default function OrderHistory() {
  const [emitter] = useState(() => new TabChangeEmitter());
  const [selected, setSelected] = useState(0);
  const [opened, setOpened] = useState([0]);

  function select(index: number): void {
    if (index === selected) return;
    setSelected(index);
    if (!opened.includes(index)) setOpened([...opened, index]);
    emitter.tabDidChange();
  }

  const titles = tabs.map(({ titleKey }) => I18n.translate(titleKey));
  return (
    <Screen
      title={I18n.translate('orderHistory_title')}
      ground="page"
      scrolls={false}
      header={tabs.length > 1 && <TabsStrip titles={titles} selected={selected} onSelect={select} />}
    >
      {tabs.map(({ titleKey, Page }, index) => (
        <View key={titleKey} style={index === selected ? styles.shown : styles.hidden}>
          {opened.includes(index) && <Page emitter={emitter} />}
        </View>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
