import { useState } from 'react';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import type { ScreenNavigation, ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { useLoad } from '@/ui/states/page-load';
import { Palette } from '@/ui/tokens/design-tokens';
import { Studio } from '../camera/Studio';
import { type Camera, useCamera } from '../camera/use-camera';
import { NO_HOT_LOOK } from '../looks/saved-looks';
import { HotLookRow, ShadeRow } from '../make-up/Choices';
import { amountOf, effectsOf, slotOf } from '../make-up/effects';
import { type Range, useMakeUp } from '../make-up/use-make-up';
import { loadHotLooks, loadMakeUp } from '../requests';
import type { MakeUpTryOnParams } from '../routes';

async function loadRange(): Promise<Range> {
  // The shades are useful without the hot looks.
  const [products, hotLooks] = await Promise.all([loadMakeUp(), loadHotLooks().catch(() => [])]);
  return { products, hotLooks };
}

interface MakeUpProps {
  range: Range;
  params: MakeUpTryOnParams;
  camera: Camera;
  navigation: ScreenNavigation;
}

function MakeUp({ range, params, camera, navigation }: MakeUpProps) {
  const { tabs, tab, turnTo, worn, wear, hotLook, wearHotLook } = useMakeUp(range, params);
  /** Until the slider moves, each product has its own strength. */
  const [strength, setStrength] = useState<number>();
  return (
    <>
      <Studio
        {...{ camera, navigation }}
        mode={params.isColorPickerMode ? 'AR_PICKER' : 'AR'}
        worn={{
          selectedProducts: worn,
          selectedEffect: effectsOf(worn, strength),
          specialItemLowerEyeMode: false,
          hotLookPosition: hotLook ? range.hotLooks.indexOf(hotLook) : NO_HOT_LOOK,
        }}
        strength={strength ?? amountOf(worn[0]?.shadeArray?.intensity)}
        onStrength={setStrength}
      />
      <TabsStrip
        titles={tabs.map((type) => I18n.translate(type === 'hotLooks' ? 'category_hotlooks' : `tryOn_slot_${type}`))}
        selected={tab ? tabs.indexOf(tab) : 0}
        onSelect={(index) => tabs[index] && turnTo(tabs[index])}
        color={Palette.accent}
      />
      {tab === 'hotLooks' ? (
        <HotLookRow items={range.hotLooks} chosen={hotLook} onChoose={wearHotLook} />
      ) : (
        <ShadeRow
          key={tab}
          items={range.products.filter((product) => slotOf(product) === tab)}
          chosen={worn.find((product) => slotOf(product) === tab)}
          onChoose={wear}
        />
      )}
    </>
  );
}

/** The live make-up try-on. */
export default function ModifaceArPage({
  route,
  navigation,
}: ScreenProps<'modiface_ar_main_page' | 'modiface_ar_main_page_v3'>) {
  const params = route.params ?? {};
  const camera = useCamera(navigation);
  const load = useLoad(loadRange);
  const leadsToProfile = params.pushFromBP && route.name === 'modiface_ar_main_page';
  const checkout = params.isColorPickerMode
    ? FaEventName.MODIFACE_AR_PICKER_CHECKOUT
    : FaEventName.MODIFACE_AR_CHECKOUT;
  return (
    <Screen
      title={I18n.translate(params.isColorPickerMode ? 'picker_title' : 'tryOn_makeup_title')}
      onBack={
        leadsToProfile ? () => navigation.replace('GlowscanBeautyProfilePage', { isBackToMyAccount: true }) : undefined
      }
      showBag
      appBar={{ cartCallback: () => FaEventLog.sendToARCheckoutEventLog(checkout) }}
      load={load}
      scrolls={false}
    >
      {(range) => <MakeUp {...{ range, params, camera, navigation }} />}
    </Screen>
  );
}
