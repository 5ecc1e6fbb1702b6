import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { BlackBottomButton } from '../buttons/BlackBottomButton';
import { Chip } from '../inputs/Chip';
import { DismissKeyboard } from '../inputs/DismissKeyboard';
import { Input } from '../inputs/Input';
import { Card } from '../layout/Card';
import { BottomSheetTouchable } from '../one-time-code/BottomSheetTouchable';
import { NomalAlert } from '../overlays/NomalAlert';
import { AppLoadingW } from '../states/AppLoadingW';
import { EmptyPage } from '../states/EmptyPage';
import { CustomText } from '../text/CustomText';
import { HeadTitle } from '../text/HeadTitle';
import { Spacing } from '../tokens/design-tokens';

/** Components that were agreed for the app. No screen uses these yet. */
export function AgreedPiecesGallery() {
  const [buttons, setButtons] = useState<string[]>([]);
  const [isPlaying, setIsPlaying] = useState(false);
  const [name, setName] = useState('');
  return (
    <Card title="Agreed components">
      <HeadTitle label="Reset your password" />
      <DismissKeyboard>
        <Input label="Name" value={name} onChange={setName} />
      </DismissKeyboard>
      <View style={styles.row}>
        <Chip label="Alert of a page" onPress={() => setButtons(['Stay', 'Leave'])} />
        <Chip label="With one button" onPress={() => setButtons(['OK'])} />
        <Chip label="Play" isSelected={isPlaying} onPress={() => setIsPlaying(!isPlaying)} />
      </View>
      <AppLoadingW autoPlay={isPlaying} />
      <BottomSheetTouchable onPress={() => Toast.show('Pressed')}>
        <CustomText variant="body">A control in a sheet</CustomText>
      </BottomSheetTouchable>
      <View style={styles.emptyPage}>
        <EmptyPage />
      </View>
      <BlackBottomButton label="Continue" onPress={() => Toast.show('Pressed')} style={styles.wide} />
      <NomalAlert
        displayAlert={buttons.length > 0}
        title="Leave this page?"
        message="Your changes are not saved."
        buttonText={buttons}
        onPress={() => setButtons([])}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
  emptyPage: { height: 300 },
  wide: { marginHorizontal: -Spacing.base },
});
