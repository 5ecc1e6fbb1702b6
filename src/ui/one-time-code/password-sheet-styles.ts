import { StyleSheet } from 'react-native';
import { Colors, Theme, Typography } from '../tokens/design-tokens';

const { zeplinSize } = Theme;
const { fontFamily, zeplin } = Typography;

/** The looks of the sheet with the one-time code for a new transaction password. */
export const passwordSheetStyles = StyleSheet.create({
  panel: { height: Theme.deviceHeight, backgroundColor: Colors.white },
  header: {
    paddingTop: zeplinSize(10),
    backgroundColor: Colors.white,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    shadowColor: Colors.black,
  },
  panelHeader: { alignItems: 'center' },
  panelHandle: { width: zeplinSize(65), height: zeplinSize(5), borderRadius: 4, backgroundColor: '#d8d8d8' },
  panelTitleContainer: { flexDirection: 'row', justifyContent: 'center', marginVertical: zeplinSize(10) },
  panelTitle: { fontFamily: fontFamily.regular, fontSize: zeplin.font14 },
  title: { fontFamily: fontFamily.bold, fontSize: zeplin.font16, textAlign: 'center' },
  description: { marginBottom: 18, fontFamily: fontFamily.regular, fontSize: zeplin.font16 },
  desctiptionArea: { marginBottom: 18, fontFamily: fontFamily.regular, fontSize: zeplin.font16 },
  closeBtnContainer: { position: 'absolute', left: zeplinSize(16) },
  closeBtn: { width: zeplinSize(20), height: zeplinSize(20), tintColor: Colors.black },
  content: { padding: 16 },
  resendOtpBtn: {
    marginTop: zeplinSize(30),
    paddingVertical: zeplinSize(5),
    paddingHorizontal: zeplinSize(18),
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: Colors.resendOtpBtnColor,
    borderRadius: 8,
  },
  resendOtpBtnText: { fontSize: zeplin.font11, color: Colors.resendOtpBtnColor },
  verifRemainderrorText: { marginTop: 5, fontFamily: fontFamily.regular, fontSize: zeplin.font12, color: Colors.red },
});
