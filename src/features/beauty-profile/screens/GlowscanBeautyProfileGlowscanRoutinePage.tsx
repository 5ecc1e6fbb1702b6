import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { BeautyProfileHelper, routineLooks } from '@/features/skin-analysis';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { analyse } from '../cards/parts/LastAnalysis';
import { Strip } from '../cards/parts/Strip';
import { say } from '../page/catalogue';
import { productCodesAreEqual } from '../products/product-codes';
import { createProductsProvider } from '../products/products-provider';
import type { RoutineStep } from '../routes';
import { openCard, openStep, skuOf } from '../steps/routine-products';
import { StepCard } from '../steps/StepCard';
import { StepCircles } from '../steps/StepCircles';

const isDaytime = (hour: number) => hour >= 6 && hour < 18;

/** One entry for each step. */
async function productsOf(steps: RoutineStep[]) {
  const codes = steps.map(skuOf).flatMap((sku) => (sku ? `BP_${sku}` : []));
  const found = await createProductsProvider().getProducts({ codes });
  return steps.map((step) =>
    found.find(({ code, defaultVariantCode }) =>
      [code, defaultVariantCode].some((own) => productCodesAreEqual(own, skuOf(step))),
    ),
  );
}

/** The three basic steps of skin care: with the member's products, or as advice and an invitation to the analysis. */
export default function GlowscanBeautyProfileGlowscanRoutinePage({
  route: { params },
}: ScreenProps<'GlowscanBeautyProfileGlowscanRoutinePage'>) {
  const isOwn = !!params?.glowscanRoutine;
  const steps: RoutineStep[] = params?.glowscanRoutine ?? BeautyProfileHelper.getGlowscanRoutineProudcts<never>();
  const load = useLoad(() => productsOf(steps));
  // The invitation's dark button would be invisible on the night's background.
  const look = routineLooks[!isOwn || isDaytime(new Date().getHours()) ? 'day' : 'night'];
  const cardOf = (step: RoutineStep, at: number) => (
    <StepCard
      key={step.label}
      title={`${at + 1} · ${step.label}`}
      advice={I18n.translate(`beautyProfile_steps_advice_${at + 1}`)}
      product={load.data?.[at]}
      onPress={(product) => openCard(skuOf(step), product)}
    />
  );
  return (
    <Screen
      testID="GlowscanBeautyProfileGlowscanRoutinePage"
      title={say('BP_SKINCARE_STEPS', I18n.translate('beautyProfile_steps_title'))}
      load={load}
      contentStyle={{ backgroundColor: look.page[1] }}
      button={!isOwn && { label: say('BP_START_GLOWSCAN_LAB'), onPress: () => analyse({ firstTime: true }) }}
    >
      {(products) => (
        <LinearGradient colors={look.page} style={styles.page}>
          <CustomText variant="title" style={[styles.intro, { color: look.ink }]}>
            {say(isOwn ? 'BP_SKINCARE_DESC' : 'BP_SKINCARE_DESC_BEFORE_QUIZE')}
          </CustomText>
          <StepCircles {...{ steps, isOwn }} ink={look.ink} onPress={isOwn ? openStep : undefined} />
          {products.some(Boolean) && <Strip>{steps.map((step, at) => products[at] && cardOf(step, at))}</Strip>}
          {steps.map((step, at) => !products[at] && cardOf(step, at))}
        </LinearGradient>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: Spacing.base, gap: Spacing.base },
  intro: { paddingVertical: Spacing.smaller, textAlign: 'center' },
});
