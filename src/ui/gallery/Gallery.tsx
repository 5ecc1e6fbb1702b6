import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertEvents } from '@/alerts/alert-events';
import { BottomSheetActions } from '@/store/bottom-sheet/actions';
import { dispatch } from '@/store/current-store';
import { Chip } from '../inputs/Chip';
import { Card } from '../layout/Card';
import { Screen } from '../layout/Screen';
import { AppImage } from '../media/AppImage';
import { PageImages } from '../pictures/page-images';
import { AnimatedLoading } from '../states/AnimatedLoading';
import { Loading } from '../states/Loading';
import { CustomText } from '../text/CustomText';
import { Spacing, Theme, Typography } from '../tokens/design-tokens';
import { AgreedPiecesGallery } from './AgreedPiecesGallery';
import { BasicsGallery } from './BasicsGallery';
import { ControlsGallery } from './ControlsGallery';
import { InputGallery } from './InputGallery';
import { PictureList } from './PictureList';
import { SharedPiecesGallery } from './SharedPiecesGallery';
import { TokensGallery } from './TokensGallery';

const { zeplinSize } = Theme;
const { POPUP, POPUPITEMS, DIALOG } = AlertEvents.AlertType;

const gift = { gwpMessageEntity: { product: { name: 'Rice Water Bright Cleansing Foam, travel size 30 ml' } } };
const alerts = {
  'One button': { alertType: POPUP, message: 'This item is out of stock.', oneBtnTxt: 'OK' },
  'Title, two buttons': {
    alertType: POPUP,
    title: 'Remove this item?',
    message: 'You can add it to your wish list and buy it later.',
    leftBtnTxt: 'Cancel',
    rightBtnTxt: 'Remove',
  },
  Dialog: {
    alertType: DIALOG,
    title: 'ออกจากระบบ?',
    message: 'คุณสามารถเข้าสู่ระบบได้อีกครั้งทุกเมื่อ',
    leftBtnTxt: 'ยกเลิก',
    rightBtnTxt: 'ออกจากระบบ',
  },
  'With picture': {
    alertType: POPUP,
    title: '已加入購物袋',
    message: '結帳時可享會員價。',
    oneBtnTxt: '好',
    topImage: { source: PageImages.icon_shoppingCelebrate() },
    topImageStyle: { width: 150, height: 120 },
  },
  'Long message': { alertType: POPUP, message: 'Gentle care for every day. '.repeat(80), oneBtnTxt: 'OK' },
  'Free gifts': {
    alertType: POPUPITEMS,
    title: 'These gifts are out of stock',
    oneBtnTxt: 'OK',
    freeGiftOOSitems: Array(5).fill(gift),
  },
};

/** Every component of the kit in its states, for developers. Test builds open it with the link DEBUGVIEW/Gallery. */
export default function Gallery() {
  const [isLoading, setIsLoading] = useState(false);
  const load = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 10_000);
  };
  const openSheet = () => {
    const sheetContent = <CustomText style={styles.sheet}>Drag me down</CustomText>;
    dispatch(BottomSheetActions.setBottomSheet({ showSheet: true, snapPoints: ['40%'], sheetContent }));
  };
  return (
    <Screen title="Gallery" showBag ground="page" isPadded overlay={<Loading isLoading={isLoading} />}>
      <BasicsGallery />
      <TokensGallery />
      <Card title="Alerts, sheet and loading">
        <View style={styles.row}>
          {Object.entries(alerts).map(([label, alert]) => (
            <Chip key={label} label={label} onPress={() => AlertEvents.showAlert(alert)} />
          ))}
          <Chip label="Sheet" onPress={openSheet} />
          <Chip label="Loading" onPress={load} />
        </View>
        <AnimatedLoading />
      </Card>
      <ControlsGallery />
      <InputGallery />
      <SharedPiecesGallery />
      <AgreedPiecesGallery />
      <Card title="Remote pictures: missing, broken">
        <View style={styles.row}>
          <AppImage source={{ uri: '/relative.jpg' }} style={styles.photo} />
          <AppImage source={{ uri: `${globalThis.location?.origin}/index.html` }} style={styles.photo} />
        </View>
      </Card>
      <PictureList />
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
  photo: { width: zeplinSize(100), height: zeplinSize(100), borderRadius: Spacing.rounded.small },
  sheet: { padding: Spacing.larger, fontSize: Typography.zeplin.font16 },
});
