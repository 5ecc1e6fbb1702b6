import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { SkinConcern } from '@/records/skin-analysis';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ConcernLabel } from '../chart/ConcernLabel';
import { FramedSelfie } from './FramedSelfie';

interface Props {
  concerns: SkinConcern[];
  selfie?: string;
  onChoose: (concern: SkinConcern) => void;
}

function openPhoto() {
  FaEventLog.sendFAEventLog(FaEventName.SL_VIEW_OVERALL);
  NavigationService.push('GlowscanResultPhotoPage');
}

/** The selfie between the tags of its concerns. */
export function SelfieBlock({ concerns, selfie, onChoose }: Props) {
  const column = (words: RegExp) => (
    <View style={styles.column}>
      {concerns
        .filter(({ concernCode = '' }) => words.test(concernCode))
        .map((concern) => (
          <CustomTouchableOpacity key={concern.concernCode} onPress={() => onChoose(concern)} style={styles.tag}>
            <ConcernLabel concern={concern} />
          </CustomTouchableOpacity>
        ))}
    </View>
  );
  return (
    <View style={styles.block}>
      {column(/acne|fineline|radiance|pores/i)}
      <View style={styles.middle}>
        <FramedSelfie uri={selfie} style={styles.selfie} />
        {!!selfie && (
          <IconButton
            icon={Images.glowscan_btn_magnifier_white()}
            label={I18n.translate('skinResult_viewPhoto')}
            tintColor={Palette.textOnDark}
            onPress={openPhoto}
            style={styles.magnifier}
          />
        )}
      </View>
      {column(/wrinkle|pigmentation|firmness/i)}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  column: { width: '27%', minWidth: 88, gap: Spacing.smaller },
  tag: {
    minHeight: Spacing.touch,
    justifyContent: 'center',
    padding: Spacing.smallest,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
    boxShadow: '0 2px 8px rgba(12, 51, 58, 0.08)',
  },
  middle: { flex: 1, marginBottom: Spacing.small },
  selfie: { width: '100%', aspectRatio: 0.66, borderRadius: 90, boxShadow: '0 6px 18px rgba(12, 51, 58, 0.16)' },
  magnifier: {
    position: 'absolute',
    bottom: -Spacing.touch / 2,
    alignSelf: 'center',
    borderRadius: Spacing.touch / 2,
    backgroundColor: Palette.action,
  },
});
