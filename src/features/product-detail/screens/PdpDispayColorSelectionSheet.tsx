import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import { usePersonalStatus } from '@/features/product-lists';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { currentStore } from '@/store/current-store';
import { Divider } from '@/ui/layout/Divider';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { VariantPrice } from '../blocks/price/VariantPrice';
import { TryItOnButtonModule } from '../blocks/try-on/TryOnButtons';
import { canTryOn } from '../blocks/try-on/try-on';
import { ColourRow } from '../blocks/variants/ColourRow';
import { mainButton } from '../footer/main-button';
import { useAbTestSettings } from '../page/ab-test-settings';
import { choicesOf } from '../page/variants';

function NameAndPrice({ variant }: { variant: ProductWsDTO }) {
  return (
    <View style={styles.head}>
      <CustomText variant="heading">{ProductUtils.getPDPBrandName(variant)}</CustomText>
      <CustomText variant="bodyLarge">{ProductUtils.getPDPProductName(variant)}</CustomText>
      <View style={styles.line}>
        <VariantPrice variant={variant} style={styles.price} />
        {canTryOn(variant, 'makeUp') && <TryItOnButtonModule pdpData={variant} />}
      </View>
    </View>
  );
}

/** All colours of the product page below, by name. It shows and changes that page's own state. */
export default function PdpDispayColorSelectionSheet({
  route,
  navigation,
}: ScreenProps<'PdpDispayColorSelectionSheet'>) {
  const { store, bag, member } = route.params.productPage();
  const { page } = useSyncExternalStore(store.subscribe, () => store.state);
  const look = useAbTestSettings();
  const { isNotify } = usePersonalStatus({ code: page?.variantCode });
  // The product page shows the result, and a guest returns to it from the sign-in.
  const onThePage = (act: () => void) => () => {
    // This screen's own back function: a second press must not close the product page, too.
    navigation.goBack();
    act();
  };
  const button =
    page &&
    mainButton({
      page,
      market: currentStore.region(),
      isExpressLayout: MarketHelper.isShowHKExpressLayout(),
      isNotify,
      look,
      onAdd: onThePage(bag.addShown),
      onNotifyMe: onThePage(member.pressNotifyMe),
    });
  const title = I18n.translate('pdp_colourList_title');
  return (
    <Screen title={title} back="close" header={page && <NameAndPrice variant={page.variant} />} button={button}>
      <Divider kind="band" />
      <View role="radiogroup" aria-label={title}>
        {page &&
          choicesOf(page).map((choice) => (
            <ColourRow
              key={choice.code}
              choice={choice}
              isSelected={choice.code === page.variantCode}
              onPress={page.actions.chooseVariant}
            />
          ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { padding: Spacing.base },
  line: { marginTop: Spacing.smaller, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  price: { flex: 1 },
});
