import { useState } from 'react';
import { Toast } from '@/alerts/toast';
import { Checkbox } from '../inputs/Checkbox';
import { Input } from '../inputs/Input';
import { Screen } from '../layout/Screen';
import { TabsStrip } from '../layout/TabsStrip';
import { useLoad } from '../states/page-load';
import { CustomText } from '../text/CustomText';

/** Simulated requests; a real page calls `ask`. */
const answers: Record<string, () => Promise<{ order: string } | undefined>> = {
  Content: async () => ({ order: '10024' }),
  Loading: () => new Promise(() => undefined),
  Empty: async () => undefined,
  Failed: () => Promise.reject(new Error('No connection')),
};

/** A page to copy from: a title, a form, a docked button and the four states. */
export default function SamplePage() {
  const [tab, setTab] = useState(0);
  const [name, setName] = useState('');
  const [hidesPrices, setHidesPrices] = useState(true);
  const load = useLoad(async () => Object.values(answers)[tab]?.(), tab);
  return (
    <Screen
      title="Gift note"
      header={<TabsStrip titles={Object.keys(answers)} selected={tab} onSelect={setTab} />}
      load={load}
      onRefresh={load.refresh}
      isEmpty={!load.data}
      empty={{ text: 'You have no orders yet.', button: { label: 'Start shopping', onPress: () => setTab(0) } }}
      button={{ label: 'Save', disabled: !name, onPress: () => Toast.show('Saved', { isDone: true }) }}
      isPadded
    >
      <CustomText variant="body" color="textSecondary">{`We add a card to order ${load.data?.order}.`}</CustomText>
      <Input label="Who is it for?" value={name} onChange={setName} />
      <Checkbox label="Leave the prices off the receipt" isChecked={hidesPrices} onChange={setHidesPrices} />
    </Screen>
  );
}
