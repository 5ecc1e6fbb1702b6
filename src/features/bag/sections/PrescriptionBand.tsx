import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartWsDTO } from '@/records/cart';
import { checkIsPrescriptionCart } from '@/rules/bag/cart-kinds';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { dispatch } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** The code of the error that refuses the checkout when a prescription is missing. */
const refusalCode = ({ cart }: RootState) =>
  cart.onNextPrescriptionNotSubmitError
    ? cart.cartVaildateResponse?.errors?.find(({ message }) => message?.includes('prescription'))?.msgCode
    : undefined;

/** Only a fully loaded cart shows that its medicine was removed. The photos may be those of the other bag. */
function needsNoPhotos(state: RootState): boolean {
  const cart = CartSelectors.getCartResponse(state);
  const bags = [CartSelectors.getStandardCartResponse(state), CartSelectors.getExpressCartResponse(state)];
  const isLoaded = Boolean(cart.code && cart.entries) && !bags.some(({ entries }) => entries?.some((e) => e.isMini));
  return isLoaded && !cart.type && !bags.some(checkIsPrescriptionCart);
}

/** Each photo is tried once, or a refusal would repeat with every reload. */
const discarded = new Set<string>();

async function discardPhoto(code: string | undefined): Promise<void> {
  if (!code || discarded.has(code)) return;
  discarded.add(code);
  try {
    await ask((deleteCartPrescriptionSuccess, deleteCartPrescriptionFailure) =>
      CartActions.deleteCartPrescription({
        attachments: { code },
        deleteCartPrescriptionSuccess,
        deleteCartPrescriptionFailure,
      }),
    );
    dispatch(CartActions.getCartPrescription());
  } catch (error) {
    if (error) showFailure(error);
  }
}

/** Asks for the prescription of a bag with medicine, and deletes its photos when the medicine was removed. */
export function PrescriptionBand({ cart }: { cart: CartWsDTO }) {
  const photos = useAppSelector((state) => state.cart.prescription?.prescription);
  const isMissed = useAppSelector((state) => state.cart.onNextPrescriptionNotSubmitError) && !photos?.length;
  const errorCode = useAppSelector(refusalCode);
  const areUnneeded = useAppSelector(needsNoPhotos);
  useEffect(() => {
    if (areUnneeded) for (const { code } of photos ?? []) discardPhoto(code);
  }, [areUnneeded, photos]);

  if (!checkIsPrescriptionCart(cart)) return null;
  const isUploaded = Boolean(photos?.length);
  const message = I18n.translate(isUploaded ? 'prescription_uploaded' : 'prescription_please_provide');
  const isRefused = isMissed || !!errorCode;
  return (
    <View style={[styles.band, isRefused && styles.refused]}>
      <AppImage source={isUploaded ? Images.icon_prescription_ok() : Images.icon_prescription()} style={styles.image} />
      <CustomText aria-live="polite" variant="caption" color={isRefused ? 'error' : 'text'} style={styles.message}>
        {errorCode ? MessageCatalogue.getMessage(errorCode, true) : message}
      </CustomText>
      <Button
        isSmall
        kind={isUploaded ? 'secondary' : 'primary'}
        label={I18n.translate(isUploaded ? 'prescription_edit' : 'prescription_button_upload')}
        onPress={() => NavigationService.push('Prescription')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    padding: Spacing.small,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  refused: { backgroundColor: Palette.errorTint },
  image: { width: 44, height: 44 },
  message: { flex: 1 },
});
