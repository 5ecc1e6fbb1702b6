import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AlertEvents } from '@/alerts/alert-events';
import { BottomSheetActions } from '@/store/bottom-sheet/actions';
import { BlackBottomButton } from '../buttons/BlackBottomButton';
import { BottomButton } from '../buttons/BottomButton';
import { AppBar } from '../layout/AppBar';
import { AppImage } from '../media/AppImage';
import { NomalAlert } from '../overlays/NomalAlert';
import { Images } from '../pictures/images';
import { AnimatedLoading } from '../states/AnimatedLoading';
import { Loading } from '../states/Loading';
import { CustomText } from '../text/CustomText';
import { Colors, DesignTokens, Spacing, Theme, Typography } from '../tokens/design-tokens';
import { ControlsGallery } from './ControlsGallery';
import { PictureList } from './PictureList';
import { Chip, Section } from './Section';

const { zeplinSize } = Theme;
const { POPUP, POPUPITEMS, DIALOG } = AlertEvents.AlertType;

const samples = [
  'Gentle care for every day',
  '每日溫和呵護，由肌膚開始',
  'ดูแลผิวอย่างอ่อนโยนทุกวัน',
  'Chăm sóc dịu nhẹ mỗi ngày',
];
const sizes = ['font24', 'font18', 'font16', 'font14', 'font12', 'font10'] as const;
const faces = ['regular', 'medium', 'bold'] as const;

function Texts() {
  return (
    <>
      {samples.map((sample) => (
        <View key={sample}>
          {faces.map((face) => (
            <CustomText
              key={face}
              style={{ fontFamily: Typography.fontFamily[face], fontSize: Typography.zeplin.font16 }}
            >
              {sample}
            </CustomText>
          ))}
        </View>
      ))}
      {sizes.map((size, index) => (
        <CustomText key={size} numberOfLines={1} style={{ fontSize: Typography.zeplin[size] }}>
          {samples[index % samples.length]}
        </CustomText>
      ))}
    </>
  );
}

const swatches = [
  'black',
  'brownishGrey',
  'warmGrey',
  'coolGrey',
  'lineGrey',
  'grey',
  'whiteTwo',
  'white',
  'deepBlue',
  'primary',
  'tolvarGreen',
  'aqua',
  'expressLayoutThemeBlue',
  'strongPink',
  'errorRed',
  'sunflowerYellow',
  'ocher',
] as const;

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
    topImage: { source: Images.icon_shoppingCelebrate() },
    topImageStyle: { width: 150, height: 120 },
  },
  'Long message': { alertType: POPUP, message: `${samples[0]}. `.repeat(80), oneBtnTxt: 'OK' },
  'Free gifts': {
    alertType: POPUPITEMS,
    title: 'These gifts are out of stock',
    oneBtnTxt: 'OK',
    freeGiftOOSitems: Array(5).fill(gift),
  },
};

/** Every piece of the kit in its states, to look at while developing. Test builds open it by the link DEBUGVIEW/Gallery. */
export default function Gallery() {
  const dispatch = useDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const load = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 3000);
  };
  const openSheet = () => {
    const sheetContent = <CustomText style={styles.sheet}>Drag me down</CustomText>;
    dispatch(BottomSheetActions.setBottomSheet({ showSheet: true, snapPoints: ['40%'], sheetContent }));
  };
  return (
    <View style={styles.page}>
      <AppBar title="Gallery" showBack showRightCart showLine />
      <ScrollView contentContainerStyle={styles.content}>
        <Section title="Texts">
          <Texts />
        </Section>
        <Section title="Colours">
          <View style={styles.row}>
            {swatches.map((name) => (
              <View key={name} style={styles.swatch}>
                <View style={[styles.colour, { backgroundColor: Colors[name] }]} />
                <CustomText numberOfLines={1} style={styles.small}>
                  {name}
                </CustomText>
              </View>
            ))}
          </View>
        </Section>
        <Section title="Top bars">
          <AppBar title="My account" showBack />
          <AppBar title="一個很長很長很長很長很長很長的標題" showBack showClose />
          <AppBar title="ตะกร้าสินค้า" showBack showRightCart bgColor={Colors.primary} tintColor={Colors.deepBlue} />
          <AppBar
            title="Flash sale"
            showClose
            bgColor={Colors.deepBlue}
            tintColor={Colors.white}
            transparentBgColorWhenBagNumNull={false}
            showRightCart
          />
          <AppBar title="Express" showBack isShowHKExpressLayoutBackButton bgColor={Colors.expressLayoutThemeBlue} />
        </Section>
        <Section title="Buttons">
          <View style={styles.dock}>
            <BottomButton label="Checkout" onPress={load} />
          </View>
          <View style={styles.dock}>
            <BottomButton label="ชำระเงิน" disabled />
          </View>
          <View style={styles.dock}>
            <BlackBottomButton label="提交" onPress={load} />
          </View>
        </Section>
        <Section title="Alerts, sheet and loading">
          <View style={styles.row}>
            {Object.entries(alerts).map(([label, alert]) => (
              <Chip key={label} label={label} onPress={() => AlertEvents.showAlert(alert)} />
            ))}
            <Chip label="Alert of a screen" onPress={() => setIsAsking(true)} />
            <Chip label="Sheet" onPress={openSheet} />
            <Chip label="Loading" onPress={load} />
          </View>
          <AnimatedLoading />
        </Section>
        <ControlsGallery />
        <Section title="Remote pictures: missing, broken">
          <View style={styles.row}>
            <AppImage source={{ uri: '/relative.jpg' }} style={styles.photo} />
            <AppImage source={{ uri: `${globalThis.location?.origin}/index.html` }} style={styles.photo} />
          </View>
        </Section>
        <PictureList />
      </ScrollView>
      <Loading isLoading={isLoading} />
      <NomalAlert
        displayAlert={isAsking}
        title="Leave this page?"
        message="Your changes are not saved."
        buttonText={['Stay', 'Leave']}
        onPress={() => setIsAsking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.veryLightPinkSix },
  content: { padding: Spacing.base, gap: Spacing.base },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
  swatch: { width: zeplinSize(70) },
  colour: { height: zeplinSize(40), borderRadius: Spacing.rounded.tiny, borderWidth: 1, borderColor: Colors.lineGrey },
  small: { fontSize: Typography.zeplin.font9, color: Colors.brownishGrey },
  dock: { height: DesignTokens.Buttons.bottom.height, justifyContent: 'flex-end', marginHorizontal: -2 * Spacing.base },
  photo: { width: zeplinSize(100), height: zeplinSize(100), borderRadius: Spacing.rounded.small },
  sheet: { padding: Spacing.larger, fontSize: Typography.zeplin.font16 },
});
