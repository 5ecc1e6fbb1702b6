import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type ImageStyle,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AlertEvents } from '@/alerts/alert-events';
import { type AlertModel, type FreeGiftEntry, justClose } from '@/alerts/alert-model';
import { AppEvents } from '@/alerts/app-events';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { Animation } from '../media/Animation';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Theme, Typography } from '../tokens/design-tokens';
import { ScreenDimensions } from '../tokens/screen-dimensions';
import { Layer } from './Layer';
import { SheetPortal } from './SheetPortal';
import { useFocusTrap } from './use-focus-trap';
import { useSystemBack } from './use-system-back';

const { zeplinSize } = Theme;
const { POPUP, POPUPITEMS, DIALOG } = AlertEvents.AlertType;

/** Tells the root component to remove the alert. Bypasses `showAlert`: a closing alert has no text to report. */
function hide({ alertType }: AlertModel): void {
  const empty: AlertModel = {
    alertType,
    hide: true,
    title: '',
    message: '',
    oneBtnTxt: '',
    leftBtnTxt: '',
    rightBtnTxt: '',
    onOneBtnPress: justClose,
    onLeftBtnPress: justClose,
    onRightBtnPress: justClose,
    freeGiftOOSitems: [],
    isReviewPopup: false,
    isBold: false,
  };
  AppEvents.emit(alertType, empty);
}

interface Button {
  text: string;
  onPress: () => void;
  isQuiet?: boolean;
}

function buttonsOf(alert: AlertModel): Button[] {
  const both = [
    { text: alert.leftBtnTxt, onPress: alert.onLeftBtnPress, isQuiet: true },
    { text: alert.rightBtnTxt, onPress: alert.onRightBtnPress },
  ];
  if (alert.alertType === DIALOG) return both;
  if (alert.alertType === POPUP && alert.leftBtnTxt && alert.rightBtnTxt) return both;
  return [{ text: alert.oneBtnTxt, onPress: alert.onOneBtnPress }];
}

function TopImage({ alert }: { alert: AlertModel }) {
  if (!alert.topImage) return null;
  const { source, isLottie } = alert.topImage;
  return (
    <>
      {isLottie ? (
        <Animation source={source as never} style={alert.topImageStyle as StyleProp<ViewStyle>} autoPlay loop />
      ) : (
        <AppImage source={source} style={alert.topImageStyle as StyleProp<ImageStyle>} resizeMode="contain" />
      )}
      <View style={styles.space} />
    </>
  );
}

function FreeGift({ gift }: { gift: FreeGiftEntry }) {
  const product = gift.gwpMessageEntity?.product;
  const url = product?.images?.[0]?.url;
  return (
    <View style={styles.gift}>
      <AppImage
        source={url ? { uri: `${EnvConstants.TOLVARY_IMAGE()}${url}` } : Images.icon_default_square()}
        style={styles.giftImage}
        resizeMode="contain"
      />
      <View style={styles.giftTexts}>
        <CustomText numberOfLines={3} style={styles.giftName}>
          {product?.name}
        </CustomText>
        <CustomText numberOfLines={1} style={styles.giftTag}>
          {I18n.translate('checkout_main_free_item_oos_free_tag_label')}
        </CustomText>
      </View>
    </View>
  );
}

/** The alert that is shown over every screen. The root component draws it while there is one. */
export const AlertView = ({ alertModel }: { alertModel: AlertModel }) => (
  <SheetPortal>
    <AlertCard alert={alertModel} />
  </SheetPortal>
);

