import { useState } from 'react';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { ask } from '@/store/ask';
import { PdpActions } from '@/store/pdp/actions';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Input } from '@/ui/inputs/Input';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';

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

/** A page to copy: a parameter, a title, a request with its four states, a form and a docked button. */
export default function SamplePage({ route }: ScreenProps<'SamplePage'>) {
  // Its link has no parameters.
  const { productCode = 'BP_400080' } = route.params ?? {};
  const [tab, setTab] = useState(0);
  const [name, setName] = useState('');
  const [hidesPrices, setHidesPrices] = useState(true);
  const load = useLoad(async () => Object.values(requests)[tab]?.(productCode), `${tab} ${productCode}`);

  function save(): void {
    Toast.show(I18n.translate('formUpdate_success_title'), { isDone: true });
    NavigationService.goBack();
  }

  return (
    <Screen
      title={I18n.translate('sample_label_title')}
      header={<TabsStrip titles={Object.keys(requests)} selected={tab} onSelect={setTab} />}
      load={load}
      onRefresh={load.refresh}
      isEmpty={!load.data}
      empty={{
        text: I18n.translate('sample_label_gone'),
        button: { label: I18n.translate('mybag_button_goShopping'), onPress: () => setTab(0) },
      }}
      button={{
        label: I18n.translate('beautyProfile_concerns_save'),
        disabled: !name,
        onPress: save,
      }}
      isPadded
    >
      <CustomText variant="body" color="textSecondary">
        {I18n.translate('sample_label_hint', { name: load.data?.name ?? '' })}
      </CustomText>
      <Input label={I18n.translate('sample_label_recipient')} value={name} onChange={setName} />
      <Checkbox label={I18n.translate('sample_label_hidePrices')} isChecked={hidesPrices} onChange={setHidesPrices} />
    </Screen>
  );
}
