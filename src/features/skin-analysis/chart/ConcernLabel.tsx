import { StyleSheet } from 'react-native';
import type { SkinConcern } from '@/records/skin-analysis';
import { CustomText } from '@/ui/text/CustomText';
import { getCmsContent, getLabelByConcernCode } from '../helper/catalogue';
import { rangeColorOf } from './axes';

/** A concern's name above the range of its score. */
export const ConcernLabel = ({ concern }: { concern: SkinConcern }) => (
  <>
    <CustomText variant="caption" style={styles.centred}>
      {getLabelByConcernCode(concern.concernCode?.toLowerCase())}
    </CustomText>
    <CustomText variant="captionStrong" style={[styles.centred, { color: rangeColorOf(concern) }]}>
      {getCmsContent('GLOWSCAN_PRESCRIPTION', concern.concernRangeCode)}
    </CustomText>
  </>
);

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