function AlertCard({ alert }: { alert: AlertModel }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [opacity]);

  const card = useRef<View>(null);
  useFocusTrap(card, [alert.title, alert.message].filter(Boolean).join('. '));

  const buttons = buttonsOf(alert);
  const answer = ({ onPress }: Button) => {
    onPress();
    // If the handler has raised another alert, that one has replaced this one, and stays.
    if (AlertEvents.isNewest(alert)) hide(alert);
  };
  // Going back presses the only button, or the one that only closes the alert. An alert with another choice stays.
  const wayBack = buttons.length === 1 ? buttons[0] : buttons.find(({ onPress }) => onPress === justClose);
  useSystemBack(() => wayBack && answer(wayBack));

  const isList = alert.alertType === POPUPITEMS;
  const isBold = isList || alert.isBold;
  return (
    <Layer zIndex={900} style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.ground, { opacity }]}>
        <View
          ref={card}
          {...TestIds.testID(TestIds.popup)}
          accessible={false}
          role="alertdialog"
          aria-modal
          aria-label={alert.title || alert.message}
          style={[styles.card, isList && styles.listCard]}
        >
          <TopImage alert={alert} />
          {alert.title !== '' && (
            <>
              <CustomText role="heading" style={[styles.title, isBold && styles.boldTitle]}>
                {alert.title}
              </CustomText>
              <View style={styles.space} />
            </>
          )}
          {isList ? (
            <ScrollView style={styles.list}>
              {alert.freeGiftOOSitems.map((gift, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the list of an alert never changes
                <FreeGift key={index} gift={gift} />
              ))}
            </ScrollView>
          ) : (
            // Scrolls, so that no message can push the buttons off the screen.
            <ScrollView alwaysBounceVertical={false} style={styles.list}>
              <CustomText style={[styles.message, alert.title === '' && styles.onlyMessage]}>
                {alert.message}
              </CustomText>
            </ScrollView>
          )}
          <View style={styles.buttons}>
            {buttons.map((button, index) => (
              <CustomTouchableOpacity
                // biome-ignore lint/suspicious/noArrayIndexKey: left and right keep their places
                key={index}
                onPress={() => answer(button)}
                style={[styles.button, button.isQuiet && styles.quietButton]}
              >
                <CustomText
                  style={[styles.buttonText, alert.isBold && styles.boldText, button.isQuiet && styles.quietText]}
                >
                  {button.text}
                </CustomText>
              </CustomTouchableOpacity>
            ))}
          </View>
        </View>
      </Animated.View>
    </Layer>
  );
}

const { fontFamily, zeplin } = Typography;
const styles = StyleSheet.create({
  ground: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black50,
  },
  card: {
    width: zeplinSize(311),
    maxHeight: '85%',
    paddingTop: zeplinSize(20),
    paddingBottom: zeplinSize(20),
    paddingHorizontal: zeplinSize(20),
    alignItems: 'center',
    borderRadius: Spacing.rounded.base,
    backgroundColor: Colors.white,
    boxShadow: '0 12px 32px rgba(12, 51, 58, 0.24)',
  },
  listCard: { maxHeight: ScreenDimensions.screenHeight * 0.4 },
  space: { height: zeplinSize(20) },
  title: { fontFamily: fontFamily.medium, fontSize: zeplin.font18, textAlign: 'center', lineHeight: zeplinSize(25) },
  boldTitle: { fontFamily: fontFamily.bold },
  message: {
    minHeight: zeplinSize(21),
    paddingHorizontal: zeplinSize(10),
    fontSize: zeplin.font14,
    lineHeight: zeplinSize(21),
    textAlign: 'center',
    color: Colors.brownishGrey,
  },
  onlyMessage: { fontSize: zeplin.font16, lineHeight: zeplinSize(24), color: Colors.black },
  buttons: { flexDirection: 'row', gap: zeplinSize(10), marginTop: zeplinSize(20), alignSelf: 'stretch' },
  button: {
    flex: 1,
    minHeight: zeplinSize(48),
    paddingHorizontal: zeplinSize(8),
    paddingVertical: zeplinSize(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: zeplinSize(24),
    backgroundColor: Colors.black,
  },
  quietButton: { backgroundColor: Colors.black00, borderWidth: 1, borderColor: Colors.coolGrey },
  buttonText: { fontFamily: fontFamily.medium, fontSize: zeplin.font14, color: Colors.white, textAlign: 'center' },
  boldText: { fontFamily: fontFamily.bold },
  quietText: { color: Colors.black },
  list: { flexGrow: 0, alignSelf: 'stretch', marginHorizontal: zeplinSize(-10) },
  gift: { flexDirection: 'row', alignItems: 'center', paddingVertical: zeplinSize(8), gap: zeplinSize(12) },
  giftImage: { width: zeplinSize(64), height: zeplinSize(64), borderRadius: zeplinSize(8) },
  giftTexts: { flex: 1, gap: zeplinSize(4) },
  giftName: { fontSize: zeplin.font12, color: Colors.brownishGrey },
  giftTag: { fontSize: zeplin.font12, fontFamily: fontFamily.medium, color: Colors.strongPink },
});
