import { Platform, StyleSheet } from 'react-native';
import { Colors, Spacing, Theme, Typography } from './design-tokens';

const { zeplinSize } = Theme;
const { fontFamily, zeplin } = Typography;

const fill = { flex: 1 } as const;
const timerRemark = {
  height: 50,
  marginTop: 10,
  textAlign: 'center',
  fontFamily: fontFamily.regular,
  fontSize: zeplin.font12,
  color: Colors.warmGrey,
} as const;
const resend = {
  button: { flexDirection: 'row' },
  view: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: Colors.aquamarine,
    borderRadius: 8,
  },
  text: { marginLeft: 5, fontSize: zeplin.font11, color: Colors.aquamarine },
  icon: { width: 15, height: 15 },
} as const;

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: '#00CCC5' },
  flatListContainer: fill,
  checkBoxGroupContainer: fill,
  otpBtmContainer: fill,
  step2CountdownContainer: { flex: 1, marginTop: 30 },
  container: {
    flex: 1,
    paddingTop: zeplinSize(35),
    backgroundColor: Colors.white,
    borderTopLeftRadius: Spacing.rounded.base,
    borderTopRightRadius: Spacing.rounded.base,
    ...Platform.select({
      ios: { shadowColor: Colors.black50, shadowOffset: { width: 0, height: 2 }, shadowRadius: 4, shadowOpacity: 1 },
      default: { elevation: 5 },
    }),
  },
  describeContainer: { marginTop: 10, marginHorizontal: 15 },
  describeContainerText: {
    marginRight: 20,
    fontFamily: fontFamily.regular,
    fontSize: zeplin.font16,
    color: Colors.black,
  },
  checkBoxContainer: {
    marginTop: 20,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.white,
  },
  checkBoxdescribe: { flex: 1, marginRight: 10, fontSize: 16 },
  checkboxImage: { width: 20, height: 20 },
  underline: { height: 7, marginTop: 20, backgroundColor: Colors.whiteFour },
  image: { flex: 1, resizeMode: 'cover', paddingTop: Theme.NavBarPaddingTop },
  bottomContainer: { position: 'absolute', elevation: 10, zIndex: 2 },
  uxcam: { backgroundColor: 'transparent' },

  // The one-time code as a step of the page
  step2ReminderTxt: { fontFamily: fontFamily.regular, fontSize: zeplin.font13, color: Colors.warmGrey },
  step2ReminderErrTxt: { fontFamily: fontFamily.regular, fontSize: zeplin.font12, color: Colors.red },
  step2OtpTimerRemark: timerRemark,
  step2ResendOtpButton: resend.button,
  step2ResendOtpView: resend.view,
  step2ResendOtpText: resend.text,
  step2ResentIconSize: resend.icon,

  // The same in a sheet
  otpModal: { flex: 1, marginTop: 160 },
  otpContainer: {
    width: '100%',
    padding: 18,
    backgroundColor: Colors.white,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
  },
  otpTopDragBar: { width: 65, height: 5, alignSelf: 'center', borderRadius: 3, backgroundColor: '#d6d6d6' },
  otpCloseBtn: { marginVertical: 16 },
  otpCloseIcn: { width: 16, height: 16 },
  otpTopTxtContainer: {},
  otpTopTitle: { marginBottom: 16, fontFamily: fontFamily.regular, fontSize: zeplin.font14 },
  otpTopSubtitle: { marginBottom: 16, fontFamily: fontFamily.regular, fontSize: zeplin.font14 },
  otpFormContainer: { marginBottom: 35 },
  otpResendCounter: {},
  otpResendRemark: timerRemark,
  otpResendBtn: resend.button,
  otpResendView: resend.view,
  otpResendIcn: resend.icon,
  otpResendTxt: { ...resend.text, height: 15 },
  otpBlackBtn: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: zeplinSize(5),
    paddingHorizontal: zeplinSize(10),
    borderRadius: 8,
    backgroundColor: Colors.black,
  },
  otpBlackBtnTxt: { fontSize: 12, color: Colors.white },
});

/**
 * Shared by the pages that register a member or set a new password, with their one-time codes. New screens use `Screen`
 * and `ui/one-time-code/`.
 */
export const FormPageStyles = { styles };
