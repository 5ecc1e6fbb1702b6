import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { TryOnProduct } from '@/records/try-on';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { Studio } from '../camera/Studio';
import { useCamera } from '../camera/use-camera';
import { ShadeRow } from '../make-up/Choices';
import { reportHairColour } from '../make-up/reports';
import { findByCode, loadHairColours } from '../requests';

/** The live try-on of hair colours. */
export default function ModifaceHairArPage({ route, navigation }: ScreenProps<'ModifaceHairArPage'>) {
  const camera = useCamera(navigation);
  const load = useLoad(loadHairColours);
  const [code, setCode] = useState(route.params?.productCode);
  const [effectLevel, setEffectLevel] = useState(0.8);
  const selectedProduct = findByCode(load.data ?? [], code);

  function choose(product?: TryOnProduct): void {
    setCode(product?.productCode);
    if (product) reportHairColour(product);
  }

  return (
    <Screen title={I18n.translate('tryOn_hair_title')} showBag load={load} isEmpty={!load.data?.length} scrolls={false}>
      {(colours) => (
        <>
          <Studio
            {...{ camera, navigation }}
            mode="AR_HAIR"
            worn={{ selectedProduct, specialItemPosition: 0, effectLevel }}
            strength={effectLevel}
            onStrength={setEffectLevel}
          />
          <ShadeRow items={colours} chosen={selectedProduct} onChoose={choose} />
        </>
      )}
    </Screen>
  );
}
