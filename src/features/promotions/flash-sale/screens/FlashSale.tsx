import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { fetchServerTime } from '@/config/server-clock';
import type { ScreenProps } from '@/navigation/routes';
import { ask } from '@/store/ask';
import { FlashSaleActions } from '@/store/flash-sale/actions';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/states/EmptyState';
import { useLoad } from '@/ui/states/page-load';
import { useLayoutShiftDelay } from '@/ui/states/use-layout-shift-delay';
import { Palette } from '@/ui/tokens/design-tokens';
import { shareAction } from '../../share-action';
import { SaleBody } from '../SaleBody';
import { SaleHeader } from '../SaleHeader';
import { SaleTabBar } from '../SaleTabBar';
import { fetchSaleContent } from '../sale-content';
import { shareTextOf } from '../sale-reminder';
import { linkedTab, salesWithTabs } from '../sale-tabs';

const MOST_SALES = 5;

/** The tabs are fixed when the page opens: a sale that ends in the meantime keeps its own. */
async function fetchSales() {
  const serverTime = await fetchServerTime();
  const { ovraFlashSales = [] } = await ask((done, failed) => FlashSaleActions.getFlashsales(MOST_SALES, done, failed));
  return { first: ovraFlashSales[0], tabs: salesWithTabs(ovraFlashSales, serverTime) };
}

function Sales({ linkData }: { linkData?: string | number }) {
  const load = useLoad(fetchSales);
  const content = useLoad(fetchSaleContent);
  const isHeldBack = useLayoutShiftDelay(content.status === 'loading', load.status === 'ready');
  const [chosen, setChosen] = useState<number>();
  useEffect(() => {
    if (content.status === 'failed') Dialogs.showApiError();
  }, [content.status]);

  const { first, tabs = [] } = load.data ?? {};
  const index = chosen ?? linkedTab(tabs, linkData);
  const selected = tabs[index];
  const sale = selected ?? first;
  const reload = () => {
    load.reload();
    if (content.status === 'failed') content.reload();
  };
  const header = <SaleHeader load={content} index={index} />;
  return (
    <Screen
      title={I18n.translate('home_flash_sale_title')}
      testID="flash-sale"
      tone="petrol"
      appBar={{ bgColor: Palette.price }}
      ground="page"
      showBag
      actions={selected && [shareAction(shareTextOf(selected))]}
      load={{ ...load, reload, ...(isHeldBack && { status: 'loading' }) }}
      scrolls={false}
      reachesEnd
    >
      {sale ? (
        <SaleBody
          sale={sale}
          header={header}
          tabBar={selected && <SaleTabBar sales={tabs} selected={index} onSelect={setChosen} />}
        />
      ) : (
        <ScrollView>
          {header}
          <EmptyState text={I18n.translate('flashsale_none')} />
        </ScrollView>
      )}
    </Screen>
  );
}

/** The current and future flash sales, one at a time. A link to another sale restarts the page. */
export default function FlashSale({ route: { params } }: ScreenProps<'FlashSale'>) {
  return <Sales key={params?.linkData} linkData={params?.linkData} />;
}
