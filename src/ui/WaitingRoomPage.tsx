import { useEffect, useState } from 'react';
import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import { WaitingRoom, type WaitingRoomVisit } from '@/platform/waiting-room';
import { CustomText } from './CustomText';
import { CustomTouchableOpacity } from './CustomTouchableOpacity';
import { Colors, Theme, Typography } from './design-tokens';

/** How long a visit takes, in milliseconds. */
const visitTime = 2000;

/** Shows the visits to the waiting room, over every screen. Closing the page ends the visit without a pass. */
export function WaitingRoomPage() {
  const [visit, setVisit] = useState<WaitingRoomVisit>();
  useEffect(() => WaitingRoom.attachPage(setVisit), []);
  useEffect(() => {
    if (!visit) return undefined;
    const timer = setTimeout(() => visit.onPass(`${visit.eventAlias}-${Date.now()}`), visitTime);
    return () => clearTimeout(timer);
  }, [visit]);
  if (!visit) return null;
  const leave = () => visit.onError('The shopper left the line');
  return (
    <Modal animationType="fade" onRequestClose={leave}>
      <View style={styles.page}>
        <ActivityIndicator size="large" color={Colors.primary} />
        <CustomText role="heading" style={styles.title}>
          {I18n.translate('waitingRoom_label_title')}
        </CustomText>
        <CustomText style={styles.text}>{I18n.translate('waitingRoom_label_description')}</CustomText>
        <CustomTouchableOpacity onPress={leave} style={styles.button}>
          <CustomText style={styles.label}>{I18n.translate('waitingRoom_button_leave')}</CustomText>
        </CustomTouchableOpacity>
      </View>
    </Modal>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: zeplinSize(32),
    backgroundColor: Colors.background.white,
  },
  title: {
    marginTop: zeplinSize(24),
    fontSize: Typography.zeplin.font18,
    fontFamily: Typography.fontFamily.medium,
    textAlign: 'center',
  },
  text: {
    marginTop: zeplinSize(8),
    maxWidth: zeplinSize(300),
    fontSize: Typography.zeplin.font14,
    color: Colors.brownishGrey,
    textAlign: 'center',
  },
  button: { marginTop: zeplinSize(24), padding: zeplinSize(12) },
  label: { fontSize: Typography.zeplin.font14, textDecorationLine: 'underline' },
});
