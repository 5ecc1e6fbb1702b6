import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import { usePersonalStatus } from '@/features/product-lists';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { ProductUtils } from '@/rules/product/product-utils';
import { currentStore } from '@/store/current-store';
import { Screen } from '@/ui/layout/Screen';
import { usePageTitle } from '@/ui/layout/use-page-title';
import { FooterModule } from '../footer/FooterModule';
import { mainButton } from '../footer/main-button';
import { QuantityStepper } from '../footer/QuantityStepper';
import { hasFloatingBar } from '../layout/floating-bar';
import { PageBody } from '../layout/PageBody';
import { PagePlaceholder } from '../layout/PagePlaceholder';
import { useAbTestSettings } from '../page/ab-test-settings';
import { useProductPage } from '../page/use-product-page';
import type { ProductPageParams } from '../routes';
import { PdpAddToBagBottomSheet } from '../sheets/PdpAddToBagBottomSheet';
import { PdpInfoBottomSheet } from '../sheets/PdpInfoBottomSheet';

export default function ProductDetailPage({ route }: ScreenProps<'ProductDetailPage'>) {
  const params: ProductPageParams = route.params ?? { productCode: undefined };
  const { open, state } = useProductPage(params);
  const { page, sheet, quantity, failure } = state;
  const { store, startUp, bag, member, body } = open;
  const look = useAbTestSettings();
  const { isHeart, isNotify } = usePersonalStatus({ code: page?.variantCode });
  const isExpressLayout = MarketHelper.isShowHKExpressLayout();
  const presses = { onAdd: bag.press, onNotifyMe: member.pressNotifyMe };
  const button =
    page && mainButton({ page, market: currentStore.region(), isExpressLayout, isNotify, look, ...presses });
  const name = ProductUtils.getPDPProductName(page?.variant);
  usePageTitle(name);
  const isUnknown = !page && failure === 'unknown';
  const closeSheet = () => store.setControls({ sheet: undefined });
  const status = page || isUnknown ? 'ready' : failure ? 'failed' : 'loading';
  const isOverPicture = hasFloatingBar();

  return (
    <Screen
      testID="ProductDetailPage"
      title={isOverPicture ? '' : name}
      floats={isOverPicture && !isUnknown && status !== 'failed'}
      showBag
      appBar={{ isShowHKExpressLayoutBackButton: isExpressLayout }}
      load={{
        status,
        isFault: failure === 'fault',
        reload: startUp.reload,
      }}
      isEmpty={isUnknown}
      empty={{
        title: I18n.translate('pdp_unknown_title'),
        text: I18n.translate('pdp_unknown_label_hint'),
        button: {
          label: I18n.translate('pdp_unknown_button_search'),
          onPress: () => NavigationService.replace('search'),
        },
      }}
      placeholder={<PagePlaceholder />}
      scrolls={false}
      footer={
        button && (
          <FooterModule
            page={page}
            isHeart={isHeart}
            onPressHeart={member.pressHeart}
            stepper={<QuantityStepper ref={bag.stepper} page={page} quantity={quantity} />}
            button={button}
          />
        )
      }
      overlay={
        button && (
          <>
            <PdpAddToBagBottomSheet
              page={page}
              isOpen={sheet?.kind === 'variants'}
              button={button}
              onClose={closeSheet}
            />
            <PdpInfoBottomSheet info={sheet?.kind === 'info' ? sheet : undefined} onClose={closeSheet} />
          </>
        )
      }
    >
      {page && <PageBody ref={body} page={page} recommendationPosition={look.position_of_product_recommendation} />}
    </Screen>
  );
}
