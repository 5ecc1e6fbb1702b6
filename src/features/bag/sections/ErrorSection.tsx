import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartWsDTO } from '@/records/cart';
import { Button } from '@/ui/buttons/Button';
import { ChoiceRow } from '@/ui/inputs/RadioRows';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { removeLines, type Target } from '../changes/bag-changes';
import { endPrescriptionCart } from '../changes/end-prescription-cart';
import { saveForLater } from '../changes/line-actions';
import type { BagSection } from '../scene/sections';
import { type LineOptions, SectionLines } from './SectionLines';
import { errorGroup, kindsToRemove } from './section-rules';

interface Props extends LineOptions {
  section: BagSection;
  cart: CartWsDTO;
  target: Target;
}

const Remedy = ({ textKey, onPress }: { textKey: string; onPress: () => void }) => (
  <Button kind="secondary" label={I18n.translate(textKey)} onPress={onPress} style={styles.remedy} />
);

function RemoveOneKind({ cart, target }: Pick<Props, 'cart' | 'target'>) {
  const [chosen, choose] = useState(kindsToRemove.preOrder);
  return (
    <>
      <View role="radiogroup">
        {Object.values(kindsToRemove).map((kind) => (
          <ChoiceRow
            key={kind.option}
            row={{ display: I18n.translate(kind.option) }}
            look="mark"
            isChosen={kind === chosen}
            onPress={() => choose(kind)}
          />
        ))}
      </View>
      <Remedy
        textKey={chosen.button}
        onPress={() => removeLines(target, (cart.entries ?? []).filter(chosen.includes))}
      />
    </>
  );
}

/** The lines that prevent an order for one reason, and what can be done about them. */
export function ErrorSection({ section: { errorCode = '', entries }, cart, target, ...options }: Props) {
  const { title, description, canDelete, remedy } = errorGroup(errorCode, entries, Boolean(cart.eprescriptionCode));

  async function deleteAll() {
    if (cart.eprescriptionCode) await endPrescriptionCart(cart, 'outOfStock');
    else if (await removeLines(target, entries)) InsiderTracker.clearCart();
  }
  async function consultAgain() {
    if (await endPrescriptionCart(cart, 'outOfStock')) NavigationService.push('Vaz2UzLanding');
  }

  return (
    <Card testID="bag-error-section" style={styles.card}>
      <View style={styles.header}>
        <View style={styles.top}>
          <AppImage source={Images.icon_error()} style={styles.icon} />
          <CustomText role="heading" variant="bodyStrong" color="error" style={styles.title}>
            {title}
          </CustomText>
          {canDelete && (
            <Button kind="plain" isSmall label={I18n.translate('mybag_swipe_button_delete')} onPress={deleteAll} />
          )}
        </View>
        {!!description && <CustomText variant="caption">{description}</CustomText>}
      </View>
      <SectionLines entries={entries} errorCode={errorCode} {...options} />
      {remedy === 'removeOneKind' && <RemoveOneKind cart={cart} target={target} />}
      {remedy === 'newConsultation' && <Remedy textKey="vaz2uz_oos_button_label" onPress={consultAgain} />}
      {remedy === 'saveForLater' && (
        <Remedy textKey="mybag_swipe_button_save_for_later" onPress={() => saveForLater(target, entries)} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, gap: 0, overflow: 'hidden' },
  header: { paddingVertical: Spacing.smaller, paddingHorizontal: Spacing.base, backgroundColor: Palette.errorTint },
  top: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  icon: { width: 18, height: 18 },
  title: { flex: 1 },
  remedy: { margin: Spacing.base, marginTop: 0 },
});
