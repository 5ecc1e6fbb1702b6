import { useState } from 'react';
import { Toast } from '@/alerts/toast';
import type { ScreenProps } from '@/navigation/routes';
import { ask } from '@/store/ask';
import { PdpActions } from '@/store/pdp/actions';
import { Checkbox } from '../inputs/Checkbox';
import { Input } from '../inputs/Input';
import { Screen } from '../layout/Screen';
import { TabsStrip } from '../layout/TabsStrip';
import { useLoad } from '../states/page-load';
import { CustomText } from '../text/CustomText';

/** `ask` knows the type of the answer from the request's signature. */
const loadProduct = (productCode: string) =>
  ask((onSuccess, onFailure) =>
    PdpActions.getProductDetail({ productCode, isRecommendation: true, onSuccess, onFailure }),
  );

/** The first is a page's real request. The others only show its other states. */
const requests: Record<string, typeof loadProduct> = {
  Content: loadProduct,
  Loading: () => new Promise(() => undefined),
  Empty: async () => undefined,
  Failed: () => Promise.reject(new Error('No connection')),
};

/** A page to copy from: a parameter, a title, a request with its four states, a form and a docked button. */
export default function SamplePage({ route }: ScreenProps<'SamplePage'>) {
  // Its link has no parameters.
  const { productCode = 'BP_400080' } = route.params ?? {};
  const [tab, setTab] = useState(0);
  const [name, setName] = useState('');
  const [hidesPrices, setHidesPrices] = useState(true);
  const load = useLoad(async () => Object.values(requests)[tab]?.(productCode), `${tab} ${productCode}`);
  return (
    <Screen
      title="Gift note"
      header={<TabsStrip titles={Object.keys(requests)} selected={tab} onSelect={setTab} />}
      load={load}
      onRefresh={load.refresh}
      isEmpty={!load.data}
      empty={{ text: 'This product is no longer sold.', button: { label: 'Start shopping', onPress: () => setTab(0) } }}
      button={{ label: 'Save', disabled: !name, onPress: () => Toast.show('Saved', { isDone: true }) }}
      isPadded
    >
      <CustomText variant="body" color="textSecondary">{`We add a card to ${load.data?.name}.`}</CustomText>
      <Input label="Who is it for?" value={name} onChange={setName} />
      <Checkbox label="Leave the prices off the receipt" isChecked={hidesPrices} onChange={setHidesPrices} />
    </Screen>
  );
}
