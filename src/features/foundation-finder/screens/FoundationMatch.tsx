import { useState } from 'react';
import { View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { MatchBrand, MatchProduct } from '@/records/foundation-finder';
import { CustomText } from '@/ui/text/CustomText';
import { Palette } from '@/ui/tokens/design-tokens';
import { FinderScreen } from '../look/FinderScreen';
import { BrandList, ProductList } from '../match/lists';
import { Options } from '../match/Options';
import { type MatchColor, matchColor } from '../match/requests';
import { StepPanel } from '../match/StepPanel';

/** The list that is open; none at the start. */
type FoundationMatchStep = 'START' | 'BRAND' | 'PRODUCT' | 'COLOR';

interface Entry {
  brand?: MatchBrand;
  product?: MatchProduct;
  color?: MatchColor;
}

/** Finds a shade without a selfie: the shopper selects the foundation that they use. */
export default function FoundationMatch({ navigation, route }: ScreenProps<'FoundationMatch'>) {
  const productCode = route.params?.productCode;
  const [step, setStep] = useState<FoundationMatchStep>('START');
  const [{ brand, product, color }, setEntry] = useState<Entry>({});
  const once = useOneRequest();

  function enter(entry: Entry, next: FoundationMatchStep): void {
    setEntry(entry);
    setStep(next);
  }

  async function match(): Promise<void> {
    const result = color && (await matchColor(color, productCode));
    if (!navigation.isFocused()) return;
    if (result) NavigationService.push('FoundationFinderResultPage', result);
    else
      NavigationService.push('FoundationMatchResult', { productCode, productName: `${brand?.name} ${product?.name}` });
  }

  const panel = (own: FoundationMatchStep) => ({
    isOpen: step === own,
    onPress: () => setStep(step === own ? 'START' : own),
  });
  const button = {
    label: I18n.translate('foundation_match_button'),
    disabled: !color,
    onPress: () => once(match, () => Toast.show(I18n.translate('general_default_error_message'))),
  };
  return (
    <FinderScreen color={Palette.page} isPadded button={button}>
      <View>
        <CustomText role="heading" variant="headline">
          {I18n.translate('foundation_match_heading')}
        </CustomText>
        <CustomText variant="body" color="textSecondary">
          {I18n.translate('foundation_match_text')}
        </CustomText>
      </View>
      <StepPanel label={I18n.translate('foundation_match_brand')} value={brand?.name} {...panel('BRAND')}>
        <BrandList chosen={brand} onChoose={(chosen) => enter({ brand: chosen }, 'PRODUCT')} />
      </StepPanel>
      <StepPanel
        label={I18n.translate('foundation_match_product')}
        value={product?.name}
        disabled={!brand}
        {...panel('PRODUCT')}
      >
        {brand && (
          <ProductList
            brand={brand}
            chosen={product}
            onChoose={(chosen) => enter({ brand, product: chosen }, 'COLOR')}
          />
        )}
      </StepPanel>
      <StepPanel
        label={I18n.translate('foundation_match_color')}
        value={color?.name}
        disabled={!product}
        {...panel('COLOR')}
      >
        <Options
          options={product?.colors ?? []}
          chosen={color}
          onChoose={(chosen) => enter({ brand, product, color: chosen }, 'START')}
        />
      </StepPanel>
    </FinderScreen>
  );
}
