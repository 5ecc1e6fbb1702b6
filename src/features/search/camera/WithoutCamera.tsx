import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { ProductWsDTO } from '@/records/product';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/inputs/Input';
import { Screen } from '@/ui/layout/Screen';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { useProductSheet } from '../scan/use-product-sheet';
import { choosePhoto } from './choose-photo';

interface Props {
  gotPicture: (base64String: string) => void;
  gotBarcode: (code: string) => void;
  /** The page's result for the code. */
  product?: ProductWsDTO;
  onProductClosed: () => void;
}

/** The camera search without a camera: a barcode's number is typed, a photo comes from the album. */
export function WithoutCamera({ gotPicture, gotBarcode, product, onProductClosed }: Props) {
  const [code, setCode] = useState('');
  // The sheet belongs to the whole app, and would cover a page that opens over this one.
  useProductSheet(useIsInFront() ? product : undefined, onProductClosed);
  const find = () => {
    if (!code) return;
    Keyboard.dismiss();
    gotBarcode(code);
  };
  return (
    <Screen title={I18n.translate('search_bar_button_camera')}>
      <View style={styles.page}>
        <CustomText role="status" variant="body" color="textSecondary">
          {I18n.translate('search_camera_label_unavailable')}
        </CustomText>
        <Input
          label={I18n.translate('search_camera_label_barcode_number')}
          value={code}
          digitOnly
          inputMode="numeric"
          enterKeyHint="search"
          onChange={setCode}
          onSubmitEditing={find}
        />
        <Button label={I18n.translate('search_camera_button_find')} disabled={!code} onPress={find} />
        {BuConfigFlags.isEnableImageSearch() && (
          <Button
            kind="secondary"
            icon={Images.icon_gallery()}
            label={I18n.translate('search_camera_button_album')}
            onPress={() => choosePhoto(gotPicture)}
          />
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: Spacing.base, padding: Spacing.base } });
