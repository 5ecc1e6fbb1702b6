import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { WalletFace, WalletHead } from '../home/WalletHead';
import { SampleWallet } from '../samples/SampleWallet';

const SampleCode = () => (
  <Card style={styles.code}>
    <View style={[styles.square, styles.blank]} />
    <View style={styles.texts}>
      <CustomText variant="body">{I18n.translate('eWallet_NotReg_label_MemberCardIntro')}</CustomText>
      <CustomText variant="title">
        04 {I18n.translate('ewallet_not_registrated_min')} : 50 {I18n.translate('ewallet_notr_registrated_sec')}
      </CustomText>
    </View>
  </Card>
);

/** For a member whose wallet is not registered. All its numbers are examples. */
export default function EWalletNotRegistrated() {
  const [isShowQRcode, setShowQRcode] = useState(false);
  const head = (
    <WalletHead>
      {isShowQRcode ? (
        <SampleCode />
      ) : (
        <WalletFace caption={I18n.translate('eWallet_NotReg_label_MenberPoint')} figure="55,440">
          <AppImage source={PageImages.illustration_member_card()} resizeMode="contain" style={styles.square} />
        </WalletFace>
      )}
      <Button label={isShowQRcode ? '完成 ' : '顯示\n二維碼 '} onPress={() => setShowQRcode(!isShowQRcode)} />
    </WalletHead>
  );
  return <SampleWallet audience="notRegistered" head={head} />;
}

const styles = StyleSheet.create({
  code: { flexDirection: 'row', alignItems: 'center' },
  square: { width: 110, height: 110 },
  blank: { backgroundColor: Palette.fill },
  texts: { flex: 1, gap: Spacing.smaller },
});
