import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { OrderHistoryOnlinePage } from '../history/OrderHistoryOnlinePage';
import { OrderHistoryStorePage } from '../store-purchases/OrderHistoryStorePage';

interface Tab {
  titleKey: string;
  Page: ComponentType;
}

const online: Tab = { titleKey: 'orderHistory_tab_online', Page: OrderHistoryOnlinePage };
const inStore: Tab = { titleKey: 'orderHistory_tab_store', Page: OrderHistoryStorePage };

/** The member's purchases. A tab loads when it is first opened, and then keeps its scroll position. */
export default function OrderHistory() {
  const tabs = BuConfigFlags.shouldShowStoreOrder(true) ? [online, inStore] : [online];
  const [selected, setSelected] = useState(0);
  const [opened, setOpened] = useState([0]);

  function select(index: number): void {
    if (index === selected) return;
    setSelected(index);
    if (!opened.includes(index)) setOpened([...opened, index]);
  }

  const titles = tabs.map(({ titleKey }) => I18n.translate(titleKey));
  return (
    <Screen
      title={I18n.translate('orderHistory_title')}
      ground="page"
      scrolls={false}
      reachesEnd
      header={tabs.length > 1 && <TabsStrip titles={titles} selected={selected} onSelect={select} />}
    >
      {tabs.map(({ titleKey, Page }, index) => (
        <View key={titleKey} style={index === selected ? styles.shown : styles.hidden}>
          {opened.includes(index) && <Page />}
        </View>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
